/*
 * Signs in through the app's real services against a demo back end, and checks the stores and the
 * stored identity afterwards. Beside the plain cases it covers failing replies, second factors,
 * expired tokens and sign-ins that overlap. For the overlaps a test holds one request back on the
 * server, does something else meanwhile and then lets the answer go. The stores and the back end
 * are shared by the tests, so the state is put back after each.
 */
import { waitFor } from '@testing-library/react-native';
import { when } from 'mobx';
import { authentication } from '@core/backend/authentication/authenticationService';
import { emptyWarningNotice } from '@core/backend/version/version';
import { configStore } from '@core/config/configStore';
import { getCredentials, getIdentity, setIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { wire } from '../src/wiring';
import { PASSWORD } from './accounts';
import { connectApp } from './connectApp';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));
// Pauses made with this helper end at once.
jest.mock('@core/helpers/wait', () => ({ wait: async () => undefined }));

let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  wire();
  demo = await connectApp();
});
// The rules go before the sign-out, so that its requests meet none of them. The environment is put
// back because the last test changes it.
afterEach(async () => {
  configStore.environment = 'Test';
  demo.backend.misbehaviour.rules = [];
  await authentication.signOut();
});
afterAll(() => demo.stop());

/** Keeps the next request for `match` waiting until it is let go. */
function holdRequest(match: string) {
  const { misbehaviour } = demo.backend;
  // The rule is used up by the first match, so a later request to the same path passes while the
  // first still waits.
  misbehaviour.rules.push({ match, held: true, times: 1 });
  return {
    // Resolves once the server has the request in hand. Without this wait, what follows could
    // overtake it.
    hasCome: () => waitFor(() => expect(misbehaviour.isHolding).toBe(true)),
    letGo: () => misbehaviour.letGo(),
  };
}

const positionsHeld = () => appStore.allAssetClassItems(appStore.portfolio).length;

test('refuses a wrong password', async () => {
  const result = await authentication.signIn('aino@kovra.example', 'wrong');
  expect(result).toEqual({ success: false, error: 'CONFLICT' });
  expect(userStore.loggedIn).toBe(false);
});

// The columns are the name in the address, the full name, the number of positions and the number
// of reporting portfolios. Uuno stands for a customer who owns nothing.
test.each([
  ['aino', 'Aino Maria Saarivirta', 10, 1],
  ['mikael', 'Mikael Strandholm', 3, 1],
  ['kerttu', 'Kerttu Rautajärvi', 5, 3],
  ['uuno', 'Uuno Alkula', 0, 0],
  ['wilhelmina', 'Wilhelmina Charlotta von Taavetinsaari-Hämäläinen', 300, 1],
])('fills the store for %s', async (name, fullName, positions, reportingPortfolios) => {
  expect(await authentication.signIn(`${name}@kovra.example`, PASSWORD)).toEqual({ success: true });
  expect(appStore.customer.fullName).toBe(fullName);
  expect(positionsHeld()).toBe(positions);
  // The sign-in does not vouch for these figures, so the test waits until they have been loaded.
  await when(() => !appStore.loadingImpact && Boolean(appStore.reportingPortfolioList));
  expect(appStore.reportingPortfolioList).toHaveLength(reportingPortfolios);
  expect(appStore.error).toBe(false);
  expect(userStore.loggedIn).toBe(true);
});

test('lets a person look at those whom they may act for, and opens the last one at the next sign-in', async () => {
  await authentication.signIn('mikael@kovra.example', PASSWORD);
  const company = appStore.customer.customerAuthorizations.find(({ name }) => name.endsWith('Ab'));
  await appStore.changeCustomer(company!);
  expect(appStore.activeCustomer.fullName).toBe('Strandholm Skogar Ab');

  await authentication.signOut();
  await authentication.signIn('mikael@kovra.example', PASSWORD);
  // The choice outlives the sign-out. The person signed in stays Mikael, while the customer on
  // view is the company.
  expect(appStore.activeCustomer.fullName).toBe('Strandholm Skogar Ab');
  expect(appStore.customer.fullName).toBe('Mikael Strandholm');
  expect(appStore.portfolio?.customerId).toBe(700102);
});

describe('a sign-in whose figures fail', () => {
  // Without a count the rule stays, so repeated requests for the positions fail too.
  beforeEach(() => demo.backend.misbehaviour.rules.push({ match: '/Reports/positions', status: 500 }));

  test('leaves nobody signed in', async () => {
    // Set beforehand, so that the false below has to come from the failed sign-in.
    userStore.setLoggedIn(true);
    const result = await authentication.signIn('aino@kovra.example', PASSWORD);
    expect(result).toEqual({ success: false, error: 'UNEXPECTED' });
    expect(userStore.loggedIn).toBe(false);
  });

  test('opens the app all the same after a right code, which cannot be used again', async () => {
    await authentication.signIn('elias@kovra.example', PASSWORD);
    const { lastCode } = demo.backend.smsCodes;
    const result = await authentication.checkVerificationCode(appStore.smsConfirmationId!, lastCode, true);
    // The code is spent by now, and refusing the sign-in would leave the person with nothing to
    // try again. So it succeeds, and the store's error flag tells of the missing figures.
    expect(result).toEqual({ success: true });
    expect(userStore.loggedIn).toBe(true);
    expect(appStore.error).toBe(true);
  });
});

test('asks for the orders while the figures are still on their way', async () => {
  // The spy only counts and lets the call through.
  const orders = jest.spyOn(appStore.services, 'getOrders');
  const held = holdRequest('Reports/positions');
  const signedIn = authentication.signIn('aino@kovra.example', PASSWORD);
  await held.hasCome();
  // The positions are still held here, so the orders cannot have been waiting for them.
  await waitFor(() => expect(orders).toHaveBeenCalledTimes(1));
  held.letGo();
  expect(await signedIn).toEqual({ success: true });
});

const notice = (header: string) => ({ ...emptyWarningNotice, ongoing: true, header });

test.each<[string, () => Promise<unknown>]>([
  ['a password', () => authentication.signIn('aino@kovra.example', PASSWORD)],
  [
    'a code',
    async () => {
      await authentication.signIn('elias@kovra.example', PASSWORD);
      const { lastCode } = demo.backend.smsCodes;
      return authentication.checkVerificationCode(appStore.smsConfirmationId!, lastCode, true);
    },
  ],
  [
    'a new password',
    () => {
      const { token } = demo.backend.sessions.open('mikael@kovra.example');
      const credentials = { email: 'mikael@kovra.example', password: PASSWORD };
      return authentication.changeForgottenPassword(token)(credentials);
    },
  ],
])('a sign-in by %s brings the warning that is on now', async (_, signIn) => {
  // Leaves an old warning that has been dismissed. The new one has to replace it and also undo the
  // dismissal, or it would stay unseen.
  appStore.warningNotificationData = notice('Former');
  appStore.setWarningNotificationDismissed(true);
  // Only AppStatus is answered by the rule, so the sign-in itself takes its usual course.
  demo.backend.misbehaviour.rules = [{ match: 'AppStatus', body: { warning: notice('Now') } }];
  await signIn();
  await when(() => appStore.warningNotificationData.header === 'Now');
  expect(appStore.warningNotificationDismissed).toBe(false);
});

test('the second factor is that of whoever has signed in last', async () => {
  // Left over from somebody with two factors. Aino has one, so her sign-in has to clear it.
  appStore.twoFactorEnabled = true;
  await authentication.signIn('aino@kovra.example', PASSWORD);
  expect(appStore.twoFactorEnabled).toBe(false);
});

describe('with two factors', () => {
  const start = () => authentication.signIn('elias@kovra.example', PASSWORD);
  const confirm = (code: string) =>
    authentication.checkVerificationCode(appStore.smsConfirmationId!, code, true);
  // Any fixed code could happen to be the right one, so there is a second to fall back on.
  const wrongCode = () => (demo.backend.smsCodes.lastCode === '0000' ? '1111' : '0000');

  test('a wrong code may be corrected', async () => {
    expect(await start()).toEqual({ success: true });
    expect(appStore.isTwoFactor).toBe(true);
    // No error is named here, unlike after the tenth wrong code, so the same confirmation goes on.
    expect(await confirm(wrongCode())).toEqual({ success: false });
    expect(userStore.loggedIn).toBe(false);
    expect(await confirm(demo.backend.smsCodes.lastCode)).toEqual({ success: true });
    expect(userStore.loggedIn).toBe(true);
    expect(positionsHeld()).toBe(2);
    expect(appStore.twoFactorEnabled).toBe(true);
  });

  test('ten wrong codes end it, as does time', async () => {
    await start();
    // Nine wrong codes are let by. The tenth brings the CONFLICT, and after it even the right code
    // is refused.
    for (let tries = 0; tries < 9; tries++) await confirm(wrongCode());
    const expired = { success: false, error: 'CONFLICT' };
    expect(await confirm(wrongCode())).toEqual(expired);
    expect(await confirm(demo.backend.smsCodes.lastCode)).toEqual(expired);

    // A new start gives a new confirmation, so the tries above do not count against it.
    await start();
    // The spy still passes on the real time while the argument is worked out. From then on the
    // clock stands one millisecond past five minutes from now.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60_000 + 1);
    expect(await confirm(demo.backend.smsCodes.lastCode)).toEqual(expired);
    jest.restoreAllMocks();
  });

  // A rule with status 200 and no body is answered with an empty object, so the request succeeds
  // but brings no tokens.
  test.each([
    ['a failed', 500],
    ['an empty', 200],
  ])('a right code with %s sign-in behind it signs nobody in', async (_, status) => {
    await start();
    demo.backend.misbehaviour.rules.push({
      match: 'POST /api/mobile/Authentication/refresh',
      status,
      times: 1,
    });
    // The code itself was right, so the check reports success although nobody ends up signed in.
    expect(await confirm(demo.backend.smsCodes.lastCode)).toEqual({ success: true });
    expect(userStore.loggedIn).toBe(false);
  });

  // Each row names the request that is under way when the person leaves, and whether Aino signs in
  // before its answer arrives.
  test.each([
    ['Authentication/smsconfirmation', false],
    ['Authentication/refresh', false],
    ['Reports/positions', false],
    ['Authentication/smsconfirmation', true],
    ['Authentication/refresh', true],
  ])('left during %s it signs nobody in (somebody else has signed in: %p)', async (match, isFollowed) => {
    await start();
    const held = holdRequest(match);
    // Not awaited yet, as it cannot finish before the request is let go.
    const late = confirm(demo.backend.smsCodes.lastCode);
    await held.hasCome();
    authentication.leaveSignIn();
    // Stays false when nobody follows. Aino's own requests get through, because the rule is
    // already spent.
    const other = isFollowed && (await authentication.signIn('aino@kovra.example', PASSWORD));
    held.letGo();
    await late;
    // True only through Aino's sign-in. The late one must neither sign anybody in nor sign her
    // out.
    expect(userStore.loggedIn).toBe(isFollowed);
    if (other) expect(appStore.customer.fullName).toMatch(/^Aino/);
  });
});

// Each row prepares in two steps: the outer function does what has to happen beforehand, and the
// one it returns sends the request that will be held.
test.each([
  [
    'a sign-in',
    'Authentication/login',
    async () => () => authentication.signIn('mikael@kovra.example', PASSWORD),
  ],
  [
    'a sign-in with two factors',
    'Authentication/login',
    async () => () => authentication.signIn('elias@kovra.example', PASSWORD),
  ],
  [
    'a first login',
    'Authentication/newlogin',
    async () => {
      await authentication.startOnboardingProcess();
      return () => authentication.doRegistration({ email: 'uusi@kovra.example', password: PASSWORD });
    },
  ],
  [
    'a new password',
    'Authentication/changepassword',
    async () => {
      const { token } = demo.backend.sessions.open('mikael@kovra.example');
      const change = authentication.changeForgottenPassword(token);
      return () => change({ email: 'mikael@kovra.example', password: PASSWORD });
    },
  ],
])('%s that comes late signs nobody in over somebody else', async (_, match, prepare) => {
  // Awaited before the hold is set, so that the preparation cannot use up the rule.
  const register = await prepare();
  const held = holdRequest(match);
  const late = register();
  await held.hasCome();
  // May use the very path that is held, as the rule serves for one request.
  await authentication.signIn('aino@kovra.example', PASSWORD);
  held.letGo();
  expect(await late).toMatchObject({ success: false });
  // What is stored has to be Aino's as well, or later requests and renewals would run in the late
  // person's name.
  expect((await getIdentity()).customerId).toBe(125849);
  expect((await getCredentials()).email).toBe('aino@kovra.example');
  expect([appStore.customer.fullName, appStore.isOnboardingSignedIn]).toEqual([
    'Aino Maria Saarivirta',
    false,
  ]);
});

test('renews an expired token once, however many requests wait for it', async () => {
  await authentication.signIn('aino@kovra.example', PASSWORD);
  const { accessToken, ...identity } = await getIdentity();
  // An expiry of 1 is long past, so the next requests find the token expired.
  await setIdentity({ ...identity, accessToken: 'expired', expiresOn: 1 } as never);

  const renewals = jest.spyOn(demo.backend.sessions, 'redeem');
  // Three loads start together and find the same expired token. A refresh token serves once, so a
  // second renewal with it would fail, and they have to share one.
  await Promise.all([appStore.loadPortfolio(), appStore.loadCustomerImpact(), appStore.fetchOrders()]);
  expect(renewals).toHaveBeenCalledTimes(1);
  expect(userStore.loggedIn).toBe(true);
  expect(appStore.error).toBe(false);
  // The new token differs from the first one, and the customer stays the same.
  expect(await getIdentity()).toMatchObject({
    customerId: 125849,
    accessToken: expect.not.stringMatching(accessToken!),
  });
});

test('the mock configuration needs no server', async () => {
  configStore.environment = 'Mock';
  const requests = jest.spyOn(globalThis, 'fetch');
  // Any password will do here, and the spy shows that fetch is not called at all.
  expect(await authentication.signIn('kerttu@kovra.example', 'anything')).toEqual({ success: true });
  expect(appStore.customer.fullName).toBe('Kerttu Rautajärvi');
  expect(positionsHeld()).toBeGreaterThan(0);
  expect(requests).not.toHaveBeenCalled();
});
