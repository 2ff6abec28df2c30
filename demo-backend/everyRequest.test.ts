/*
 * Runs the app's own API calls against the demo back end and checks that each gets an answer, then
 * opens PDF addresses as a browser would. connectApp starts the back end, a session opened
 * directly on it supplies the token, and a wrapper around fetch puts that token into requests.
 */
import { authenticationCalls } from '@core/backend/authentication/authenticationApi.calls';
import { customerCalls } from '@core/backend/customer/customerApi.calls';
import { TestCustomer } from '@core/backend/customer/customerApiMock';
import { fundCalls } from '@core/backend/funds/fundApi.calls';
import { reportsCalls } from '@core/backend/reports/reportsApi.calls';
import { smallApisCalls } from '@core/backend/smallApis.calls';
import { settings } from '@core/settings';
import { setOnboardingProcessIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { connectApp } from './connectApp';

// The web version of secure storage takes the place of the device's.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

let demo: Awaited<ReturnType<typeof connectApp>>;
let token: string;

beforeAll(async () => {
  demo = await connectApp();
  await setOnboardingProcessIdentity('p1');
  appStore.setCustomer(TestCustomer);

  ({ token } = demo.backend.sessions.open('aino@kovra.example'));
  // Has to come after connectApp, so that the wrapper passes requests on to whatever fetch is in
  // place by then.
  const send = globalThis.fetch;
  globalThis.fetch = (url, init) => {
    const headers = new Map(Object.entries(init?.headers ?? {}));
    // Only a header already there is replaced, so calls made without signing in still go out
    // without a token. Headers have to be a plain object with this exact spelling for the check to
    // find them.
    if (headers.has('Authorization')) headers.set('Authorization', `Bearer ${token}`);
    return send(url, { ...init, headers: Object.fromEntries(headers) });
  };
});
afterAll(() => demo.stop());

const calls = [
  authenticationCalls,
  customerCalls,
  fundCalls,
  reportsCalls,
  Object.values(smallApisCalls).flat(),
];

// The request comes first in each pair so that it becomes the test's name. A test passes when its
// call resolves.
test.each(calls.flat().map(([call, request]) => [request, call] as const))('answers %s', (_, call) => call());

test.each([
  ['/Document/archive/file.pdf?path=x', 200],
  ['/Document/publicationservice/file?documentFileId=1&type=BankStatement&customerId=125849', 200],
  ['/ReportDocuments/securities/125849/POHTAH/file.pdf?language=fi', 200],
  ['/ReportDocuments/summary/125849/generated.pdf?language=fi', 200],
  ['/Contracts/125849/1/contract.pdf?x=1', 200],
  ['/Contracts/492967/1/contract.pdf?x=1', 403],
])('a browser opens %s with the token in the address: %p', async (path, status) => {
  // The token is read inside the test because the table is built before beforeAll has run. Each
  // path already has a query, hence the &.
  const reply = await fetch(`${settings.apiUrl}${path}&token=${token}`);
  expect(reply.status).toBe(status);
  expect(reply.headers.get('Content-Type')).toBe(status === 200 ? 'application/pdf' : 'application/json');
  // A wrong token gives 401 even where the right one gives 403, so the session is checked before
  // access to the customer.
  expect((await fetch(`${settings.apiUrl}${path}&token=other`)).status).toBe(401);
});
