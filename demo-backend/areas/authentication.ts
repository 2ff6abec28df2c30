/*
 * Signs people in by password or by refresh value and answers with a new session plus the
 * customer's data. An account with two-factor first gets just the id of an SMS request. Confirming
 * that code opens a session and yields its refresh token, which the refresh route can exchange for
 * the full reply.
 */
import type { LoginReply } from '@core/backend/authentication/login';
import type { Account } from '../accounts';
import { type Area, onlyOwnCustomers, signedIn } from '../area';
import type { Backend } from '../backend';

/**
 * Calling this opens a new session each time. isTwoFactor is false even for an account that uses
 * SMS codes, because the reply stands for a finished sign-in. Onboarding needs an explicit
 * isCustomer of false; a missing record or flag does not count as one.
 */
export const loginReply = (backend: Backend, account: Account): LoginReply => ({
  ...backend.sessions.open(account.email),
  isSuccess: true,
  customerId: Number(account.customerId),
  customer: backend.customers.get(account.customerId),
  customerAuthorizations: account.authorizations,
  isTwoFactor: false,
  isOnboardingInProgress: backend.customers.get(account.customerId)?.isCustomer === false,
  lastUsedLanguage: account.lastUsedLanguage,
});

/** The code goes out at once; checking it yields what completes the sign-in. */
function twoFactorReply(backend: Backend, account: Account): LoginReply {
  // The session is opened inside the callback, so asking for a code does not create one yet.
  const twoFactorId = backend.smsCodes.request(() => backend.sessions.open(account.email).refreshToken);
  // The sendsms route admits signed-in callers, and this person has no token yet, so the code has
  // to go out from here.
  backend.smsCodes.send(twoFactorId);
  return { isTwoFactor: true, twoFactorId, lastUsedLanguage: account.lastUsedLanguage };
}

/** Signing in, staying signed in, and the SMS codes that confirm things. */
export const authenticationArea: Area = (routes, backend) => {
  routes.post('/Authentication/login', async (context) => {
    const { username, password } = await context.req.json<{ username: string; password: string }>();
    const account = backend.accountByEmail(username);
    // An unknown address and a wrong password get the same answer.
    if (!account || account.password !== password) return context.json({}, 401);
    return context.json((account.usesTwoFactor ? twoFactorReply : loginReply)(backend, account));
  });

  routes.post('/Authentication/refresh', async (context) => {
    const account = backend.sessions.redeem((await context.req.json<{ value: string }>()).value);
    return account ? context.json(loginReply(backend, account)) : context.json({}, 401);
  });

  // Renews the tokens alone; the route above also sends the customer and the authorizations again.
  routes.post('/Authentication/refresh/token', async (context) => {
    const account = backend.sessions.redeem((await context.req.json<{ value: string }>()).value);
    return account ? context.json(backend.sessions.open(account.email)) : context.json({}, 401);
  });

  /** For the service's own staff, who may here see no more than anybody else. */
  routes.post(
    '/Authentication/adminlogin/:customerId',
    signedIn(backend),
    onlyOwnCustomers(backend),
    (context) => context.json(loginReply(backend, context.get('account'))),
  );

  // Has no signedIn step, since a two-factor sign-in reaches it before there is a token.
  routes.post('/Authentication/smsconfirmation', async (context) => {
    const { requestId, pin } = await context.req.json<{ requestId: string; pin: string }>();
    return context.json(backend.smsCodes.check(requestId, pin));
  });

  routes.post('/Authentication/sendsms/:requestId', signedIn(backend), (context) =>
    context.json({ isSuccess: backend.smsCodes.send(context.req.param('requestId')) }),
  );

  routes.post('/Authentication/hint', (context) => context.json({ isSuccess: true }));
};
