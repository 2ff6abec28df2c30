/*
 * Walks through the tables of client calls and checks that each call sends the request written
 * beside it. A catcher answers in place of the back end, and the connected renewal hands out one
 * fixed token, so the Authorization header shows which way the token went. Separate tests cover a
 * path that depends on the app store and the long time limit of reports.
 */
import { catchRequests } from '@core/http/catchRequests';
import { connectTokenRenewal } from '@core/http/http';
import { settings } from '@core/settings';
import { setOnboardingProcessIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { authenticationCalls, renewalCalls } from './authentication/authenticationApi.calls';
import { customerCalls } from './customer/customerApi.calls';
import { TestCustomer } from './customer/customerApiMock';
import { fundCalls } from './funds/fundApi.calls';
import { reportsApi } from './reports/reportsApi';
import { reportsCalls } from './reports/reportsApi.calls';
import { smallApisCalls } from './smallApis.calls';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

const RENEWED = 'renewed';

/** How the token went, as the tables write it. */
function tokenUse(authorization?: string) {
  if (!authorization) return ' no token';
  // "Bearer renewed" gives nothing, "Bearer token" gives " as given". The leading space joins the
  // word to the path, as in the tables.
  return authorization === `Bearer ${RENEWED}` ? '' : ' as given';
}

beforeAll(async () => {
  // A call that skips renewal gets a failure here and so keeps the token it was given.
  connectTokenRenewal(async (skip) => (skip ? { success: false } : { success: true, response: RENEWED }));
  await setOnboardingProcessIdentity('p1');
  appStore.setCustomer(TestCustomer);
});

describe.each([
  ['authentication', [...authenticationCalls, ...renewalCalls]],
  ['customer', customerCalls],
  ['funds', fundCalls],
  ['reports', reportsCalls],
  ...Object.entries(smallApisCalls),
])('%s', (_, calls) => {
  // The request moves to the front because `%s` in the title takes the first value of the row.
  test.each(calls.map(([call, request, body]) => [request, call, body] as const))(
    '%s',
    async (expected, call, body) => {
      const requests = catchRequests();
      // An empty reply may be too little for the client's mapper: here only the request counts.
      await call().catch(() => undefined);
      // Only the first request is compared. A call that sends none fails on this line, since there
      // is nothing to take apart.
      const [{ method, url, headers, body: sentBody }] = requests;
      expect(`${method} ${url.replace(settings.apiUrl, '')}${tokenUse(headers.Authorization)}`).toBe(
        expected,
      );
      expect(sentBody).toEqual(method === 'GET' ? undefined : (body ?? {}));
    },
  );
});

test('a consultative contract has a path of its own, whatever its risk level', async () => {
  appStore.openConsultative = true;
  const requests = catchRequests();
  // Borrows the call that the table lists with a path ending in /digi. With the flag set, the same
  // call has to go elsewhere.
  await customerCalls.find(([, request]) => request.endsWith('/digi'))?.[0]();
  expect(requests[0].url).toBe(`${settings.apiUrl}/Customers/V2/consultative/125849`);
});

test('reports may take five minutes', async () => {
  jest.useFakeTimers();
  // This reply never comes, so only the time limit can end the call.
  catchRequests(() => new Promise(() => undefined));
  const failure = reportsApi.fetchYieldHistory(1, 'token').catch((error: Error) => error.name);
  await jest.advanceTimersByTimeAsync(299_999);
  // One millisecond before 300,000 the call is still pending, so the plain string wins the race.
  expect(await Promise.race([failure, 'waiting'])).toBe('waiting');
  await jest.advanceTimersByTimeAsync(1);
  expect(await failure).toBe('TimeoutError');
  jest.useRealTimers();
});
