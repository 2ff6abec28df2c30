/*
 * Runs the form as a step in a small stack, with validateIban mocked and the clock faked. The
 * tests set the bank's answer, submit a number and look at what questionStore holds, what the form
 * shows or hands to onDone, and which routes are open. The fake clock separates the answer to the
 * check from the move 400 ms later.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { toCustomer } from '@core/backend/customer/customer';
import { cannedCustomers } from '@core/backend/authentication/cannedCustomers';
import { validateIban } from '@core/backend/customer/customerService';
import { navigationRef } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { AccountNumberForm } from './AccountNumberForm';
import { openRoutes, renderStep } from './renderStep';

jest.mock('@core/backend/customer/customerService');

const customer = toCustomer({ ...cannedCustomers[125849], iban: null });
const NEXT = 'OnboardingRequlatoryQuestions';
const show = (props = {}) => renderStep(<AccountNumberForm {...props} />, NEXT);
/**
 * With 0 ms this lets settled promises run on, so the mocked check is done but the form's 400 ms
 * wait is not.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  appStore.activeCustomerMaybe = customer;
  questionStore.customerMaybe = customer;
  questionStore.questionMode = 'contract';
});
afterEach(() => jest.useRealTimers());

async function submit(text: string) {
  fireEvent.changeText(screen.getByDisplayValue(''), text);
  fireEvent.press(screen.getByRole('button'));
  await pass();
}

test('a number that the bank has no form of its own for is kept as it was typed', async () => {
  jest.mocked(validateIban).mockResolvedValue({ success: true, response: undefined });
  show();
  await submit('FI2112345600000785');
  // The bank's answer is undefined, so the typed number is kept and grouped by fours: 18
  // characters and 4 spaces make 22, exactly the input's maxLength.
  expect(questionStore.customer.bankAccountNumber).toBe('FI21 1234 5600 0007 85');
  expect(openRoutes()).toEqual(['First', 'Step']);
  await pass(400);
  expect(openRoutes()).toEqual(['First', 'Step', NEXT]);
});

test('a refused number says so until it is edited', async () => {
  jest.mocked(validateIban).mockResolvedValue({ success: false, response: 'FI1' });
  show();
  await submit('FI1');
  expect(screen.getByRole('alert')).toHaveTextContent('Tarkista tilinumero');
  fireEvent.changeText(screen.getByDisplayValue('FI1'), 'FI12');
  expect(screen.queryByRole('alert')).toBeNull();
  expect(questionStore.customer.bankAccountNumber).toBe('');
});

test('whoever leaves during the check is not carried back', async () => {
  jest.mocked(validateIban).mockResolvedValue({ success: true, response: 'FI21 1234' });
  show();
  await submit('FI211234');
  // The check has been answered by now and the form is in its 400 ms wait, so it is the move to
  // the next step that must not happen.
  act(() => navigationRef.goBack());
  await pass(400);
  expect(openRoutes()).toEqual(['First']);
});

test('outside the questionnaire the number goes to the caller alone', async () => {
  jest.mocked(validateIban).mockResolvedValue({ success: true, response: 'FI21 1234' });
  const onDone = jest.fn();
  show({ onDone, defaultValue: '' });
  await submit('fi211234');
  // onDone gets the grouped text as it was typed, small letters included, and not the bank's form
  // of it. The form then returns before it would write to the store.
  expect(onDone).toHaveBeenCalledWith('fi21 1234');
  expect(questionStore.customer.bankAccountNumber).toBe('');
  expect(openRoutes()).toEqual(['First', 'Step']);
});
