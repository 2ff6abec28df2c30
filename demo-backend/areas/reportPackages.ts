import { cannedReportPackages } from '@core/backend/reports/cannedReportPackages';
import type { ReportPackage, ReportPackageRequest } from '@core/backend/reports/reportOrder';
import type { Area } from '../area';
import { hasNothing } from '../customerKinds';

const toPackage = (id: number, request: ReportPackageRequest): ReportPackage => ({
  ...request,
  id,
  receivers: request.receivers.map((email) => ({ email, token: '' })),
});

/** The reports that customers have sent to them by e-mail. */
export const reportPackagesArea: Area = (routes, backend) => {
  const packagesOf = (customerId: string) =>
    backend.recall(`packages ${customerId}`, () => (hasNothing(customerId) ? [] : [...cannedReportPackages]));

  routes.get('/Reports/packages/:customerId', (context) =>
    context.json(packagesOf(context.req.param('customerId'))),
  );

  routes.get('/Reports/packages/:customerId/checkterms', (context) =>
    context.json({ value: backend.recall(`terms ${context.req.param('customerId')}`, () => false) }),
  );

  routes.post('/Reports/packages/:customerId/acceptterms', (context) => {
    backend.save(`terms ${context.req.param('customerId')}`, true);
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
    if (index < 0) return context.json({}, 404);
    packages.splice(index, 1);
    return context.json({});
  });
};
