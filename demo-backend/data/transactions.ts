import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import { worth } from '@core/backend/reports/cannedPositions';
import { randomNumbers } from '@core/backend/reports/cannedSeries';
import { buy, dividend, sale, transaction, transfer } from '@core/backend/reports/cannedTransactions';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { ASSET_CLASS_ID_CASH, isPrivateEquity } from '@core/constants/assetClasses';
import { largestFirst } from '@core/helpers/order';
import { LARGE_CUSTOMER_ID } from '../customerKinds';
import { roundToCents } from '../performance';
import { perCustomer } from './perCustomer';
import { daysAsCustomer, portfolioOf, portfoliosOf, securitiesOf } from './portfolios';

const LARGE_CUSTOMER_ROWS = 7500;
/** How long the others wait between two trades. */
const DAYS_BETWEEN = 9;
const SETTLED_AFTER_DAYS = 2;

const subscription = { transactionTypeName: 'Merkintä', transactionTypeNameSwedish: 'Teckning' };
const redemption = { transactionTypeName: 'Lunastus', transactionTypeNameSwedish: 'Inlösen' };
const interest = { transactionTypeName: 'Koronmaksu', transactionTypeNameSwedish: 'Räntebetalning' };
const capitalReturn = {
  transactionTypeName: 'Pääomanpalautus',
  transactionTypeNameSwedish: 'Återbäring av kapital',
};

export const isSale = ({ transactionTypeName: type }: Transaction) =>
  type === sale.transactionTypeName || type === redemption.transactionTypeName;
export const isIncome = ({ transactionTypeName: type }: Transaction) =>
  [dividend, interest, capitalReturn].some(({ transactionTypeName }) => transactionTypeName === type);

/** The interest types keep their Finnish names in every language. */
const translatedTypes = [sale, redemption, dividend, capitalReturn];

export const typeNameIn = (language: string | undefined, name: string) =>
  (language === 'sv' &&
    translatedTypes.find((type) => type.transactionTypeName === name)?.transactionTypeNameSwedish) ||
  name;

export const BOND_TYPE_ID = '2';
const FUND_TYPE_ID = '3';

/** What may happen to a security of each kind: bought twice, then sold or paid out. */
function eventsOf({ financialInstrument: { securityTypeId, ownFund } }: PositionReply) {
  if (isPrivateEquity(securityTypeId)) return [subscription, capitalReturn];
  if (securityTypeId === BOND_TYPE_ID) return [buy, interest, sale, interest];
  if (securityTypeId === FUND_TYPE_ID || ownFund) return [subscription, subscription, redemption];
  return [buy, buy, sale, dividend];
}

export const portfolioRef = (customerId: string, ticker?: string) => {
  const { id, name, nameSv } = portfolioOf(customerId, ticker);
  return { portfolioId: id, portfolioNameForCustomer: name, portfolioNameForCustomerSv: nameSv };
};

const TAX = 0.255;

const securityTransaction = (
  customerId: string,
  transactionId: number,
  held: PositionReply,
  type: typeof buy,
  daysPast: number,
  random: () => number,
): Transaction => {
  const { financialInstrument: instrument, quantity = 0, purchasePrice, marketPrice } = held;
  const { ticker = '', name, securityTypeId } = instrument;
  const bought = purchasePrice?.baseCurrency?.value ?? 0;
  const now = marketPrice?.baseCurrency?.value ?? 0;
  const share = 1 - daysPast / (daysAsCustomer(customerId) + 1);
  const coursePrice = roundToCents((bought + (now - bought) * share) * (0.95 + random() / 10));
  const row = transaction({
    ...type,
    transactionId,
    transactionSource: 'Paid',
    security: [ticker, name],
    date: daysAgo(daysPast),
    amount: Math.max(1, Math.round(quantity * (0.05 + random() / 8))),
    price: coursePrice,
  });
  const paid = isIncome(row) ? 0.03 : 1;
  const value = roundToCents(worth(row.amount, coursePrice, securityTypeId) * paid);
  const fees = isIncome(row) ? 0 : row.fees;
  const tax = isIncome(row) ? roundToCents(value * TAX) : 0;
  return {
    ...row,
    portfolio: portfolioRef(customerId, ticker),
    securityNameSwedish: instrument.securityNameSwedish ?? name,
    paymentDate: daysFromNow(SETTLED_AFTER_DAYS - daysPast),
    price: isIncome(row) ? undefined : row.price,
    value,
    fees,
    totalValue: roundToCents(isSale(row) || isIncome(row) ? value - fees - tax : value + fees),
  };
};

/** Amounts of the customer's own money are round, those of the portfolio aren't. */
const cashReasons = [
  { reason: 'Lisäsijoitus', reasonSwedish: 'Tilläggsinvestering', note: 'Siirto omalta tililtä', sign: 500 },
  { reason: 'Varainhoitopalkkio', reasonSwedish: 'Förvaltningsarvode', note: '', sign: -13.37 },
  { reason: 'Osinko', reasonSwedish: 'Dividend', note: 'Osinkojen maksu', sign: 41.6 },
  { reason: 'Nosto', reasonSwedish: 'Uttag', note: 'Siirto omalle tilille', sign: -250 },
  { reason: 'Talletuskorko', reasonSwedish: 'Depositionsränta', note: '', sign: 1.18 },
];

const cashTransaction = (
  customerId: string,
  transactionId: number,
  index: number,
  daysPast: number,
): Transaction => {
  const { sign, ...reason } = cashReasons[index % cashReasons.length];
  const amount = roundToCents(sign * (1 + (index % 7)));
  return {
    ...transaction({
      ...transfer,
      transactionId,
      transactionSource: 'Cash',
      date: daysAgo(daysPast),
      amount,
      price: 1,
    }),
    ...reason,
    portfolio: portfolioRef(customerId),
  };
};

const ROWS_OF_EACH_CUSTOMER = 100_000;

/** Everything that has happened to a customer's money: paid, open and on the account, the newest first. */
export const transactionsOf = perCustomer((customerId): Transaction[] => {
  const securities = securitiesOf(customerId).filter(
    ({ financialInstrument }) => financialInstrument.assetClassId !== ASSET_CLASS_ID_CASH,
  );
  const days = daysAsCustomer(customerId);
  if (!days || !securities.length || !portfoliosOf(customerId).length) return [];

  const random = randomNumbers(Number(customerId));
  const paidRows = customerId === LARGE_CUSTOMER_ID ? LARGE_CUSTOMER_ROWS : Math.ceil(days / DAYS_BETWEEN);
  const cashRows = Math.ceil(paidRows / 3);
  const firstId = (Number(customerId) % 1000) * ROWS_OF_EACH_CUSTOMER;
  /** Spreads settled rows evenly over the time since the customer came. */
  const daysPast = (index: number, rows: number) =>
    SETTLED_AFTER_DAYS + Math.floor((index * (days - SETTLED_AFTER_DAYS)) / rows);

  const paid = Array.from({ length: paidRows }, (_, index) => {
    const held = securities[Math.floor(random() * securities.length)];
    const events = eventsOf(held);
    const type = events[Math.floor(random() * events.length)];
    return securityTransaction(customerId, firstId + index, held, type, daysPast(index, paidRows), random);
  });
  const open = securities.slice(0, 3).map((held, index): Transaction => {
    const [type] = eventsOf(held);
    const row = securityTransaction(customerId, firstId + paidRows + index, held, type, index, random);
    return {
      ...row,
      transactionSource: 'Open',
      isDocumentAvailable: false,
    };
  });
  const onAccount = Array.from({ length: cashRows }, (_, index) =>
    cashTransaction(customerId, firstId + paidRows + 10 + index, index, daysPast(index, cashRows)),
  );
  return largestFirst([...open, ...paid, ...onAccount], (row) => row.transactionDate);
});
