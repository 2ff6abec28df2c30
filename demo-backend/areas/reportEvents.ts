/*
 * Reports what has happened to a customer's portfolios during a period. For transactions, profits
 * and fees, a date test is built from the query, the customer's items are put through it, and what
 * remains is sent as it is or made into a report. The archive and the benchmarks have no period
 * and come straight from their data. Nothing is remembered between requests.
 */
import { daysAgo } from '@core/backend/cannedDates';
import {
  cannedBenchmark,
  cannedBenchmarkPoints,
  cannedBenchmarkSecurities,
} from '@core/backend/reports/cannedBenchmarks';
import { feeReport, profitReport } from '@core/backend/reports/cannedEvents';
import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import type { Area } from '../area';
import { archiveOf } from '../data/archive';
import { portfoliosOf } from '../data/portfolios';
import { capitalGainsOf, feesOf, incomesOf } from '../data/profits';
import { transactionsOf } from '../data/transactions';
import { typeNameIn } from '../data/transactionTypes';
import { within } from '../period';

/** The category "Latest" is a taste of all the others. */
const LATEST = 10;

/** What has happened in the portfolios: transactions, profits, fees, and the documents about them. */
export const reportEventsArea: Area = (routes) => {
  routes.get('/ReportingEvent/transactions/:customerId/:category', (context) => {
    const { customerId, category } = context.req.param();
    const isInPeriod = within(context.req.query());
    const all = transactionsOf(customerId).filter((each) => isInPeriod(each.transactionDate));
    // "Latest" is no source of its own: it takes the first ten of the period in the order that
    // transactionsOf gives them, so that order decides what counts as latest. Any other category
    // must equal the transactionSource exactly.
    const transactions =
      category === 'Latest'
        ? all.slice(0, LATEST)
        : all.filter((each) => each.transactionSource === category);
    // These defaults only fill in the reply. The date test above has already been made from the
    // query itself.
    const { startDate = daysAgo(365), endDate = daysAgo(1) } = context.req.query();
    return context.json({ startDate, endDate, transactions });
  });

  routes.get('/ReportingEvent/profits/:customerId', (context) => {
    const { customerId } = context.req.param();
    // Unlike with the transactions, the defaults here go into the date test as well, so the
    // report's dates and its items agree. The slice keeps ten characters, the length of a date
    // like 2024-05-20.
    const {
      startDate = daysAgo(365).slice(0, 10),
      endDate = daysAgo(1).slice(0, 10),
      language,
    } = context.req.query();
    const isInPeriod = within({ startDate, endDate });
    const reported = <Item extends ProfitItem | CapitalGainItem>(items: Item[]) =>
      items.filter((each) => isInPeriod(each.transactionDate));
    const report = profitReport(
      startDate,
      endDate,
      reported(capitalGainsOf(customerId)),
      reported(incomesOf(customerId)),
    );
    // Type names are translated only after the report is made, so profitReport works with the
    // untranslated ones. A list that the report leaves out becomes an empty one.
    const named = <Item extends ProfitItem | CapitalGainItem>(items: Item[] = []) =>
      items.map((each) => ({
        ...each,
        transactionTypeName: typeNameIn(language, each.transactionTypeName),
      }));
    return context.json({
      ...report,
      capitalGainItems: named(report.capitalGainItems),
      profitItems: named(report.profitItems),
    });
  });

  routes.get('/ReportingEvent/fees/:customerId', (context) => {
    const isInPeriod = within(context.req.query());
    return context.json(
      feeReport(feesOf(context.req.param('customerId')).filter(({ date }) => isInPeriod(date))),
    );
  });

  routes.get('/Document/archive/:customerId', (context) =>
    context.json(archiveOf(context.req.param('customerId'))),
  );

  // Must stay above the route for /Benchmarks/:customerId, which would otherwise take "securities"
  // for a customer id.
  routes.get('/Benchmarks/securities', (context) => context.json(cannedBenchmarkSecurities));
  routes.get('/Benchmarks/indexes/:customerId', (context) => {
    const portfolioIndexes = portfoliosOf(context.req.param('customerId')).map(({ id }) => ({
      portfolioId: id,
    }));
    // The first portfolio's index stands for the whole customer, and it is null for somebody
    // without portfolios.
    return context.json({ customerIndex: portfolioIndexes[0] ?? null, portfolioIndexes });
  });
  routes.get('/Benchmarks/:customerId', (context) => context.json(cannedBenchmarkPoints()));
  routes.get('/Benchmarks/:customerId/extended', (context) => context.json(cannedBenchmark()));
};
