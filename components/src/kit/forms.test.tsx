/*
 * Runs a small form through its rendered inputs and checks the errors it shows, the values it
 * submits and the way its focus moves. Each test gets a newly rendered `TestForm`, fake timers and
 * an `onSubmit` without earlier calls. Inputs are found by their labels, while errors are found by
 * their Finnish or Swedish texts, so the language has to be the expected one when a test begins.
 */
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { TFunction } from 'i18next';
import { FormProvider } from 'react-hook-form';
import { TextInput } from 'react-native';
import { array, number, object, ref, string } from 'yup';
import { translation } from '@core/language/translation';
import { UiButton } from './buttons';
import { UiFormAutoFocus } from './focusChain';
import { UiTextInputFormAutoFocus } from './forms';
import { UiListItemSwitch } from './listSwitches';
import { useSchemaForm } from './useSchemaForm';

/**
 * Takes `t`, so that the messages can be made again in another language. Only `day` is required:
 * filling it in is enough to submit.
 */
const schema = (t: TFunction) =>
  object({
    receivers: array(object({ email: string().email(t('validation.email-incorrect')) })),
    day: number().typeError('1-31').max(31, '1-31').required(t('validation.mandatory')),
    password: string().min(10, t('validation.password-short')),
    repeated: string().oneOf([ref('password')], 'differs'),
  });

/**
 * `day` is a text here although the schema checks it as a number; `isOther` is unknown to the
 * schema.
 */
const defaultValues = { receivers: [{ email: '' }], day: '', password: '', repeated: '', isOther: false };

/**
 * User events wait between their steps, and with fake timers such a wait ends only when the clock
 * is moved on.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const onSubmit = jest.fn();
/**
 * Kept between tests; only the last one moves the switch, so it finds a single entry.
 */
const changes: string[] = [];

function TestForm() {
  const form = useSchemaForm({ schema, defaultValues });
  return (
    <FormProvider {...form}>
      <UiFormAutoFocus>
        <UiTextInputFormAutoFocus name="receivers.0.email" type="email" label="Email" />
        <UiListItemSwitch
          name="isOther"
          title="Other"
          onChangeText={(value) => changes.push(`${value}, was ${form.getValues('isOther')}`)}
        />
        {form.watch('isOther') && <UiTextInputFormAutoFocus name="other" label="Which" />}
        <UiTextInputFormAutoFocus name="day" type="digits" label="Day" />
        <UiTextInputFormAutoFocus name="password" type="password" label="Password" />
        <UiTextInputFormAutoFocus name="repeated" type="password" label="Repeated" />
      </UiFormAutoFocus>
      <UiButton title="Send" onPress={form.handleSubmit((values) => onSubmit(values))} />
    </FormProvider>
  );
}

const type = (label: string, text: string) => user.type(screen.getByLabelText(label), text);

beforeEach(() => {
  jest.useFakeTimers();
  onSubmit.mockClear();
  render(<TestForm />);
});

// The tests share one language, so Swedish left behind would make the next one miss its Finnish
// texts.
afterEach(() => act(() => translation.changeLanguage('fi')));

test('an error shows once its field is left, and submitting touches every field', async () => {
  // `type` also leaves the field when it is done, and that is what touches it.
  await type('Password', 'short');
  // Just one: the empty `day` is not reported yet.
  expect(screen.getAllByRole('alert')).toHaveLength(1);
  screen.getByText('Salasanan oltava vähintään 10 merkkiä');

  await user.press(screen.getByText('Send'));
  await screen.findByText('Pakollinen');
  expect(onSubmit).not.toHaveBeenCalled();
});

// The address loses both its blanks. The number loses its two direction marks, and its no-break
// spaces become plain ones, so the groups of digits remain.
test.each([
  ['Email', 'aino @kovra.example ', 'aino@kovra.example'],
  ['Day', '\u202d+358\u00a040\u00a01234567\u202c', '+358 40 1234567'],
])('what keyboards and copying add unseen is left out (%s)', async (label, entered, taken) => {
  // Enters the whole text at once, as pasting does.
  await act(async () => fireEvent.changeText(screen.getByLabelText(label), entered));
  expect(screen.getByLabelText(label).props.value).toBe(taken);
});

test('a second press does not submit again while the first one runs', async () => {
  let finish = () => {};
  // Keeps the first submission running until `finish` is called; later calls return at once.
  onSubmit.mockImplementationOnce(() => new Promise<void>((resolve) => (finish = resolve)));
  await type('Day', '3');
  // Nothing is awaited between these two presses, so the second comes before `onSubmit` has run.
  fireEvent.press(screen.getByText('Send'));
  fireEvent.press(screen.getByText('Send'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  await user.press(screen.getByText('Send'));
  expect(onSubmit).toHaveBeenCalledTimes(1);

  await act(async () => finish());
  await user.press(screen.getByText('Send'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalledTimes(2));
});

test('the errors follow the language', async () => {
  await type('Email', 'anna');
  screen.getByText('Virheellinen sähköposti');
  // Nothing is entered after this: the error on screen has to change by itself.
  await act(() => translation.changeLanguage('sv'));
  screen.getByText('Felaktig e-postadress');
});

test('a changed field corrects the error of another', async () => {
  await type('Repeated', 'ten letters');
  screen.getByText('differs');
  // Only the password changes, yet `repeated` is checked against it again.
  await type('Password', 'ten letters');
  expect(screen.queryByText('differs')).toBeNull();
});

test('the values arrive as they were entered', async () => {
  await type('Email', 'anna@kovra.example');
  await type('Day', '07');
  await user.press(screen.getByText('Send'));
  await waitFor(() => expect(onSubmit).toHaveBeenCalled());
  expect(onSubmit).toHaveBeenCalledWith({
    ...defaultValues,
    receivers: [{ email: 'anna@kovra.example' }],
    day: '07',
  });
});

test('the submit key leads to the next input, also to one that has appeared since', async () => {
  // `jest.mocked` only changes the type; `focus` must already be a mock.
  const focus = jest.mocked(TextInput.prototype.focus);
  const nextAfter = async (label: string) => {
    await user.type(screen.getByLabelText(label), '1', { submitEditing: true });
    // The label of the input that was focused last.
    return focus.mock.contexts.at(-1)?.props['aria-label'];
  };
  expect(await nextAfter('Email')).toBe('Day');
  await act(() => fireEvent(screen.getByRole('switch'), 'valueChange', true));
  // The callback hears the new value before the form holds it.
  expect(changes).toEqual(['true, was false']);
  // "Which" mounts after the others have joined the chain, so the chain starts anew to put it in
  // its place on screen.
  expect(await nextAfter('Email')).toBe('Which');
  expect(await nextAfter('Which')).toBe('Day');
});
