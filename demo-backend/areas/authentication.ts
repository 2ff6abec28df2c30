import type { LoginReply } from '@core/backend/authentication/login';
import type { Account } from '../accounts';
import { type Area, signedIn } from '../area';
import type { Backend } from '../backend';

const loginReply = (backend: Backend, account: Account): LoginReply => ({
  ...backend.sessions.open(account.email),
  isSuccess: true,
  customerId: Number(account.customerId),
  customer: backend.customers.get(account.customerId),
  customerAuthorizations: account.authorizations,
  isTwoFactor: false,
  isOnboardingInProgress: false,
  lastUsedLanguage: account.lastUsedLanguage,
});

/** The code goes out at once; checking it yields what completes the sign-in. */
function twoFactorReply(backend: Backend, account: Account): LoginReply {
  const twoFactorId = backend.smsCodes.request(() => backend.sessions.open(account.email).refreshToken);
  backend.smsCodes.send(twoFactorId);
  return { isTwoFactor: true, twoFactorId, lastUsedLanguage: account.lastUsedLanguage };
}

export const authenticationArea: Area = (routes, backend) => {
  const accountByEmail = (email: string) =>
    backend.accounts.find((account) => account.email === email.trim().toLowerCase());

  routes.post('/Authentication/login', async (context) => {
    const { username, password } = await context.req.json<{ username: string; password: string }>();
    const account = accountByEmail(username);
    if (!account || account.password !== password) return context.json({}, 401);
    return context.json((account.usesTwoFactor ? twoFactorReply : loginReply)(backend, account));
  });

  routes.post('/Authentication/refresh', async (context) => {
    const { value } = await context.req.json<{ value: string }>();
    const renewed = backend.sessions.renew(value);
    const account = renewed && accountByEmail(renewed.email);
    return account ? context.json(loginReply(backend, account)) : context.json({}, 401);
  });

  routes.post('/Authentication/refresh/token', async (context) => {
    const { value } = await context.req.json<{ value: string }>();
    const renewed = backend.sessions.renew(value);
    if (!renewed) return context.json({}, 401);
    return context.json({
      ...renewed.tokens,
      customerId: Number(accountByEmail(renewed.email)?.customerId),
    });
  });

  routes.post('/Authentication/smsconfirmation', async (context) => {
    const { requestId, pin } = await context.req.json<{ requestId: string; pin: string }>();
    return context.json(backend.smsCodes.check(requestId, pin));
  });

  routes.post('/Authentication/sendsms/:requestId', signedIn(backend), (context) =>
    context.json({ isSuccess: backend.smsCodes.send(context.req.param('requestId')) }),
  );

  routes.post('/Authentication/hint', (context) => context.json({ isSuccess: true }));

  // The identification page hands out an ordinary token of the person who has proved who they are.
  routes.get('/Authentication/resetinfo', signedIn(backend), (context) =>
    context.json({ value: context.get('account').email }),
  );

  routes.post('/Authentication/changepassword', signedIn(backend), async (context) => {
    const account = context.get('account');
    account.password = (await context.req.json<{ value: string }>()).value;
    return context.json(loginReply(backend, account));
  });

  routes.post('/Authentication/CreateNewLogin', signedIn(backend), async (context) => {
    const account = context.get('account');
    const { username, password } = await context.req.json<{ username: string; password: string }>();
    if (accountByEmail(username) && accountByEmail(username) !== account) return context.json({}, 409);
    Object.assign(account, { email: username, password });
    return context.json(loginReply(backend, account));
  });

  routes.put('/User/username/:customerId', signedIn(backend), async (context) => {
    const account = context.get('account');
    const { value } = await context.req.json<{ value: string }>();
    if (accountByEmail(value)) {
      return context.json({ smsConfirmationId: '', validationErrors: ['EmailTaken'] });
    }
    const smsConfirmationId = backend.smsCodes.request(() => {
      const customer = backend.customers.get(account.customerId);
      if (customer) customer.emailAddress = value;
      account.email = value;
    });
    return context.json({ smsConfirmationId, validationErrors: [] });
  });

  routes.put('/User/password/:customerId', signedIn(backend), async (context) => {
    const account = context.get('account');
    const { oldPassword, newPassword } = await context.req.json<Record<string, string>>();
    if (oldPassword !== account.password) return context.json({}, 409);
    account.password = newPassword;
    return context.json({ isSuccess: true });
  });

  routes.post('/CustomerPreferences/twofactor/:customerId', signedIn(backend), async (context) => {
    const account = context.get('account');
    const { preference } = await context.req.json<{ preference: boolean }>();
    const smsConfirmationId = backend.smsCodes.request(() => void (account.usesTwoFactor = preference));
    return context.json({ smsConfirmationId, validationErrors: [] });
  });
};
