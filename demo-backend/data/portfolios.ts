/*
 * Holds who owns what, and derives from it each customer's portfolios, positions and value series.
 * positionsOf picks securities by the portfolio that portfolioOf finds for them and joins them
 * with the series from seriesOf. That series is either the customer's whole history or, for some
 * of the portfolios, a made-up course as long as that history. Portfolios, whole series and length
 * of custom are worked out once per customer and then kept.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { cannedPositionsByCustomer } from '@core/backend/reports/cannedPortfolios';
import { cash, position, positionsReply } from '@core/backend/reports/cannedPositions';
import { reportingPortfoliosOf } from '@core/backend/reports/cannedReportingPortfolios';
import { indexSeries } from '@core/backend/reports/cannedSeries';
import { cannedYieldHistory } from '@core/backend/reports/cannedYieldHistories';
import type { PositionReply, PositionsReply } from '@core/backend/reports/positionsReply';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { LARGE_CUSTOMER_ID } from '../customerKinds';
import { fundPosition } from './funds';
import { largePositions, largeSeries } from './largeCustomer';
import {
  BLOCKED_CUSTOMER_ID,
  CONVERTING_CUSTOMER_ID,
  GUARDED_CUSTOMER_ID,
  RENEWING_CUSTOMER_ID,
} from './people';
import { perCustomer } from './perCustomer';

const forest = { assetClassId: 'D', assetCategoryId: 'D03', assetCategoryName: 'Metsä' };

/** Strandholm Skogar Ab, a company that owns what it knows. */
const forestCompany = [
  position({
    ...forest,
    name: 'Kolarin Yhteismetsä',
    ticker: 'KOLMET',
    quantity: 640,
    purchasePrice: 402.5,
    marketPrice: 561.2,
  }),
  position({
    assetClassId: 'A',
    assetCategoryId: 'A01',
    assetCategoryName: 'Suorat osakkeet',
    name: 'Havukka Metsä Oyj',
    ticker: 'HAVUKA',
    quantity: 18_200,
    purchasePrice: 9.85,
    marketPrice: 10.92,
  }),
  cash(64_310.75),
];

/**
 * Entries further down replace canned ones with the same id, so the spread has to stay first.
 */
const positionsByCustomer: Readonly<Record<string, PositionReply[]>> = {
  ...cannedPositionsByCustomer,
  700102: forestCompany,
  [LARGE_CUSTOMER_ID]: largePositions,
  [RENEWING_CUSTOMER_ID]: [
    fundPosition('KOVMAL', 905.4, 27.9),
    fundPosition('KOVLYH', 1200, 25.02),
    cash(4118.2),
  ],
  [CONVERTING_CUSTOMER_ID]: [fundPosition('KOVMAA', 161.3, 58.4), cash(820)],
  [BLOCKED_CUSTOMER_ID]: [
    fundPosition('KOVPOH', 340, 71.5),
    fundPosition('KOVOSI', 512.25, 44.1),
    cash(2960.45),
  ],
  [GUARDED_CUSTOMER_ID]: [
    fundPosition('KOVLYH', 5200, 24.3),
    fundPosition('KOVYRI', 790, 50.15),
    cash(11_240.6),
  ],
};

const KERTTU = '613745';
/** She decides on this portfolio herself, with advice; the bank manages the others. */
const ADVISED_PORTFOLIO = '3002';
/** Where Kerttu keeps what; her managed portfolio holds the rest. */
const portfolioOfTicker: Readonly<Record<string, string>> = {
  KOVPOH: ADVISED_PORTFOLIO,
  KOVYRI: ADVISED_PORTFOLIO,
  KOVLYH: '3003',
};

/** Only Kerttu has several portfolios. The others' carry their owner's id, so that nobody's passes for another's. */
export const portfoliosOf = perCustomer((customerId): ReportingPortfolio[] =>
  reportingPortfoliosOf(customerId).map((each) =>
    customerId === KERTTU ? each : { ...each, id: `${customerId}-1` },
  ),
);

/** The portfolio that a security lies in. */
export function portfolioOf(customerId: string, ticker = ''): ReportingPortfolio {
  // The list must not be empty, or the result is undefined in spite of its type; transactionsOf
  // checks this before it makes any rows.
  const portfolios = portfoliosOf(customerId);
  // Tickers missing from the table, the empty one included, fall to the first portfolio. So does
  // everything of the other customers, whose ids such as 700102-1 never match the table.
  return portfolios.find(({ id }) => id === portfolioOfTicker[ticker]) ?? portfolios[0];
}

/**
 * An unknown customer has an empty list, not undefined.
 */
export const securitiesOf = (customerId: string) => positionsByCustomer[customerId] ?? [];

export const securityOf = (customerId: string, ticker: string) =>
  securitiesOf(customerId).find(({ financialInstrument }) => financialInstrument.ticker === ticker);

/**
 * No ids means no restriction. Naming every portfolio counts as the whole too, so both ways of
 * asking give the same positions and the same series. Ids that aren't the customer's make no
 * difference here.
 */
const isWhole = (customerId: string, portfolioIds: readonly string[]) =>
  portfolioIds.length === 0 || portfoliosOf(customerId).every(({ id }) => portfolioIds.includes(id));

/** What lies in some of a customer's portfolios, or in all of them. */
export function positionsOf(customerId: string, portfolioIds: readonly string[] = []): PositionsReply {
  const all = securitiesOf(customerId);
  const isWithin = ({ financialInstrument }: PositionReply) =>
    portfolioIds.includes(portfolioOf(customerId, financialInstrument.ticker).id);
  // Filtering is skipped for the whole, which spares a portfolio lookup for each security.
  const positions = isWhole(customerId, portfolioIds) ? all : all.filter(isWithin);
  return positionsReply(positions, seriesOf(customerId, portfolioIds));
}

/** The same positions by who decides on them. */
export function positionsByType(customerId: string): Readonly<Record<string, PositionsReply>> {
  if (customerId !== KERTTU) return { discretionary: positionsOf(customerId) };
  // Whatever isn't advised counts as managed, 3003 included. The resulting list must hold
  // something, since positionsOf takes an empty one to mean all portfolios.
  const managed = portfoliosOf(customerId).filter(({ id }) => id !== ADVISED_PORTFOLIO);
  return {
    discretionary: positionsOf(
      customerId,
      managed.map(({ id }) => id),
    ),
    consultative: positionsOf(customerId, [ADVISED_PORTFOLIO]),
  };
}

/**
 * Length of history in days for people whose series is generated here instead of read from the
 * canned histories.
 */
const daysOfParticularPeople: Readonly<Record<string, number>> = {
  [RENEWING_CUSTOMER_ID]: 1900,
  [CONVERTING_CUSTOMER_ID]: 500,
  [BLOCKED_CUSTOMER_ID]: 2900,
  [GUARDED_CUSTOMER_ID]: 4000,
};

/**
 * Sources are tried in order: the large customer's ready series, a generated one, then the canned
 * history. Somebody with none of these gets an empty series, which makes daysAsCustomer 0 and
 * leaves them without transactions and fees.
 */
const wholeSeries = perCustomer((customerId): TimeSeriesPoint[] => {
  if (customerId === LARGE_CUSTOMER_ID) return largeSeries;
  const days = daysOfParticularPeople[customerId];
  // The customer id is the seed, so each of these people has a course of their own.
  if (days) return indexSeries({ days, seed: Number(customerId), drift: 0.0002, swing: 0.008 });
  return cannedYieldHistory(customerId)?.twrTimeSerie ?? [];
});

/** For how long somebody has been a customer. */
export const daysAsCustomer = perCustomer((customerId) => {
  // Takes the first point as the start of custom, so a series has to begin with its oldest day.
  // The count is kept after the first call and doesn't grow while the process runs.
  const [first] = wholeSeries(customerId);
  return first ? differenceInCalendarDays(new Date(), new Date(first.date)) : 0;
});

/** Always the same course for the same name, for as long as the customer has a history. */
export function courseOf(name: string, customerId: string): TimeSeriesPoint[] {
  const days = daysAsCustomer(customerId);
  // Turns the name into a number, letter by letter from 7. "A" gives 7 * 31 + 65 = 282, and "AB"
  // gives 282 * 31 + 66 = 8808, so the order of letters matters.
  const seed = Array.from(name).reduce((total, letter) => total * 31 + letter.charCodeAt(0), 7);
  return days ? indexSeries({ days, seed, drift: 0.0003, swing: 0.015 }) : [];
}

export function seriesOf(customerId: string, portfolioIds: readonly string[] = []): TimeSeriesPoint[] {
  // Has to come first: an empty list of ids would otherwise match no portfolio and give no series.
  if (isWhole(customerId, portfolioIds)) return wholeSeries(customerId);
  // Filtering the customer's own list keeps its order, so the joined ids, and with them the seed,
  // don't depend on the order in which the caller named them. If none of the ids is the
  // customer's, the series is empty.
  const own = portfoliosOf(customerId).filter(({ id }) => portfolioIds.includes(id));
  return own.length ? courseOf(own.map(({ id }) => id).join(), customerId) : [];
}
