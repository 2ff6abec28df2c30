import { cannedArchive } from '@core/backend/reports/cannedArchive';
import {
  cannedFeeReport,
  cannedProfitReport,
  cannedTransactionReport,
} from '@core/backend/reports/cannedEvents';
import { cannedReportPackages } from '@core/backend/reports/cannedReportPackages';
import type { ReportPackage, ReportPackageRequest } from '@core/backend/reports/reportOrder';
import type { Area } from '../area';
import { LARGE_CUSTOMER_ID, largeTransactions } from '../largeCustomer';

const DOCUMENT_TOKEN = 'demo-document-token';

const toPackage = (id: number, request: ReportPackageRequest): ReportPackage => ({
  ...request,
  id,
  receivers: request.receivers.map((email) => ({ email, token: '' })),
});

const categories: Readonly<Record<string, string>> = { Paid: 'Paid', Open: 'Open', Cash: 'Cash' };

export const reportEventsArea: Area = (routes, backend) => {
  const packagesOf = (customerId: string) =>
    backend.recall(`packages ${customerId}`, () => [...cannedReportPackages]);

  routes.get('/Reports/packages/:customerId', (context) =>
    context.json(packagesOf(context.req.param('customerId'))),
  );

  routes.get('/Reports/packages/:customerId/checkterms', (context) =>
    context.json({ value: backend.recall(`terms ${context.req.param('customerId')}`, () => false) }),
  );

  routes.post('/Reports/packages/:customerId/acceptterms', (context) => {
    backend.saved.set(`terms ${context.req.param('customerId')}`, true);
    return context.json({});
  });

  routes.post('/Reports/packages/:customerId', async (context) => {
    packagesOf(context.req.param('customerId')).push(toPackage(Date.now(), await context.req.json()));
    return context.json({});
  });

  routes.put('/Reports/packages/:customerId/:orderId', async (context) => {
    const packages = packagesOf(context.req.param('customerId'));
    const id = Number(context.req.param('orderId'));
    const index = packages.findIndex((each) => each.id === id);
    if (index < 0) return context.json({}, 404);
    packages[index] = toPackage(id, await context.req.json());
    return context.json({});
  });

  routes.delete('/Reports/packages/:customerId/:orderId/delete', (context) => {
    const packages = packagesOf(context.req.param('customerId'));
    const index = packages.findIndex((each) => each.id === Number(context.req.param('orderId')));
    if (index >= 0) packages.splice(index, 1);
    return context.json({});
  });

  routes.get('/ReportingEvent/transactions/:customerId/:category', (context) => {
    const { customerId, category } = context.req.param();
    const { startDate = '', endDate = '' } = context.req.query();
    const report =
      customerId === LARGE_CUSTOMER_ID
        ? { ...cannedTransactionReport, transactions: largeTransactions }
        : cannedTransactionReport;
    const transactions = report.transactions.filter(
      ({ transactionSource, transactionDate }) =>
        (!categories[category] || transactionSource === category) &&
        transactionDate >= startDate &&
        (!endDate || transactionDate.slice(0, 10) <= endDate),
    );
    return context.json({ ...report, transactions });
  });

  routes.get('/ReportingEvent/profits/:customerId', (context) => context.json(cannedProfitReport));
  routes.get('/ReportingEvent/fees/:customerId', (context) => context.json(cannedFeeReport));
  routes.get('/Document/archive/:customerId', (context) => context.json(cannedArchive));
  routes.get('/ReportDocuments/token/:customerId', (context) => context.json({ value: DOCUMENT_TOKEN }));

  routes.get('/Benchmarks/securities', (context) => context.json([]));
  routes.get('/Benchmarks/indexes/:customerId', (context) =>
    context.json({ customerIndex: null, portfolioIndexes: [] }),
  );
  routes.get('/Benchmarks/:customerId', (context) => context.json([]));
  routes.get('/Benchmarks/:customerId/extended', (context) =>
    context.json({ indexSeries: [], indexData: { indexes: [] } }),
  );
};
