/*
 * Builds a made-up positions reply in the shape the back end sends. A short holding goes into
 * position, which works out its values from quantity and prices and fills in the rest of the
 * instrument; positionsReply then adds such positions up to totals and reads the gains off a yield
 * history handed in with them. The rule for turning a quantity and a price into euros lives in
 * worth alone, which the canned purchase lots use too, so lots and positions are valued alike. The
 * canned list is built once, when the module loads.
 */
import { subMonths } from 'date-fns/subMonths';
import { isPrivateEquity } from '@core/constants/assetClasses';
import { firstDayOfThisYear, firstOf1970, yesterday } from '@core/helpers/dates';
import { formatDateDash } from '@core/helpers/formatDates';
import { sum } from '@core/helpers/numbers';
import type { AmountReply, FinancialInstrumentReply, PositionReply, PositionsReply } from './positionsReply';
import type { TimeSeriesPoint } from './yieldHistory';

/**
 * Rounds to whole cents: 310.55 units at 127.31 make 39536.1205, which is sent as 39536.12. A
 * fraction must not pass through here, because 0.4375 would come out as 0.44.
 */
const amount = (value: number): AmountReply => ({ baseCurrency: { value: Math.round(value * 100) / 100 } });

/** Private equity is counted in euros and priced in percent. */
export const worth = (quantity: number, price: number, securityTypeId?: string) =>
  isPrivateEquity(securityTypeId) ? (quantity * price) / 100 : quantity * price;

/**
 * Name, ticker and class have to be given; other instrument fields may be left out and then take
 * the defaults in position, where it has one.
 */
type Holding = Pick<FinancialInstrumentReply, 'name' | 'ticker' | 'assetClassId'> &
  Partial<FinancialInstrumentReply> & {
    quantity: number;
    purchasePrice: number;
    marketPrice: number;
    /**
     * Accrued interest in here is in the same unit as marketPrice, since position subtracts the
     * one from the other.
     */
    figures?: PositionReply['positionFiguresData'];
  };

/**
 * The instrument is spread after the defaults, so what a holding names wins, as the Swedish name
 * of cash does. The purchase price must not be 0, because the change is divided by it: 44.85 /
 * 31.2 - 1 is 0.4375, kept as an unrounded fraction. The price without interest is 101.6 - 1.9 =
 * 99.7 for the first bond, and equals the market price where there are no figures.
 */
export function position({
  quantity,
  purchasePrice,
  marketPrice,
  figures,
  ...instrument
}: Holding): PositionReply {
  // The type is read before the default applies, so a holding without one is valued with undefined
  // although its reply says '1'.
  const { name, securityTypeId } = instrument;
  return {
    financialInstrument: {
      friendlyName: name,
      securityName: name,
      securityNameFinnish: name,
      securityNameSwedish: name,
      securityNameEnglish: name,
      securityTypeId: '1',
      isImpact: false,
      ownFund: false,
      isCapitalFund: false,
      ...instrument,
    },
    quantity,
    marketValue: amount(worth(quantity, marketPrice, securityTypeId)),
    purchaseValue: amount(worth(quantity, purchasePrice, securityTypeId)),
    purchasePrice: amount(purchasePrice),
    marketPrice: amount(marketPrice),
    marketPriceWithoutInterests: amount(marketPrice - (figures?.accruedInterest ?? 0)),
    marketValueChangePercent: { baseCurrency: { value: marketPrice / purchasePrice - 1 } },
    isSecurityDocumentAvailable: true,
    positionFiguresData: figures,
  };
}

/** With a history, their value has gained as many euros over each period as the yield chart says in percent. */
export function positionsReply(
  positions: PositionReply[],
  history: readonly TimeSeriesPoint[] = [],
): PositionsReply {
  // Adds up values already rounded to cents, so that the total agrees with the rows below it.
  const marketValue = sum(positions.map((each) => each.marketValue?.baseCurrency.value));
  const purchaseValue = sum(positions.map((each) => each.purchaseValue?.baseCurrency.value));
  // Euros gained from the given day to the last point of the history. The history must run from
  // oldest to newest, since the first match is taken as the start and the last element as the end.
  const gainSince = (day: Date) => {
    const firstDay = formatDateDash(day);
    // Dates are compared as text. A day without a point, such as a weekend, falls to the next
    // point, and a day before the history began falls to its first point.
    const start = history.find(({ date }) => date >= firstDay);
    // The market value is what the money has grown to, so the start is worked out backwards: with
    // 1000 euros now and an index that went from 100 to 125, the start was 800 and the gain is
    // 1000 * (1 - 100 / 125) = 200, which is 25 % of 800. An empty history or one that ends before
    // the day gives 0.
    return start ? marketValue * (1 - start.value / history[history.length - 1].value) : 0;
  };
  return {
    marketValue: { value: marketValue },
    purchaseValue: { value: purchaseValue },
    marketValueChange: {
      oneMonth: gainSince(subMonths(yesterday(), 1)),
      oneYear: gainSince(subMonths(yesterday(), 12)),
      yearToDate: gainSince(firstDayOfThisYear()),
      total: gainSince(firstOf1970()),
    },
    positions,
  };
}

const share = { assetClassId: 'A', assetCategoryId: 'A01', assetCategoryName: 'Suorat osakkeet' };
const shareFund = {
  assetClassId: 'A',
  assetCategoryId: 'A02',
  assetCategoryName: 'Osakerahastot',
  ownFund: true,
};
/**
 * The security type goes into the reply and also into worth, so changing it can change how the
 * bonds are valued.
 */
const bond = {
  assetClassId: 'B',
  assetCategoryId: 'B01',
  assetCategoryName: 'Yrityslainat',
  securityTypeId: '2',
};
const structured = { assetClassId: 'B', assetCategoryId: 'B05', assetCategoryName: 'Strukturoidut tuotteet' };

/**
 * The quantity is the sum in euros and both prices are 1, so market and purchase value are equal
 * and the change is 0.
 */
export const cash = (value: number) =>
  position({
    name: 'Käteinen',
    securityNameSwedish: 'Kontanter',
    ticker: 'MONEY',
    assetClassId: 'C',
    assetCategoryId: 'C02',
    assetCategoryName: 'Tilit',
    quantity: value,
    purchasePrice: 1,
    marketPrice: 1,
  });

/** A moderate portfolio with a bit of everything. */
export const cannedPositions: PositionReply[] = [
  position({
    ...share,
    name: 'Pohjantähti Oyj',
    ticker: 'POHTAH',
    quantity: 420,
    purchasePrice: 31.2,
    marketPrice: 44.85,
  }),
  position({
    ...share,
    name: 'Havukka Metsä Oyj',
    ticker: 'HAVUKA',
    quantity: 1150,
    purchasePrice: 12.4,
    marketPrice: 10.92,
  }),
  position({
    ...share,
    name: 'Norrsken Industri Ab',
    ticker: 'NORSKE',
    quantity: 310,
    purchasePrice: 58.1,
    marketPrice: 73.4,
  }),
  position({
    ...shareFund,
    name: 'Kovra Eurooppa',
    securityNameSwedish: 'Kovra Europa',
    ticker: 'KOVEUR',
    quantity: 310.55,
    purchasePrice: 98.2,
    marketPrice: 127.31,
  }),
  position({
    ...bond,
    name: 'Saimaan Energia 2029',
    ticker: 'SAIM29',
    couponRate: 4.25,
    maturityDate: '2029-06-15T00:00:00',
    quantity: 250,
    purchasePrice: 99.1,
    marketPrice: 101.6,
    figures: { accruedInterest: 1.9, duration: 2.4, yieldToMaturity: 3.7 },
  }),
  position({
    ...bond,
    name: 'Kallavesi Kiinteistöt 2031',
    ticker: 'KALL31',
    couponRate: 5.1,
    maturityDate: '2031-03-01T00:00:00',
    quantity: 180,
    purchasePrice: 100,
    marketPrice: 97.45,
    figures: { accruedInterest: 3.2, duration: 3.9, yieldToMaturity: 5.8 },
  }),
  position({
    ...structured,
    name: 'Luottokori Pohjola 2028',
    ticker: 'LUOT28',
    assetAdditionalInfoId: 'B05-1',
    assetAdditionalInfoName: 'Luottoriskilaina',
    quantity: 100,
    purchasePrice: 100,
    marketPrice: 104.2,
  }),
  position({
    name: 'Vurovir Tuuli I',
    ticker: 'VURTU1',
    assetClassId: 'I',
    assetCategoryId: 'I01',
    assetCategoryName: 'Vaikuttavuussijoitukset',
    isImpact: true,
    quantity: 90,
    purchasePrice: 100,
    marketPrice: 112.75,
  }),
  position({
    name: 'Kasvu Pääomarahasto II Ky',
    ticker: 'KASVU2',
    assetClassId: 'D',
    assetCategoryId: 'D01',
    assetCategoryName: 'Pääomarahastot',
    securityTypeId: '40',
    isCapitalFund: true,
    quantity: 20000,
    purchasePrice: 100,
    marketPrice: 118,
  }),
  cash(8412.37),
];
