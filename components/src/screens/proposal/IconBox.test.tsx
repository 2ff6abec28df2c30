/*
 * Switches the language under a mounted `IconBox` and expects the new caption in place of the old.
 * The props stay the same, so the redraw must come from inside the memoised component.
 */
import { act, render, screen } from '@testing-library/react-native';
import { translation } from '@core/language/translation';
import { IconBox } from './IconBox';

test('the caption follows the language', async () => {
  render(<IconBox text="questions.proposal.total-costs" index={0} />);
  screen.getByText('Tuotteiden kustannukset yhteensä');
  await act(() => translation.changeLanguage('sv'));
  screen.getByText(translation.t('questions.proposal.total-costs'));
  expect(screen.queryByText('Tuotteiden kustannukset yhteensä')).toBeNull();
});
