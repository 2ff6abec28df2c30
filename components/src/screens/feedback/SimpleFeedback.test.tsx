/*
 * Drives the prompt through its rendered texts and labels, with the two service calls spied on and
 * the clock faked. The first test follows the whole path: an emoji, an empty answer, a failed
 * sending, a successful one and the fade. The second covers another language and the close button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { customers } from '@core/backend/customer/customerService';
import { translation } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { SimpleFeedback } from './SimpleFeedback';

const send = jest.spyOn(customers, 'sendFeedbackWithEmoji');
const sendEmoji = jest.spyOn(customers, 'sendEmoji');

beforeEach(() => {
  jest.useFakeTimers();
  // The store outlives a test, and both tests end with this flag raised.
  appStore.simpleFeedbackDismissed = false;
  // The emoji fails to go out in both tests, yet the form has to appear all the same.
  sendEmoji.mockResolvedValue({ success: false });
});
// The language is shared too: left in Swedish, it would hide the Finnish labels from a test that
// runs later.
afterEach(() => act(async () => void (await translation.changeLanguage('fi'))));

const press = async (name: string) => {
  fireEvent.press(screen.getByLabelText(name));
  // Faked time stands still by itself. Moving it a little inside act lets pending promises settle
  // and the component redraw before the next check.
  await act(async () => jest.advanceTimersByTimeAsync(10));
};

test('sends the emoji at once, and the answer until it has gone through', async () => {
  render(<SimpleFeedback />);
  await press('Tyytyväinen');
  expect(sendEmoji).toHaveBeenCalledWith('slightly_smiling_face', 0);

  await press('Lähetä palaute');
  expect(screen.getByText('Pakollinen tieto')).toBeTruthy();
  expect(send).not.toHaveBeenCalled();

  // The first sending fails and the second succeeds. The text is typed only once, so the last call
  // also proves that it survived the failure.
  send.mockResolvedValueOnce({ success: false }).mockResolvedValueOnce({ success: true });
  fireEvent.changeText(screen.getByPlaceholderText('Mistä pidit erityisesti?'), 'Selkeä');
  await press('Lähetä palaute');
  expect(screen.getByText('Jokin meni vikaan')).toBeTruthy();
  await press('Lähetä palaute');
  expect(send).toHaveBeenLastCalledWith('Mistä pidit erityisesti?', 'Selkeä', 0, 'slightly_smiling_face');

  expect(screen.getByText('Kiitos palautteesta!')).toBeTruthy();
  expect(appStore.simpleFeedbackDismissed).toBe(false);
  // The fade lasts 3000 ms, so the 10 ms of a press leave the flag down and 3100 ms more carry the
  // clock past the end.
  await act(async () => jest.advanceTimersByTimeAsync(3100));
  expect(appStore.simpleFeedbackDismissed).toBe(true);
});

test('asks what to improve, in the language of the app, and can be closed for good', async () => {
  await translation.changeLanguage('sv');
  render(<SimpleFeedback />);
  await press('Neutral');
  expect(screen.getByPlaceholderText(translation.t('feedback.how-to-improve'))).toBeTruthy();
  await press(translation.t('button.close'));
  expect(appStore.simpleFeedbackDismissed).toBe(true);
});
