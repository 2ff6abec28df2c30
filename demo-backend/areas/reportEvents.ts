import { daysAgo } from '@core/backend/cannedDates';
import { cannedArchive } from '@core/backend/reports/cannedArchive';
import {
  cannedBenchmark,
  cannedBenchmarkPoints,
  cannedBenchmarkSecurities,
  cannedCustomerBenchmarks,
} from '@core/backend/reports/cannedBenchmarks';
import { feeReport, profitReport } from '@core/backend/reports/cannedEvents';
import { cannedTransactionReport } from '@core/backend/reports/cannedTransactions';
import type { Area } from '../area';
import { hasNothing, LARGE_CUSTOMER_ID } from '../customerKinds';
import { largeTransactions } from '../largeCustomer';
import { within } from '../period';

/** The category "Latest" is a taste of all the others. */
const LATEST = 10;

function transactionsOf(customerId: string) {
  if (hasNothing(customerId)) return [];
  return customerId === LARGE_CUSTOMER_ID ? largeTransactions : cannedTransactionReport.transactions;
}

/** What has happened in the portfolios: transactions, profits, fees, and the documents about them. */
export const reportEventsArea: Area = (routes) => {
  routes.get('/ReportingEvent/transactions/:customerId/:category', (context) => {
    const { customerId, category } = context.req.param();
    const isInPeriod = within(context.req.query());
    const all = transactionsOf(customerId).filter((each) => isInPeriod(each.transactionDate));
    const transactions =
      category === 'Latest'
        ? all.slice(0, LATEST)
        : all.filter((each) => each.transactionSource === category);
    const { startDate = daysAgo(365), endDate = daysAgo(1) } = context.req.query();
    return context.json({ startDate, endDate, transactions });
  });

  routes.get('/ReportingEvent/profits/:customerId', (context) => {
    const { startDate = daysAgo(365), endDate = daysAgo(1).slice(0, 10) } = context.req.query();
    const isInPeriod = within({ startDate, endDate });
    const isNew = hasNothing(context.req.param('customerId'));
    return context.json(profitReport(startDate, endDate, (date) => !isNew && isInPeriod(date)));
  });

  routes.get('/ReportingEvent/fees/:customerId', (context) => {
    const isInPeriod = within(context.req.query());
    const isNew = hasNothing(context.req.param('customerId'));
    return context.json(feeReport((date) => !isNew && isInPeriod(date)));
  });

  routes.get('/Document/archive/:customerId', (context) =>
    context.json(hasNothing(context.req.param('customerId')) ? [] : cannedArchive),
  );

  routes.get('/Benchmarks/securities', (context) => context.json(cannedBenchmarkSecurities));
  routes.get('/Benchmarks/indexes/:customerId', (context) => context.json(cannedCustomerBenchmarks));
  routes.get('/Benchmarks/:customerId', (context) => context.json(cannedBenchmarkPoints()));
  routes.get('/Benchmarks/:customerId/extended', (context) => context.json(cannedBenchmark()));
};
