import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { cannedPositionsByCustomer } from '@core/backend/reports/cannedPortfolios';
import { positionsReply } from '@core/backend/reports/cannedPositions';
import { purchaseLot } from '@core/backend/reports/cannedPurchaseLots';
import { reportingPortfoliosOf } from '@core/backend/reports/cannedReportingPortfolios';
import { indexSeries, yieldHistoryReply } from '@core/backend/reports/cannedSeries';
import { cannedYieldHistory } from '@core/backend/reports/cannedYieldHistories';
import type { PositionReply, PositionsReply } from '@core/backend/reports/positionsReply';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import type { Area } from '../area';
import { combinedIndex } from '../combinedIndex';
import { LARGE_CUSTOMER_ID } from '../customerKinds';
import { largePositions, largeSeries } from '../largeCustomer';

export const positionsOf = (customerId: string): PositionsReply =>
  customerId === LARGE_CUSTOMER_ID
    ? largePositions
    : (cannedPositionsByCustomer[customerId] ?? positionsReply([]));

const seriesOf = (customerId: string) =>
  customerId === LARGE_CUSTOMER_ID ? largeSeries : (cannedYieldHistory(customerId)?.twrTimeSerie ?? []);

type Filter = Record<string, string>;

/** An empty filter lets everything through. */
const passes = ({ financialInstrument: instrument }: PositionReply, filter: Filter) =>
  (!filter.assetClassId || instrument.assetClassId === filter.assetClassId) &&
  (!filter.assetCategoryId || instrument.assetCategoryId === filter.assetCategoryId) &&
  (!filter.assetAdditionalInfoId || instrument.assetAdditionalInfoId === filter.assetAdditionalInfoId) &&
  (!filter.ticker || instrument.ticker === filter.ticker);

function lotsOf(customerId: string, ticker: string) {
  const held = positionsOf(customerId).positions.find((each) => each?.financialInstrument.ticker === ticker);
  if (!held) return [];
  const quantity = held.quantity ?? 0;
  const purchasePrice = held.purchasePrice?.baseCurrency?.value ?? 0;
  const marketPrice = held.marketPrice?.baseCurrency?.value ?? 0;
  const { securityTypeId } = held.financialInstrument;
  const lots = [
    { date: '2021-03-15', part: 0.5, factor: 0.92 },
    { date: '2022-11-02', part: 0.3, factor: 1.04 },
    { date: '2024-05-20', part: 0.2, factor: 1.14 },
  ];
  return lots.map(({ date, part, factor }) =>
    purchaseLot(date, quantity * part, purchasePrice * factor, marketPrice, securityTypeId),
  );
}

/** Each security goes its own way, for as long as the customer has a history. */
function courseOf(ticker: string, customerId: string): TimeSeriesPoint[] {
  const [first] = seriesOf(customerId);
  if (!first) return [];
  const seed = Array.from(ticker).reduce((total, letter) => total * 31 + letter.charCodeAt(0), 7);
  return indexSeries({
    days: differenceInCalendarDays(new Date(), new Date(first.date)),
    seed,
    drift: 0.0003,
    swing: 0.015,
  });
}

/** What the customers own, and how it has done. */
export const positionsArea: Area = (routes) => {
  routes.get('/Reports/positions/filter', (context) => {
    const filter = context.req.query();
    const positions = positionsOf(filter.customerId).positions.filter(
      (each): each is PositionReply => each !== null && passes(each, filter),
    );
    return context.json(positionsReply(positions));
  });

  routes.get('/Reports/positions/:customerId', (context) =>
    context.json(positionsOf(context.req.param('customerId'))),
  );

  routes.get('/Reports/positions/:customerId/portfolio', (context) =>
    context.json({ discretionary: positionsOf(context.req.param('customerId')) }),
  );

  routes.get('/Reports/twr/:customerId', (context) =>
    context.json(yieldHistoryReply(seriesOf(context.req.param('customerId')))),
  );

  routes.get('/Reports/combinedIndex/filter', (context) => {
    const { customerId, tickers, beginDate, endDate } = context.req.query();
    const { marketValue, purchaseValue } = positionsOf(customerId);
    const series = tickers ? courseOf(tickers, customerId) : seriesOf(customerId);
    return context.json(combinedIndex(series, marketValue.value - purchaseValue.value, beginDate, endDate));
  });

  routes.get('/Reports/purchaselots/:customerId/:ticker', (context) =>
    context.json(lotsOf(context.req.param('customerId'), context.req.param('ticker'))),
  );

  routes.get('/Reports/purchaselots/:customerId', (context) => {
    const customerId = context.req.param('customerId');
    const tickers = positionsOf(customerId).positions.map((each) => each?.financialInstrument.ticker ?? '');
    return context.json(tickers.flatMap((ticker) => lotsOf(customerId, ticker)));
  });

  routes.get('/Reports/portfolios/:customerId', (context) =>
    context.json(reportingPortfoliosOf(context.req.param('customerId'))),
  );
};
