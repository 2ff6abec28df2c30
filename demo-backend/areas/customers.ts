/*
 * Serves the customer's account record and small services around it, such as checking account
 * numbers and storing the language. After a new contract the record can be made to lag: a counter
 * for each customer decides how many more reads show it as unsigned.
 */
import type { Area } from '../area';
import type { Backend } from '../backend';

/** How often the record of a new customer still counts as unsigned after its contract. */
const USUAL_DELAY = 2;
/**
 * Kept through recall under one key, so the setter and the account route share the same counters.
 */
const delaysOf = (backend: Backend) => backend.recall('delays', () => new Map<string, number>());

export const delayNewCustomer = (backend: Backend, customerId: string) =>
  delaysOf(backend).set(customerId, USUAL_DELAY);

/** The customer's account record and what is kept with it. */
export const customersArea: Area = (routes, backend) => {
  routes.get('/Customers/account/:customerId', (context) => {
    const { customerId } = context.req.param();
    const customer = backend.customers.get(customerId);
    if (!customer) return context.json({}, 404);
    const delay = delaysOf(backend).get(customerId);
    // With a delay of 2, the first two reads show an unsigned contract and lower the counter to 1
    // and then 0. The third read finds 0, which counts like no entry, and returns the real record.
    if (!delay) return context.json(customer);
    delaysOf(backend).set(customerId, delay - 1);
    // Blanks the date in a copy; the stored record keeps it.
    return context.json({ ...customer, basicContractSigned: null });
  });

  routes.post('/document/identificationdocument/:customerId', async (context) => {
    const { expirationDate } = await context.req.json<{ expirationDate: string }>();
    const customer = backend.customers.get(context.req.param('customerId'));
    // Pads single digits: "2030-3-7T00:00:00" is stored as "2030-03-07T00:00:00", while "-12"
    // stays as it is.
    if (customer) customer.idValidity = toIsoDate(expirationDate);
    return context.json({ isSuccess: Boolean(customer) });
  });

  routes.post('/Validation/AccountNumber', async (context) => {
    const { value } = await context.req.json<{ value: string }>();
    const compact = value.replace(/\s/g, '').toUpperCase();
    // A space follows each four characters unless nothing comes after them: "ab12 34567" becomes
    // "AB12 3456 7".
    const formattedValue = compact.replace(/(.{4})(?=.)/g, '$1 ');
    // Checks the shape alone, two letters and 16 digits, without computing check digits.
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
