/*
 * Sends requests with `get` and checks how an expired access token is renewed on the way. Before
 * each test the clock is stopped at `NOW`, somebody is signed in, and an identity that ran out one
 * second earlier is stored. Caught requests are then split by address into renewals and ordinary
 * ones, and the tokens of the latter are compared. The renewal module remembers its latest renewal
 * between tests, so the tests store identities under different letters.
 */
import { catchRequests, type CaughtRequest } from '@core/http/catchRequests';
import { handleErrors } from '@core/http/handleErrors';
import { connectTokenRenewal, get } from '@core/http/http';
import { getIdentity, setIdentity } from '@core/storage/secureItems';
import { userStore } from '@core/stores/userStore';
import type { Identity } from './login';
import { refreshAccessToken } from './tokenRenewal';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));
/** The log is written in local runs only. */
jest.mock('@core/platform/releaseChannel', () => ({ releaseChannel: null }));
// The real logger is needed here: a test below looks at what reaches `console.log`.
jest.unmock('@core/logger');

const PAGE = 'https://bank.example/Things';
const NOW = 1_700_000_000;

const identityOf = (name: string, expiresOn = NOW - 1): Identity => ({
  accessToken: `${name}-old`,
  refreshToken: `${name}-refresh`,
  expiresOn,
  tokenType: 'Bearer',
  customerId: 7,
});

const renewed = { token: 'a-new', refreshToken: 'a-next', expiresOn: NOW + 900 };
const isRenewal = ({ url }: CaughtRequest) => url.endsWith('/refresh/token');
const tokensSent = (requests: CaughtRequest[]) =>
  requests.filter((request) => !isRenewal(request)).map(({ headers }) => headers.Authorization);

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // `Date.now` counts milliseconds, while `expiresOn` counts seconds.
  jest.spyOn(Date, 'now').mockReturnValue(NOW * 1000);
  connectTokenRenewal(refreshAccessToken);
  userStore.setLoggedIn(true);
  await setIdentity(identityOf('a'));
});
afterEach(() => jest.restoreAllMocks());

test('every waiting request goes with the one new token, and so does a late one', async () => {
  const requests = catchRequests((request) => (isRenewal(request) ? { body: renewed } : {}));
  await Promise.all([1, 2, 3].map(() => get(PAGE, 'a-old')));
  // By now the stored identity is good for another 900 seconds, so this late call starts no second
  // renewal although it still brings the old token.
  await get(PAGE, 'a-old');
  expect(requests.filter(isRenewal)).toHaveLength(1);
  expect(tokensSent(requests)).toEqual(Array(4).fill('Bearer a-new'));
  // The reply names no customer: it is still the same person.
  expect(await getIdentity()).toMatchObject({ accessToken: 'a-new', refreshToken: 'a-next', customerId: 7 });
});

test('a back end that lets the refresh token stand renews again at the next expiry', async () => {
  await setIdentity(identityOf('g'));
  // Each reply has already expired and keeps the same refresh token. After the first call the
  // store holds g-1 with g-refresh, so only the access token tells the second renewal from the
  // remembered one. If the refresh token alone were compared, g-1 would be sent twice.
  let renewals = 0;
  const requests = catchRequests((request) =>
    isRenewal(request)
      ? { body: { token: `g-${++renewals}`, refreshToken: 'g-refresh', expiresOn: NOW - 1 } }
      : {},
  );
  await get(PAGE, 'g-old');
  await get(PAGE, 'g-1');
  expect(tokensSent(requests)).toEqual(['Bearer g-1', 'Bearer g-2']);
});

// The comparison is strict: a token that expires at `NOW` is still used while the clock shows
// `NOW`, and would be due one second later.
test.each([
  ['in its last second', identityOf('f', NOW)],
  ['without a refresh token', { ...identityOf('f'), refreshToken: '' }],
])('a token %s is not renewed', async (_, identity) => {
  await setIdentity(identity);
  const requests = catchRequests();
  await get(PAGE, 'f-old');
  expect(requests.map(({ headers }) => headers.Authorization)).toEqual(['Bearer f-old']);
});

test('a failed renewal leaves the old token, and is tried again with the next request', async () => {
  await setIdentity(identityOf('b'));
  const requests = catchRequests((request) => (isRenewal(request) ? { status: 500 } : {}));
  await get(PAGE, 'b-old');
  await get(PAGE, 'b-old');
  // A failed renewal is forgotten as soon as it ends. The second request therefore asks again
  // instead of sharing the first failure.
  expect(requests.filter(isRenewal)).toHaveLength(2);
  expect(tokensSent(requests)).toEqual(['Bearer b-old', 'Bearer b-old']);
});

test('a refused renewal signs out, and the request is not sent', async () => {
  await setIdentity(identityOf('c'));
  const requests = catchRequests(() => ({ status: 401 }));
  const error = await get(PAGE, 'c-old').catch((reason: unknown) => reason);
  // Drops what was logged so far, so that the check below sees only what `handleErrors` writes.
  // The renewal has marked this error with `skipLogging`.
  jest.mocked(console.log).mockClear();
  expect(handleErrors(error, 'anything')).toBe('CONFLICT');
  expect(console.log).not.toHaveBeenCalled();
  expect(tokensSent(requests)).toEqual([]);
  expect(userStore.loggedIn).toBe(false);
});

test('a refused renewal says nothing about whoever has signed in meanwhile', async () => {
  await setIdentity(identityOf('h'));
  catchRequests(async () => {
    // The session changes while the refusal is still on its way. The old request fails with its
    // 401, but the new session must stay.
    userStore.endSession();
    userStore.setLoggedIn(true);
    return { status: 401 };
  });
  await expect(get(PAGE, 'h-old')).rejects.toThrow('401');
  expect(userStore.loggedIn).toBe(true);
});

test('a renewal that ends after somebody else has signed in changes nothing for them', async () => {
  await setIdentity(identityOf('d'));
  const next = identityOf('e', NOW + 900);
  catchRequests(async (request) => {
    // Another person's identity is stored in the middle of the renewal. The store then holds
    // e-refresh instead of d-refresh, which tells the renewal to throw its new tokens away.
    if (isRenewal(request)) await setIdentity(next);
    return { body: renewed };
  });
  await get(PAGE, 'd-old');
  expect(await getIdentity()).toEqual(next);
});
