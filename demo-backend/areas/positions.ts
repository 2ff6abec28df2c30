/*
 * Answers questions about holdings from the canned portfolio data, without remembering anything
 * between requests. The customer comes from the path or the query, and a repeatable portfolioIds
 * parameter narrows some of the answers to chosen portfolios. Positions are filtered or grouped,
 * and where history is wanted they are joined with a series, either that of one security or that
 * of the portfolios. Purchase lots are not stored anywhere but worked out from a holding's
 * quantity and prices.
 */
import type { Context } from 'hono';
import { positionsReply } from '@core/backend/reports/cannedPositions';
import { purchaseLot } from '@core/backend/reports/cannedPurchaseLots';
import { yieldHistoryReply } from '@core/backend/reports/cannedSeries';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { Area } from '../area';
import { combinedIndex } from '../combinedIndex';
import {
  courseOf,
  portfoliosOf,
  positionsByType,
  positionsOf,
  securityOf,
  seriesOf,
} from '../data/portfolios';

type Filter = Record<string, string>;

/** An empty filter lets everything through. */
const passes = ({ financialInstrument: instrument }: PositionReply, filter: Filter) =>
  (!filter.assetClassId || instrument.assetClassId === filter.assetClassId) &&
  (!filter.assetCategoryId || instrument.assetCategoryId === filter.assetCategoryId) &&
  (!filter.assetAdditionalInfoId || instrument.assetAdditionalInfoId === filter.assetAdditionalInfoId) &&
  (!filter.ticker || instrument.ticker === filter.ticker);

/**
 * Splits a holding into three purchases that agree with it. The parts add up to 1, and weighted by
 * them the factors do too: 0.46 + 0.312 + 0.228. So 100 units bought at 10 become 50 at 9.2, 30 at
 * 10.4 and 20 at 11.4, which cost 460 + 312 + 228 = 1000 together. Change a part or a factor and
 * the lots no longer match the position's own purchase price.
 */
function lotsOf(customerId: string, ticker: string) {
  const held = securityOf(customerId, ticker);
  if (!held) return [];
  // A missing quantity or price counts as 0, so the lots are still made, with zeros in them.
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

/** Empty when all portfolios are meant. */
const portfolioIdsOf = (context: Context) => context.req.queries('portfolioIds') ?? [];

/** How some of what a customer owns has done: a single security, or the chosen portfolios. */
const historyOf = (context: Context, customerId: string, ticker?: string) =>
  ticker ? courseOf(ticker, customerId) : seriesOf(customerId, portfolioIdsOf(context));

/** What the customers own, and how it has done. */
export const positionsArea: Area = (routes) => {
  // Has to be registered before the route with :customerId, since Hono takes the first match and
  // would read "filter" as a customer id.
  routes.get('/Reports/positions/filter', (context) => {
    const filter = context.req.query();
    // The list may hold nulls. They are dropped first, because passes reads the instrument of each
    // position.
    const positions = positionsOf(filter.customerId, portfolioIdsOf(context)).positions.filter(
      (each): each is PositionReply => each !== null && passes(each, filter),
    );
    return context.json(positionsReply(positions, historyOf(context, filter.customerId, filter.ticker)));
  });

  routes.get('/Reports/positions/:customerId', (context) =>
    context.json(positionsOf(context.req.param('customerId'))),
  );

  routes.get('/Reports/positions/:customerId/portfolio', (context) =>
    context.json(positionsByType(context.req.param('customerId'))),
  );

  routes.get('/Reports/twr/:customerId', (context) =>
    context.json(yieldHistoryReply(seriesOf(context.req.param('customerId')))),
  );

  routes.get('/Reports/combinedIndex/filter', (context) => {
    const { customerId, tickers, beginDate, endDate } = context.req.query();
    const { marketValue, purchaseValue } = positionsOf(customerId, portfolioIdsOf(context));
    const series = historyOf(context, customerId, tickers);
    // The unrealized profit is what the positions are worth now less what they cost: 1200 against
    // 1000 gives 200.
    return context.json(combinedIndex(series, marketValue.value - purchaseValue.value, beginDate, endDate));
  });

  routes.get('/Reports/purchaselots/:customerId/:ticker', (context) => {
    const { customerId, ticker } = context.req.param();
    // lotsOf knows nothing of portfolios, so this check is what keeps out a security that is held
    // only outside the chosen ones.
    const isHeld = positionsOf(customerId, portfolioIdsOf(context)).positions.some(
      (each) => each?.financialInstrument.ticker === ticker,
    );
    return context.json(isHeld ? lotsOf(customerId, ticker) : []);
  });

  routes.get('/Reports/purchaselots/:customerId', (context) => {
    const customerId = context.req.param('customerId');
    const tickers = positionsOf(customerId).positions.map((each) => each?.financialInstrument.ticker ?? '');
    // The lots of all holdings end up in one flat list, and a holding without lots adds nothing to
    // it.
    return context.json(tickers.flatMap((ticker) => lotsOf(customerId, ticker)));
  });

  routes.get('/Reports/portfolios/:customerId', (context) =>
    context.json(portfoliosOf(context.req.param('customerId'))),
  );
};
