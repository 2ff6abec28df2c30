/*
 * Runs the request functions against a replaced fetch and checks what is sent, which error kind a
 * reply turns into and when the user is signed out. kindOf joins the two halves: it awaits a
 * request and hands its error to handleErrors. The fetch has to be replaced before a request
 * starts. Each test begins logged in and with a token renewal that fails, so a 401 is final.
 */
import { userStore } from '@core/stores/userStore';
import { abortService } from './abortService';
import { catchRequests } from './catchRequests';
import { handleErrors } from './handleErrors';
import { connectTokenRenewal, deleteApi, get, getWithRetry, post, unauthenticatedGet } from './http';

/** The log is written in local runs only. */
jest.mock('@core/platform/releaseChannel', () => ({ releaseChannel: null }));
// The last test reads what the real logger writes to the console.
jest.unmock('@core/logger');

const URL = 'https://bank.example/api/mobile/Things?secret=1';
const json = { Accept: 'application/json', 'Content-Type': 'application/json' };
const never = () => new Promise<never>(() => undefined);

/**
 * Gives undefined when the request succeeds.
 */
const kindOf = async (reply: Promise<unknown>) => {
  try {
    await reply;
  } catch (error) {
    return handleErrors(error, 'test');
  }
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  connectTokenRenewal(async () => ({ success: false }));
  userStore.setLoggedIn(true);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['get', () => get(URL, 'token'), { method: 'GET', headers: { Authorization: 'Bearer token' } }],
  ['post', () => post(URL, 'token'), { headers: { ...json, Authorization: 'Bearer token' }, body: {} }],
  ['delete', () => deleteApi(URL, 'token'), { method: 'DELETE', body: {} }],
  ['open get', () => unauthenticatedGet(URL), { method: 'GET', headers: json, body: undefined }],
])('%s sends its headers and body', async (_, send, expected) => {
  const requests = catchRequests();
  await send();
  // objectContaining leaves other fields, such as the signal, out of the comparison.
  expect(requests).toEqual([expect.objectContaining({ url: URL, ...expected })]);
});

test.each([
  [204, '', undefined, true],
  [200, 'no JSON', 'NETWORK', true],
  [401, '', 'CONFLICT', false],
  [404, '', 'UNEXPECTED', true],
  [408, '', 'TIMEOUT', true],
  [409, '', 'CONFLICT', true],
  [418, '', 'TEAPOT', true],
  [502, '', 'UNEXPECTED', true],
])('a reply of %p with the body %p is the error %p', async (status, body, kind, isLoggedIn) => {
  catchRequests(() => ({ status, body }));
  // The empty 204 succeeds and so has no kind. Text that is not JSON counts as NETWORK, although
  // its status is 200.
  expect(await kindOf(get(URL, 'token'))).toBe(kind);
  expect(userStore.loggedIn).toBe(isLoggedIn);
});

test('a lost connection is told with its address, a missing fund only on request', async () => {
  catchRequests(() => Promise.reject(new Error('Network request failed')));
  await expect(get(URL, 'token')).rejects.toThrow(`Network request failed ${URL}`);

  catchRequests(() => ({ status: 404 }));
  // Turns the rejection into a value, so that the error can be handed to handleErrors with
  // notFoundKind set.
  const error = await get(URL, 'token').catch((reason: unknown) => reason);
  expect(handleErrors(error, 'findFund', undefined, false, true)).toBe('NOTFOUND');
  expect(handleErrors(null, 'anything')).toBe('NETWORK');
});

test('a request ends at its time limit, and what comes later no longer signs out', async () => {
  jest.useFakeTimers();
  // A placeholder until fetch is called and puts the real resolver here.
  let answerLate = (_: { status: number }) => undefined as void;
  catchRequests(() => new Promise((resolve) => (answerLate = resolve)));
  const kind = kindOf(get(URL, 'token'));
  await jest.advanceTimersByTimeAsync(59_999);
  // The race prefers its first entry once that has settled, so 'waiting' wins only while the
  // request is open.
  expect(await Promise.race([kind, 'waiting'])).toBe('waiting');
  await jest.advanceTimersByTimeAsync(1);
  expect(await kind).toBe('UNEXPECTED');

  // The caller has its answer by now, so this 401 must not touch the session.
  answerLate({ status: 401 });
  await jest.advanceTimersByTimeAsync(1);
  expect(userStore.loggedIn).toBe(true);
});

test('a late refusal ends the session that asked, and no later one', async () => {
  let refuse = () => undefined as void;
  catchRequests(() => new Promise((resolve) => (refuse = () => resolve({ status: 401 }))));
  const late = kindOf(get(URL, 'token'));
  // Lets pending promise steps run until fetch has been called. Before that, refuse is still the
  // empty placeholder, and the request would stay open.
  await new Promise(setImmediate);
  userStore.endSession();
  userStore.setLoggedIn(true);
  refuse();
  // The caller still learns of the conflict; the new session is what must survive.
  expect(await late).toBe('CONFLICT');
  expect(userStore.loggedIn).toBe(true);

  // The counterpart: with no change of session in between, the same refusal signs the user out.
  const current = kindOf(get(URL, 'token'));
  await new Promise(setImmediate);
  refuse();
  await current;
  expect(userStore.loggedIn).toBe(false);
});

test('a body that stops half-way ends at the time limit too', async () => {
  jest.useFakeTimers();
  // catchRequests always supplies a body, so fetch is replaced directly: the status arrives, but
  // reading the text does not end.
  Object.assign(globalThis, { fetch: async () => ({ ok: true, status: 200, text: never }) });
  const kind = kindOf(get(URL, 'token'));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await kind).toBe('UNEXPECTED');
});

test('the next request under a key cancels the one before, whatever the phone calls that', async () => {
  catchRequests(
    ({ signal }) =>
      new Promise((resolve, reject) => {
        // The name of this error is plain "Error", so ABORTERROR cannot be read off the error
        // itself.
        const cancel = () => reject(new Error('fetch failed: cancelled'));
        // The abort may come before fetch is called, and a listener added afterwards would not
        // hear of it.
        if (signal?.aborted) cancel();
        signal?.addEventListener('abort', cancel);
        setTimeout(() => resolve({}), 5);
      }),
  );
  const first = get(URL, 'token', { signal: abortService.abortAndGetNewSignal('report') });
  // Asking for this signal aborts the first one at once, before either reply has come.
  const second = get(URL, 'token', { signal: abortService.abortAndGetNewSignal('report') });
  expect(await kindOf(first)).toBe('ABORTERROR');
  await expect(second).resolves.toEqual({});
});

test.each([
  ['lost connections', () => Promise.reject(new Error('offline')), 5],
  ['a failing back end', () => ({ status: 500 }), 1],
])('tries again only without any reply: %s', async (_, answer, tries) => {
  const requests = catchRequests(answer);
  // Success would give undefined, so this also states that the request failed in the end.
  expect(await kindOf(getWithRetry(URL, 'token'))).toBeDefined();
  expect(requests).toHaveLength(tries);
});

test('the log holds no query', async () => {
  catchRequests(() => ({ status: 500 }));
  await kindOf(post(URL, 'token', { password: 'secret' }));
  const logged = jest.mocked(console.log).mock.calls.filter(([line]) => typeof line === 'string');
  // Proves that something was logged; an empty log would pass the next check.
  expect(logged.flat().join(' ')).toContain('/Things');
  // The word stands in both the query and the posted body, so neither may reach the log.
  expect(logged.flat().join(' ')).not.toContain('secret');
});
