/*
 * Drives the SMS step through its whole life with fake timers: preparing, sending, checking,
 * refusing, expiring and sending anew. The back end is replaced by spies on the authentication
 * service, and the phone's back button by a list of handlers that the tests can press. Most steps
 * follow one pattern: act, let time pass so that promises and timers settle, then look at the
 * screen, the open routes or the calls made.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { translation } from '@core/language/translation';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { SmsVerification } from './SmsVerification';

/**
 * These three mocks outlive a single test, so beforeEach resets them; the spies are restored in
 * afterEach instead.
 */
const prepare = jest.fn<Promise<string | null>, []>();
const onSuccess = jest.fn();
const navigate = jest.fn();

const show = (isTwoFactor = false) =>
  renderStep(
    <SmsVerification
      t={translation.t}
      title="Vahvistus"
      description="Lähetimme koodin."
      phone="040 123"
      isTwoFactor={isTwoFactor}
      onPrepareVerification={prepare}
      onSuccess={onSuccess}
      afterConflictNavigateTo="Profile"
      navigate={navigate}
    />,
  );

/**
 * Even with 0 ms it lets settled promises and timers that are due run, inside act so that the
 * re-render is done on return.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * Replaces the whole text of the field, as the input reports it, rather than adding digits.
 */
async function type(code: string) {
  fireEvent.changeText(screen.getByLabelText('Lähetimme koodin.'), code);
  await pass();
}

const resendLink = 'Lähetä uusi varmistuskoodi';

/**
 * Plays the phone's own list of back handlers; the BackHandler mock below adds to it and removes
 * from it.
 */
let backHandlers: (() => unknown)[] = [];
/** The newest handler that takes the press keeps it from the others. */
const pressPhonesBackButton = () => act(() => void [...backHandlers].reverse().some((handler) => handler()));

let send: jest.SpyInstance;
let check: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  [prepare, onSuccess, navigate].forEach((mock) => mock.mockReset());
  prepare.mockResolvedValue('id');
  send = jest.spyOn(authentication, 'sendVerificationSms').mockResolvedValue({ success: true });
  // A refusal without an error code counts as a wrong code. It is the default here, and tests that
  // need another answer override it.
  check = jest.spyOn(authentication, 'checkVerificationCode').mockResolvedValue({ success: false });
  // Each registration gets a listener of its own, so removing one leaves the others in place even
  // if the same handler was added twice.
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    const listener = () => handler({} as never);
    backHandlers.push(listener);
    return { remove: () => void (backHandlers = backHandlers.filter((other) => other !== listener)) };
  });
});
// The step is gone by now.
afterEach(() => {
  // A handler left behind would go on taking the back button after the step has closed.
  expect(backHandlers).toEqual([]);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

// Only the first preparation goes wrong: it uses up the Once mock, and the retry gets 'id' from
// beforeEach.
test.each([
  ['gives no id', () => prepare.mockResolvedValueOnce(null)],
  ['fails', () => prepare.mockRejectedValueOnce(new Error('no id stored'))],
])('offers to try again when the preparation %s', async (_, arrange) => {
  arrange();
  show();
  await pass();
  pressPhonesBackButton();
  fireEvent.press(screen.getByText('Yritä uudelleen'));
  await pass();
  expect(send).toHaveBeenCalledWith('id');
  pressPhonesBackButton();
  expect(screen.getByText('Lähetimme koodin.')).toBeOnTheScreen();
});

// The unmount comes before the preparation has resolved, so whatever follows the preparation has
// to notice that the step is gone.
test('a step that is left while it prepares takes the back button from nobody', async () => {
  show();
  screen.unmount();
  await pass();
  expect(backHandlers).toEqual([]);
  expect(send).not.toHaveBeenCalled();
});

test('a wrong code is cleared, and the right one goes on once', async () => {
  show();
  await pass();
  await type('123');
  expect(check).not.toHaveBeenCalled();
  await type('1234');
  expect(check).toHaveBeenCalledWith('id', '1234', false);
  expect(screen.getByText(/Väärä koodi/)).toBeOnTheScreen();
  // The refused code stays in the cells for a moment before it is cleared; 700 ms is long enough
  // for that.
  await pass(700);
  expect(screen.getByLabelText('Lähetimme koodin.').props.value).toBe('');

  check.mockResolvedValue({ success: true });
  // The store holds the id being confirmed, and it has to be cleared before onSuccess runs, not
  // after.
  appStore.smsConfirmationId = 'id';
  onSuccess.mockImplementation(() => expect(appStore.smsConfirmationId).toBeUndefined());
  await type('4321');
  // Entering the accepted code again must not call onSuccess a second time.
  await type('4321');
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

describe('a code typed while another is being checked', () => {
  // Answers the newest check, since each call of the mock puts its own resolver here.
  let answer: (result: ServiceResult) => Promise<void>;

  beforeEach(async () => {
    check.mockImplementation(
      () => new Promise((resolve) => (answer = (result) => act(async () => resolve(result)))),
    );
    show();
    await pass();
    // Only '1111' is sent. '2222' and '3333' are full codes that have to wait, the later one
    // taking the place of the earlier; the three-digit texts start no check.
    for (const code of ['1111', '222', '2222', '333', '3333']) await type(code);
    expect(check.mock.calls).toEqual([['id', '1111', false]]);
  });

  test.each<[string, ServiceResult]>([
    ['was refused', { success: false }],
    ['got no answer', { success: false, error: ErrorCode.UNEXPECTED }],
  ])('is checked if the first %s, and counts alone', async (_, first) => {
    await answer(first);
    // '2222' is never sent, and the first answer shows no error because '3333' is already being
    // checked.
    expect(check.mock.calls.slice(1)).toEqual([['id', '3333', false]]);
    expect(screen.queryByText(/Väärä koodi/)).toBeNull();
    await answer({ success: true });
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });

  // Once the first code is accepted, the confirmation has expired or the step is gone, the waiting
  // '3333' has nothing left to confirm.
  test.each<[string, ServiceResult, () => void]>([
    ['was right', { success: true }, () => undefined],
    ['has expired', { success: false, error: ErrorCode.CONFLICT }, () => undefined],
    ['was refused after the step had been left', { success: false }, () => screen.unmount()],
  ])('is dropped if the first %s', async (_, first, leave) => {
    leave();
    await answer(first);
    expect(check).toHaveBeenCalledTimes(1);
  });
});

// The flag changes only the failure route; the title and the way on are passed along alike in both
// cases.
test.each([
  [false, 'PortfolioVerificationUnsuccessfull'],
  [true, 'TwoFactorAuthFailed'],
])('an expired confirmation opens the failure screen (two factors: %p)', async (isTwoFactor, route) => {
  check.mockResolvedValue({ success: false, error: ErrorCode.CONFLICT });
  show(isTwoFactor);
  await pass();
  await type('1234');
  expect(navigate).toHaveBeenCalledWith(route, { title: 'Vahvistus', navigateTo: 'Profile' });
  expect(screen.queryByText(/Väärä koodi/)).toBeNull();
});

test('nothing leads back while a code is checked, and only the arrow and the swipe after a wrong one', async () => {
  const answers: ((result: ServiceResult) => void)[] = [];
  check.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  show();
  await pass();
  await type('1234');
  act(NavigationService.goBack);
  pressPhonesBackButton();
  expect(openRoutes()).toEqual(['First', 'Step']);

  // After the refusal the phone's button is still held back, while NavigationService.goBack gets
  // through.
  await act(async () => answers[0]({ success: false }));
  pressPhonesBackButton();
  expect(openRoutes()).toEqual(['First', 'Step']);
  act(NavigationService.goBack);
  expect(openRoutes()).toEqual(['First']);
});

test('a new code may be asked for after a while, time and again', async () => {
  show();
  // The link is absent at 15,999 ms and there at 16,000. Pressing it starts the wait afresh, so
  // the second round measures the same span. With the first code included, send has been called 2
  // times after round one and 3 after round two.
  for (let sent = 1; sent < 3; sent++) {
    await pass(15_999);
    expect(screen.queryByText(resendLink)).toBeNull();
    await pass(1);
    fireEvent.press(screen.getByText(resendLink));
    await pass();
    expect(send).toHaveBeenCalledTimes(sent + 1);
    expect(screen.getByText(/040 123/)).toBeOnTheScreen();
  }
});

test('with two factors the back end has sent the code, and sends no other', async () => {
  show(true);
  // Well past the 16,000 ms after which the link would show without two factors.
  await pass(60_000);
  expect(send).not.toHaveBeenCalled();
  expect(screen.queryByText(resendLink)).toBeNull();
});
