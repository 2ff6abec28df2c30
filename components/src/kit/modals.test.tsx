/*
 * Follows dialogs and explanations through opening, answering and closing. Fake timers hold the
 * animations still until `settle` runs them out, so a test can look at a modal while it is still
 * leaving. `hidden` is registered anew before each test and counts how often a modal reports that
 * it has gone. The last test measures the layout instead.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { svKey, translation } from '@core/language/translation';
import { onModalHidden } from './hiddenModal';
import { InfoButton } from './infoButton';
import { YesNoModal, type YesNoModalProps } from './modals';
import { layOutOnPhone } from './phoneLayout';

/**
 * Shared by the tests, so its calls are cleared before each one.
 */
const hidden = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  hidden.mockClear();
  onModalHidden(hidden);
});
afterEach(() => jest.useRealTimers());

/**
 * `act` lets the state changes that the timers set off reach the tree before the next check.
 */
const settle = () => act(() => jest.runAllTimers());

test('a modal tells once that it has hidden, and never that it was not shown', () => {
  const { rerender } = render(<YesNoModal isVisible={false} title="Jatketaanko?" />);
  settle();
  // A modal that starts out hidden has nothing to report, even after the timers have run.
  expect(hidden).not.toHaveBeenCalled();

  rerender(<YesNoModal isVisible title="Jatketaanko?" />);
  settle();
  expect(screen.getByText('Jatketaanko?')).toBeOnTheScreen();

  rerender(<YesNoModal isVisible={false} title="Jatketaanko?" />);
  // Checked before `settle`: the report has to wait until the modal has left, not come with the
  // change of the prop.
  expect(hidden).not.toHaveBeenCalled();
  settle();
  expect(screen.queryByText('Jatketaanko?')).toBeNull();
  expect(hidden).toHaveBeenCalledTimes(1);
});

test('a modal that is shown again while it leaves stays', () => {
  const { rerender } = render(<YesNoModal isVisible title="Jatketaanko?" />);
  settle();
  rerender(<YesNoModal isVisible={false} title="Jatketaanko?" />);
  // No timers run between the two changes, so the modal is called back in the middle of leaving.
  // The leaving that had begun must neither remove it nor report it.
  rerender(<YesNoModal isVisible title="Jatketaanko?" />);
  settle();
  expect(screen.getByText('Jatketaanko?')).toBeOnTheScreen();
  expect(hidden).not.toHaveBeenCalled();
});

const press = () => undefined;

// The answers are listed in the order of the tree, so the refusal has to come first. In the last
// case an empty `yesText` stays empty, since a default replaces only `undefined`, and the button
// stands there even without `onYes`.
test.each<[string, YesNoModalProps, string[]]>([
  ['alone', { onYes: press }, ['Kyllä']],
  ['with a refusal before it', { onYes: press, onNo: press }, ['Ei', 'Kyllä']],
  ['in words of its own', { onNo: press, yesText: '', noText: 'Avbryt' }, ['Avbryt', '']],
])('the answer stands %s, whatever the language', async (_, props, answers) => {
  // The default answers are fixed texts and stay "Ei" and "Kyllä" in Swedish too.
  await translation.changeLanguage(svKey);
  render(<YesNoModal isVisible {...props} />);
  expect(screen.getAllByRole('button').map((button) => button.props.accessibilityLabel)).toEqual(answers);
});

test('an explanation opens by its icon and closes by what lies around it', () => {
  render(<InfoButton title="Riski: matala" text="Valmis teksti" />);
  fireEvent.press(screen.getByRole('button', { name: 'Riski: matala' }));
  settle();
  expect(screen.getByText('Valmis teksti')).toBeOnTheScreen();

  // What lies around the card is a button with the label for going back. Looking the label up
  // keeps the test working in whatever language the tests above have left.
  fireEvent.press(screen.getByRole('button', { name: translation.t('button.back') }));
  settle();
  expect(screen.queryByText('Valmis teksti')).toBeNull();
});

test('an explanation takes the whole width of its card on phones', async () => {
  const text = 'Pitkä selitys. '.repeat(20);
  render(<InfoButton title="Osoite" styledParagraphs={[{ frontDecorator: '•', text }]} />);
  fireEvent.press(screen.getByRole('button', { name: 'Osoite' }));
  const boxes = await layOutOnPhone(screen.UNSAFE_root.findByType('Modal' as never), 360);
  const { left, width } = boxes.get(screen.getByText(text))!;
  // The right edge of the text has to lie at 312 of 360. The text is long enough to wrap, so a
  // narrower column would show here.
  expect(left + width).toBe(360 - 24 - 24);
});
