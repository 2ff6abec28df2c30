import { randomUUID } from 'node:crypto';
import { emptyBasicInfo } from '@core/backend/customer/emptyBasicInfo';
import type { Account } from '../accounts';
import type { Area } from '../area';
import { onboardedCustomerId } from '../customerKinds';
import { loginReply } from './authentication';

/** Becoming a customer: a process id, a login for it, a contract and a customer at its end. */
export const openOnboardingArea: Area = (routes, backend) => {
  routes.post('/Customers/initonboarding', (context) => context.json({ processId: randomUUID() }));

  routes.post('/Authentication/newlogin/:processId', async (context) => {
    const { username, password } = await context.req.json<{ username: string; password: string }>();
    if (backend.accountByEmail(username)) return context.json({}, 409);
    const customerId = onboardedCustomerId(backend.accounts.length);
    const account: Account = {
      email: username.trim().toLowerCase(),
      password,
      customerId,
      authorizations: [],
      usesTwoFactor: false,
      lastUsedLanguage: 'fi',
      about: '',
    };
    backend.accounts.push(account);
    const [customer] = structuredClone([...backend.customers.values()]);
    backend.customers.set(customerId, {
      ...customer,
      customerId,
      emailAddress: account.email,
      basicContractSigned: null,
    });
    return context.json(loginReply(backend, account));
  });
};

export const onboardingArea: Area = (routes, backend) => {
  routes.post('/Customers/V2/onboarding/:processId', (context) => {
    const { customerId } = context.get('account');
    const smsConfirmationId = backend.smsCodes.request(() => {
      const basicContractSigned = new Date().toISOString().slice(0, 10);
      Object.assign(backend.customers.get(customerId) ?? {}, { basicContractSigned });
    });
    return context.json({ smsConfirmationId, assetContractId: 9003, basicInfoContractId: 9004 });
  });
  routes.get('/Customers/contractpreview/:processId/poll', (context) => context.json({ isSuccess: true }));
  /** The person behind a process, of whom nothing is known yet. */
  routes.get('/Customers/:processId', (context) => context.json(emptyBasicInfo));
};
