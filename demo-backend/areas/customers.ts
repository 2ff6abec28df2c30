import type { Area } from '../area';

/** The customer's account record and what is kept with it. */
export const customersArea: Area = (routes, backend) => {
  routes.get('/Customers/account/:customerId', (context) => {
    const customer = backend.customers.get(context.req.param('customerId'));
    return customer ? context.json(customer) : context.json({}, 404);
  });

  routes.post('/document/identificationdocument/:customerId', async (context) => {
    const { expirationDate } = await context.req.json<{ expirationDate: string }>();
    const customer = backend.customers.get(context.req.param('customerId'));
    if (customer) customer.idValidity = toIsoDate(expirationDate);
    return context.json({ isSuccess: Boolean(customer) });
  });

  routes.post('/Validation/AccountNumber', async (context) => {
    const { value } = await context.req.json<{ value: string }>();
    const compact = value.replace(/\s/g, '').toUpperCase();
    const formattedValue = compact.replace(/(.{4})(?=.)/g, '$1 ');
    return context.json({ result: /^[A-Z]{2}\d{16}$/.test(compact), formattedValue });
  });

  routes.post('/Customers/updateLanguage', async (context) => {
    context.get('account').lastUsedLanguage = (await context.req.json<{ language: string }>()).language;
    return context.json({ isSuccess: true });
  });

  routes.get('/Customers/processState', (context) => context.json({ id: '' }));
  routes.post('/CustomerViews/:customerId', (context) => context.json({}));
  routes.post('/Feedback', (context) => context.json({ value: true }));
  routes.post('/notifications/grant', (context) => context.json({ isSuccess: true }));
};

/** The app sends day and month as they were typed, "2030-3-7T00:00:00". */
const toIsoDate = (typed: string) => typed.replace(/-(\d)(?!\d)/g, '-0$1');
