/*
 * Checks that a picture which cannot be fetched ends in an apology on the screen. The permission
 * mock says yes so that the code gets as far as pickPicture, and the alert is awaited because the
 * rejection arrives only after the press has returned.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { translation } from '@core/language/translation';
import { showAlert } from '@core/platform/alert';
import { mayPickPictures, pickPicture } from '@core/platform/imageLibrary';
import { userStore } from '@core/stores/userStore';
import { PickImageButton } from './PickImageButton';

jest.mock('@core/platform/alert');
jest.mock('@core/platform/imageLibrary');

test('says so when the phone cannot hand over the picture', async () => {
  userStore.setLoggedIn(true);
  jest.mocked(mayPickPictures).mockResolvedValue(true);
  jest.mocked(pickPicture).mockRejectedValue(new Error('The picture lies in the cloud.'));
  render(<PickImageButton />);
  fireEvent.press(screen.getByRole('button', { name: translation.t('idUpdate.upload') }));
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith(
      translation.t('validation.error-apologize-part1'),
      translation.t('validation.error-apologize-part2'),
    ),
  );
});
