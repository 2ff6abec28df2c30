/*
 * Types into an AmountInput inside a real form, to show that its limit counts digits and not
 * characters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import '@core/language/translation';
import { AmountInput } from './AmountInput';

function Form({ amount }: { amount: string }) {
  return (
    <FormProvider {...useForm({ defaultValues: { amount } })}>
      <AmountInput name="amount" label="Tulot" returnKeyType="done" />
    </FormProvider>
  );
}

// The label would go on rising after the test.
beforeEach(() => jest.useFakeTimers());

// With the limit of six, "9123456" is refused and the old text stays, while "100 000 €" passes
// with its six digits. A field that starts with seven digits can still be shortened.
test.each([
  ['123456', '9123456', '123456'],
  ['123456', '100 000 €', '100 000 €'],
  ['', '2 500,00 €', '2 500,00 €'],
  ['1234567', '123456', '123456'],
])('a field with %s in which "%s" is entered shows "%s"', (amount, entered, shown) => {
  render(<Form amount={amount} />);
  fireEvent.changeText(screen.getByLabelText('Tulot'), entered);
  expect(screen.getByLabelText('Tulot')).toHaveDisplayValue(shown);
});
