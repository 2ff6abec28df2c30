/*
 * Takes somebody from a bare process id to a finished customer. A process id is handed out first,
 * and a login made with it creates an account and a customer record that is marked as not yet a
 * customer. Later, under that account, a contract is requested, and confirming its SMS code signs
 * it and marks the record as a customer. The steps meet in one map from process id to person in
 * the back end's memory, so a process id leads to the same name and customer id each time.
 */
import { randomUUID } from 'node:crypto';
import { cannedAccount } from '@core/backend/authentication/cannedCustomers';
import type { BasicInfoReply } from '@core/backend/customer/basicInfoReply';
import { emptyBasicInfo } from '@core/backend/customer/emptyBasicInfo';
import type { Area } from '../area';
import type { Backend } from '../backend';
import { onboardedCustomerId } from '../customerKinds';
import { loginReply } from './authentication';
import { sign } from './contracts';
import { delayNewCustomer } from './customers';

/** The people whom the bank's identification finds, one after the other. */
const names = [
  ['Ilona', 'Vastamaa'],
  ['Joel', 'Alkusaari'],
  ['Kaisla', 'Tulokas'],
] as const;

interface Person {
  customerId: string;
  firstName: string;
  lastName: string;
}

/** Who becomes a customer, by process id. */
const processesOf = (backend: Backend) => backend.recall('processes', () => new Map<string, Person>());

/**
 * The number of processes known so far picks both the name and the customer id. The third process
 * sees a size of 2 and gets the last name; the fourth sees 3, and 3 % 3 = 0 starts the names
 * again, but with a new number for its customer id. A process that is already in the map keeps its
 * person.
 */
function personOf(backend: Backend, processId: string): Person {
  const processes = processesOf(backend);
  const [firstName, lastName] = names[processes.size % names.length];
  const person = processes.get(processId) ?? {
    customerId: onboardedCustomerId(processes.size),
    firstName,
    lastName,
  };
  // This has to come after the size is read above. For a known process it writes the same person
  // again, and the size stays as it was.
  processes.set(processId, person);
  return person;
}

/** Becoming a customer: a process id, a login for it, a contract and a customer at its end. */
export const openOnboardingArea: Area = (routes, backend) => {
  routes.post('/Customers/initonboarding', (context) => context.json({ processId: randomUUID() }));

  routes.post('/Authentication/newlogin/:processId', async (context) => {
    const { username, password } = await context.req.json<{ username: string; password: string }>();
    // Checked before personOf, so a refused login does not use up a name. The lookup ignores case
    // and outer spaces.
    if (backend.accountByEmail(username)) return context.json({}, 409);
    const { customerId, ...name } = personOf(backend, context.req.param('processId'));
    const account = {
      email: username.trim().toLowerCase(),
      password,
      customerId,
      authorizations: [],
      usesTwoFactor: false,
      lastUsedLanguage: 'fi',
      about: '',
    };
    backend.accounts.push(account);
    // The overrides follow the canned account, because the later of two equal keys wins. They turn
    // a finished customer into one who has signed nothing.
    backend.customers.set(customerId, {
      ...cannedAccount({ ...name, customerId: Number(customerId), emailAddress: account.email }),
      basicContractSigned: null,
      idValidity: '',
      phoneNumber: '',
      iban: null,
      accountManager: undefined,
      isCustomer: false,
    });
    return context.json(loginReply(backend, account));
  });
};

export const onboardingArea: Area = (routes, backend) => {
  routes.post('/Customers/V2/onboarding/:processId', async (context) => {
    const { customerId } = context.get('account');
    const { basicInfo } = await context.req.json<{ basicInfo: BasicInfoReply }>();
    const smsConfirmationId = backend.smsCodes.request(() => {
      sign(backend, customerId, 'Varainhoitosopimus', basicInfo);
      // Changes the stored record in place, so it need not be set again. Without a record the
      // change lands in a throwaway object.
      Object.assign(backend.customers.get(customerId) ?? {}, { isCustomer: true });
      delayNewCustomer(backend, customerId);
    });
    return context.json({ smsConfirmationId, assetContractId: 9003, basicInfoContractId: 9004 });
  });
  routes.get('/Customers/contractpreview/:processId/poll', (context) => context.json({ isSuccess: true }));

  /** The bank tells who somebody is, and nothing else. */
  routes.get('/Customers/:processId', (context) => {
    const { firstName, lastName, customerId } = personOf(backend, context.req.param('processId'));
    const fullName = `${firstName} ${lastName}`;
    const customer = { ...emptyBasicInfo.customer, customerId, firstName, lastName, fullName };
    return context.json({ ...emptyBasicInfo, customer });
  });
};
