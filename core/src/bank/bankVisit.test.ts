/*
 * Runs bank visits against a mocked browser and a mocked source of links, and checks which returns
 * reach the callback. Most tests begin a visit, let something happen, open a link and then look at
 * the calls of onReturn. The listeners, the callback and the state of the bankVisit module outlive
 * a test, so the hook before each one ends whatever visit is left.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { dismissInAppBrowser, openInAppBrowser } from '@core/platform/inAppBrowser';
import { onIncomingLink } from '@core/platform/incomingLinks';
import { awaitBankReturn, type BankFlow, endBankVisit, visitBank } from './bankVisit';

jest.mock('@core/platform/inAppBrowser');
jest.mock('@core/platform/incomingLinks');

const listeners = new Set<(link: string) => void>();
const onReturn = jest.fn();
const settle = () => new Promise(setImmediate);

/** Any app or page on the phone can do this. */
async function openLink(query = 'result=ok&token=a%20b') {
  listeners.forEach((listener) => listener(`vantrel://?${query}#end`));
  // Listeners do not hand back their promise, so this lets the pending work run before the test
  // looks at the outcome.
  await settle();
}

/**
 * Leaves setImmediate real, since settle would otherwise never resolve. Gives back the jest
 * object, which is truthy, so a visit can follow after `&&`.
 */
const pass = (ms: number) => jest.useFakeTimers({ now: Date.now() + ms, doNotFake: ['setImmediate'] });

const begin = (flow: BankFlow) => visitBank(flow, 'https://bank.example', onReturn);

beforeEach(async () => {
  // Also resets the time of the last press; otherwise the next begin could pass for the second of
  // two quick presses.
  await endBankVisit();
  jest.clearAllMocks();
  jest.useRealTimers();
  jest.mocked(openInAppBrowser).mockResolvedValue('opened');
  jest.mocked(onIncomingLink).mockImplementation((listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  });
});

test('the first return ends the visit and hands over its values', async () => {
  await begin('phone');
  // Both links arrive while the mark is still being read. The first to go on clears the waiting
  // receiver, so the second finds it changed and stops.
  await Promise.all([openLink(), openLink()]);
  await openLink();
  expect(onReturn.mock.calls).toEqual([[{ result: 'ok', token: 'a b' }]]);
  expect(dismissInAppBrowser).toHaveBeenCalledTimes(1);
  expect(listeners.size).toBe(0);
});

test('a payment returns until it is confirmed', async () => {
  jest.mocked(openInAppBrowser).mockResolvedValue('cancel');
  await begin('payment');
  await openLink('paymentResult=false&requestId=1');
  await openLink('paymentResult=true');
  await endBankVisit('payment');
  await openLink();
  expect(onReturn.mock.calls).toEqual([
    [{ paymentResult: 'false', requestId: '1' }],
    [{ paymentResult: 'true' }],
  ]);
});

// The limit is exclusive, so exactly 3,600,000 ms ends a visit. The account visits bring a
// callback of their own, which leaves onReturn silent.
test.each<[what: string, end: () => unknown]>([
  ['a sign-in', () => endBankVisit()],
  ['an hour', () => pass(3_600_000)],
  ['a clock set back by more than an hour', () => pass(-3_700_000)],
  ['its screen, once gone,', () => endBankVisit('phone')],
  ['a visit of another flow', () => pass(500) && visitBank('account', '', jest.fn())],
  ['another one by a clock set back', () => pass(-1000) && visitBank('account', '', jest.fn())],
])('%s ends a visit', async (_, end) => {
  await begin('phone');
  await end();
  await openLink();
  expect(onReturn).not.toHaveBeenCalled();
});

test.each<[what: string, happen: () => unknown]>([
  ['the screen of another flow, once gone,', () => endBankVisit('phone')],
  ['nearly an hour', () => pass(3_500_000)],
  ['a clock set back by nearly an hour', () => pass(-3_500_000)],
])('%s ends no visit', async (_, happen) => {
  await begin('registration');
  await happen();
  await openLink();
  expect(onReturn).toHaveBeenCalledTimes(1);
});

test('a browser closed by the customer ends the visit with nothing, one closed otherwise does not', async () => {
  jest.mocked(openInAppBrowser).mockResolvedValueOnce('cancel');
  await begin('phone');
  await openLink();
  // One call without arguments, which differs from no call at all; the link that came later adds
  // nothing.
  expect(onReturn.mock.calls).toEqual([[]]);

  jest.mocked(openInAppBrowser).mockResolvedValueOnce('dismiss');
  await begin('phone');
  await openLink('result=ok');
  expect(onReturn).toHaveBeenLastCalledWith({ result: 'ok' });
});

test('the second of two quick presses opens no page, but one after a return or a failure does', async () => {
  await Promise.all([begin('password'), begin('password')]);
  // Another flow is held back too, because the time of the last press is shared by all flows.
  await begin('phone');
  expect(openInAppBrowser).toHaveBeenCalledTimes(1);

  // The clock stands still from here on, so the later payments open only because a return and a
  // failure each reset the press time.
  pass(500);
  await begin('payment');
  await openLink('paymentResult=false');
  jest.mocked(openInAppBrowser).mockRejectedValueOnce(new Error('no browser'));
  await begin('payment').catch(() => undefined);
  await begin('payment');
  expect(openInAppBrowser).toHaveBeenCalledTimes(4);
});

test('a page that cannot be opened leaves nothing under way', async () => {
  jest.mocked(openInAppBrowser).mockRejectedValue(new Error('no browser'));
  await expect(begin('phone')).rejects.toThrow('no browser');
  await openLink();
  expect(onReturn).not.toHaveBeenCalled();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test('a return is heard after the phone has ended the app, by its own flow alone', async () => {
  const afterRestart = async (flow: BankFlow) => {
    // Written straight to storage, as a mark would be found by an app that has no visit in memory.
    const mark = JSON.stringify({ flow: 'password', begun: Date.now() });
    await AsyncStorage.setItem('bankVisit', mark);
    const stop = awaitBankReturn(flow, onReturn);
    await openLink('result=new');
    stop();
  };
  await afterRestart('phone');
  expect(onReturn).not.toHaveBeenCalled();
  await afterRestart('password');
  expect(onReturn).toHaveBeenCalledTimes(1);

  // The return just heard has removed the mark, so waiting again is not enough to make a link
  // count.
  awaitBankReturn('password', onReturn);
  await openLink();
  expect(onReturn).toHaveBeenCalledTimes(1);
});
