/*
 * Leads UiCamera on Android through a refusal, a final refusal and at last consent, with the
 * request for permission mocked. Each answer has to be set before the press that fetches it, so
 * the order of the lines matters.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { renderStep } from '@components/screens/app/renderStep';
import { translation } from '@core/language/translation';
import { openAppSettings } from '@core/platform/appSettings';
import { requestCameraPermission } from '@core/platform/Camera';
import { UiCamera } from './UiCamera';

jest.mock('@core/platform/appSettings');
jest.mock('@core/platform/Camera', () => ({ Camera: () => null, requestCameraPermission: jest.fn() }));

test('on Android a press asks again, and leads to the settings once the phone has stopped asking', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const refused = { granted: false, canAskAgain: true };
  const refusedForGood = { granted: false, canAskAgain: false };
  const ask = jest.mocked(requestCameraPermission).mockResolvedValue(refused);
  // Waits for the given number of requests and for the button before it presses.
  const pressAfter = async (answers: number) => {
    await waitFor(() => expect(ask).toHaveBeenCalledTimes(answers));
    fireEvent.press(await screen.findByRole('button', { name: 'Pyydä lupaa uudelleen' }));
  };

  renderStep(<UiCamera t={translation.t} onCapture={jest.fn()} />);
  // The request made on mounting has already taken the first refusal, so this answer is for the
  // second one.
  ask.mockResolvedValue(refusedForGood);
  await pressAfter(1);
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2));
  // The component judges by the answer before the latest, and that one still allowed asking.
  expect(openAppSettings).not.toHaveBeenCalled();

  await pressAfter(2);
  await waitFor(() => expect(openAppSettings).toHaveBeenCalledTimes(1));

  ask.mockResolvedValue({ granted: true, canAskAgain: true });
  await pressAfter(3);
  await screen.findByRole('button', { name: 'Ota kuva' });
  expect(openAppSettings).toHaveBeenCalledTimes(1);
});
