/*
 * Drives the discount input inside a small form, with the service mocked, and checks when a code
 * is sent and which message follows. The last test leaves the component out and calls the two
 * message functions directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import type { DiscountResult } from '@core/backend/discountCode/discount';
import { validateDiscountCode } from '@core/backend/discountCode/discountService';
import { translation } from '@core/language/translation';
import { DiscountCodeInput } from './DiscountCodeInput';
import { getDiscountErrorMessage, getDiscountSuccessMessage } from './discountMessages';

jest.mock('@core/backend/discountCode/discountService');

/**
 * Passes the watched form value back to the input as its prop, so that a typed code reaches it the
 * way a default one does.
 */
function Form({ discountCode = '' }) {
  const form = useForm({ defaultValues: { discountCode } });
  return (
    <FormProvider {...form}>
      <DiscountCodeInput discountCode={useWatch({ control: form.control, name: 'discountCode' })} />
    </FormProvider>
  );
}

/**
 * Queues a single reply, so each check needs its own call beforehand. Without a response it stands
 * for a check that has failed.
 */
const answer = (response?: DiscountResult) =>
  jest.mocked(validateDiscountCode).mockResolvedValueOnce({ success: Boolean(response), response });
const type = (code: string) => fireEvent.changeText(screen.getByLabelText('Kampanjakoodi'), code);
/**
 * The async act lets the mocked reply arrive and the view settle before the next expectation.
 */
const check = () => act(async () => fireEvent.press(screen.getByText('Käytä')));

beforeEach(() => {
  jest.useFakeTimers();
  // A reset also drops queued replies that a test has not used up, which mockClear would keep.
  jest.mocked(validateDiscountCode).mockReset();
});
afterEach(() => jest.useRealTimers());

test('a code from before is checked at once, a typed one when asked', async () => {
  answer({ isSuccess: true, customerMonths: 3 });
  render(<Form discountCode="OLD" />);
  // Nothing is pressed here; this only waits for the reply about 'OLD'.
  await act(async () => {});
  expect(screen.getByText('Alennus on voimassa 3 kuukautta')).toBeOnTheScreen();
  expect(screen.queryByText('Käytä')).toBeNull();

  type('NEW');
  // Typing alone sends nothing, so the message about the former code stays until the button is
  // pressed.
  expect(screen.getByText('Alennus on voimassa 3 kuukautta')).toBeOnTheScreen();
  answer({ isCodeInvalid: true });
  await check();
  expect(screen.getByRole('alert')).toHaveTextContent('Kampanjakoodia ei ole olemassa');
  // Exactly two calls show that 'OLD' was not sent again and that typing caused no check.
  expect(jest.mocked(validateDiscountCode).mock.calls).toEqual([['OLD'], ['NEW']]);
});

test('a check that has failed can be repeated', async () => {
  render(<Form />);
  expect(screen.queryByText('Käytä')).toBeNull();
  type('CODE');
  answer(undefined);
  await check();
  expect(screen.getByRole('alert')).toHaveTextContent(translation.t('validation.code-not-valid'));
  answer({ isSuccess: true });
  await check();
  expect(screen.getByText('Alennus on voimassa')).toBeOnTheScreen();
});

// Months go before the end date, but 0 months count as none, so the second row falls back to
// 5.3.2021. An invalid code outweighs a discount in effect, and an empty result gets the general
// message.
test.each<[DiscountResult, string]>([
  [{ isSuccess: true, customerMonths: 1, endDate: '2021-03-05' }, 'Alennus on voimassa kuukauden'],
  [{ isSuccess: true, customerMonths: 0, endDate: '2021-03-05' }, 'Alennus on voimassa 5.3.2021 saakka'],
  [{ isCodeInvalid: true, isDiscountInEffect: true }, 'Kampanjakoodia ei ole olemassa'],
  [{}, translation.t('validation.something-went-wrong')],
])('%j reads "%s"', (result, text) => {
  const read = result.isSuccess ? getDiscountSuccessMessage : getDiscountErrorMessage;
  expect(read(result, translation.t)).toBe(text);
});
