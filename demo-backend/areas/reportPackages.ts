/*
 * Keeps the report orders of all customers in one shared list and lets them be read, added,
 * changed and removed. An order names two customers: customerId for the one who placed it and
 * targetCustomerId for the one it is listed under. Reading and changing go by the target, removing
 * by the one who ordered. Whether the terms are accepted is remembered apart from the list, for
 * each customer.
 */
import type { ReportPackage, ReportPackageRequest } from '@core/backend/reports/reportOrder';
import type { Area } from '../area';
import type { Backend } from '../backend';
import { startingPackages } from '../data/reportPackages';

/** The reports that all customers together have sent to them by e-mail. */
export const reportPackages = (backend: Backend) => backend.recall('report packages', startingPackages);

/**
 * Receivers arrive as plain addresses and are stored as objects. The id comes after the request's
 * fields, so the given one holds.
 */
const toPackage = (id: number, request: ReportPackageRequest): ReportPackage => ({
  ...request,
  id,
  receivers: request.receivers.map((email) => ({ email, token: '' })),
});

export const reportPackagesArea: Area = (routes, backend) => {
  // Fetched once, when the routes are set up, and shared by all of them. The list must therefore
  // be changed in place with push and splice; saving a new list under its name would leave these
  // routes with the old one.
  const packages = reportPackages(backend);
  const packagesFor = (customerId: string) => packages.filter((each) => each.targetCustomerId === customerId);

  routes.get('/Reports/packages/:customerId', (context) =>
    context.json(packagesFor(context.req.param('customerId'))),
  );

  /** Whoever has ordered reports before has accepted the terms. */
  routes.get('/Reports/packages/:customerId/checkterms', (context) => {
    const { customerId } = context.req.param();
    return context.json({
      value: backend.recall(`terms ${customerId}`, () => packagesFor(customerId).length > 0),
    });
  });

  routes.post('/Reports/packages/:customerId/acceptterms', (context) => {
    // Overwrites the answer that checkterms works out on its first call and then keeps.
    backend.save(`terms ${context.req.param('customerId')}`, true);
    return context.json({});
  });

  routes.post('/Reports/packages/:customerId', async (context) => {
    const orderedBy = context.get('account').customerId;
    const owners = { customerId: orderedBy, targetCustomerId: context.req.param('customerId') };
    // The owners are spread first, so they fill in what the body does not name.
    packages.push(toPackage(backend.nextId(), { ...owners, ...(await context.req.json()) }));
    return context.json({});
  });

  routes.put('/Reports/packages/:customerId/:orderId', async (context) => {
    const id = Number(context.req.param('orderId'));
    const saved = packagesFor(context.req.param('customerId')).find((each) => each.id === id);
    if (!saved) return context.json({}, 404);
    // Writes into the stored object, which keeps its place in the list and the fields that the
    // request does not name.
    Object.assign(saved, toPackage(id, await context.req.json()));
    return context.json({});
  });

  /** Removed under the id of the person who ordered it, whoever gets the reports. */
  routes.delete('/Reports/packages/:customerId/:orderId/delete', (context) => {
    const { customerId, orderId } = context.req.param();
    const index = packages.findIndex((each) => each.id === Number(orderId) && each.customerId === customerId);
    if (index < 0) return context.json({}, 404);
    packages.splice(index, 1);
    return context.json({});
  });
};
