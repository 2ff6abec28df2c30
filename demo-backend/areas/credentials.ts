/*
 * Changes the e-mail address, password and two-factor setting of the account that the token
 * belongs to; the customer id in a path is not consulted. Passwords and a new login take effect at
 * once, while a changed username or two-factor setting waits for its SMS code.
 */
import { type Area, signedIn } from '../area';
import { loginReply } from './authentication';

/** Changing what a person signs in with. A bank identification hands out an ordinary token for it. */
export const credentialsArea: Area = (routes, backend) => {
  routes.get('/Authentication/resetinfo', signedIn(backend), (context) =>
    context.json({ value: context.get('account').email }),
  );

  routes.post('/Authentication/changepassword', signedIn(backend), async (context) => {
    const account = context.get('account');
    account.password = (await context.req.json<{ value: string }>()).value;
    // Answers like a sign-in, with a new session, so the app can go on without asking for the new
    // password.
    return context.json(loginReply(backend, account));
  });

  routes.post('/Authentication/CreateNewLogin', signedIn(backend), async (context) => {
    const account = context.get('account');
    const { username, password } = await context.req.json<{ username: string; password: string }>();
    const holder = backend.accountByEmail(username);
    // An address held by the same account passes, so a person may keep the address and set just a
    // password.
    if (holder && holder !== account) return context.json({}, 409);
    Object.assign(account, { email: username, password });
    return context.json(loginReply(backend, account));
  });

  routes.put('/User/username/:customerId', signedIn(backend), async (context) => {
    const account = context.get('account');
    const { value } = await context.req.json<{ value: string }>();
    // Here the person's own current address counts as taken too. The refusal is an ordinary reply
    // with a validation error, and no SMS request is made for it.
    if (backend.accountByEmail(value)) {
      return context.json({ smsConfirmationId: '', validationErrors: ['EmailTaken'] });
    }
    // Sign-in looks at the account and the customer data show the record, so both get the address
    // together.
    const smsConfirmationId = backend.smsCodes.request(() => {
      account.email = value;
      Object.assign(backend.customers.get(account.customerId) ?? {}, { emailAddress: value });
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
    // void makes the callback yield undefined instead of the assigned boolean, so confirming
    // passes on no result.
    const smsConfirmationId = backend.smsCodes.request(() => void (account.usesTwoFactor = preference));
    return context.json({ smsConfirmationId, validationErrors: [] });
  });
};
