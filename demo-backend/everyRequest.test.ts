import { authenticationCalls } from '@core/backend/authentication/authenticationApi.calls';
import { customerCalls } from '@core/backend/customer/customerApi.calls';
import { TestCustomer } from '@core/backend/customer/customerApiMock';
import { fundCalls } from '@core/backend/funds/fundApi.calls';
import { reportsCalls } from '@core/backend/reports/reportsApi.calls';
import { smallApisCalls } from '@core/backend/smallApis.calls';
import { setOnboardingProcessIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { connectApp } from './connectApp';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  demo = await connectApp();
  await setOnboardingProcessIdentity('p1');
  appStore.setCustomer(TestCustomer);

  const { token } = demo.backend.sessions.open('aino@kovra.example');
  const send = globalThis.fetch;
  globalThis.fetch = (url, init) => {
    const headers = new Map(Object.entries(init?.headers ?? {}));
    if (headers.has('Authorization')) headers.set('Authorization', `Bearer ${token}`);
    return send(url, { ...init, headers: Object.fromEntries(headers) });
  };
});
beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterAll(() => demo.stop());

const calls = [
  authenticationCalls,
  customerCalls,
  fundCalls,
  reportsCalls,
  Object.values(smallApisCalls).flat(),
];

test.each(calls.flat().map(([call, request]) => [request, call] as const))('answers %s', (_, call) => call());
