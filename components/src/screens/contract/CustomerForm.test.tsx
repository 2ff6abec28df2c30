/*
 * Checks the customer form through what a user sees and what ends up in the stores. The real
 * stores are used and only the services behind them are mocked, so each test arranges the stores,
 * renders the form, and then reads the store or the navigate mock. The stores outlive a test,
 * which is why the setup puts the shared values back each time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { cannedCustomers } from '@core/backend/authentication/cannedCustomers';
import { toCustomer } from '@core/backend/customer/customer';
import { loadBasicInfo, loadForcedKnowledge } from '@core/backend/contract/contractService';
import { toCustomerContractUpdate } from '@core/backend/customer/editableCustomer';
import { cannedBasicInfo } from '@core/backend/customer/cannedBasicInfo';
import { getTupasCustomer } from '@core/backend/customer/customerService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { CustomerForm } from './CustomerForm';

jest.mock('@core/backend/contract/contractService');
jest.mock('@core/backend/customer/customerService');

const loaded = toCustomerContractUpdate(cannedBasicInfo);
const navigate = jest.fn();
/**
 * With fake timers a bare wait would never end. This moves the clock by 1 ms and lets pending
 * promises settle, with the resulting renders inside act.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(1));
/** Before the button that explains it. */
const phone = () => screen.getAllByLabelText('Puhelinnumero', { includeHiddenElements: true })[0];

const show = (isOnboarding = false) =>
  render(<CustomerForm navigate={navigate} isOnboarding={isOnboarding} />);

/**
 * Validation is asynchronous, so its outcome can be checked only after the pass.
 */
async function submit() {
  fireEvent.press(screen.getByText('Seuraava'));
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
  // One mock serves all tests, and calls left from an earlier one could satisfy a later
  // expectation.
  navigate.mockClear();
  appStore.activeCustomerMaybe = toCustomer(cannedCustomers[125849]);
  // By default the data count as loaded, so the form appears at once.
  Object.assign(questionStore, { questionMode: 'contract', basicInfoLoaded: true });
  Object.assign(questionStore, { customerMaybe: loaded, loadedCustomer: loaded });
});
afterEach(() => jest.useRealTimers());

test('a locked number follows its change at the bank, and the account typed later stays', async () => {
  show();
  expect(phone().props.editable).toBe(false);
  // Both changes reach the store after the form took its starting values, as if made on other
  // screens.
  act(() => {
    questionStore.customer.phone = '+358 11';
    questionStore.customer.bankAccountNumber = 'FI99';
  });
  expect(phone().props.value).toBe('+358 11');
  await submit();
  expect(questionStore.customer).toEqual({ ...loaded, phone: '+358 11', bankAccountNumber: 'FI99' });
  expect(navigate).toHaveBeenCalledWith('OnboardingRequlatoryQuestions');
});

test('an account that the former answers lack is sent as the bank knows it', async () => {
  // An empty account in the answers makes the form fall back on the customer's own, which comes
  // out grouped in fours.
  questionStore.customerMaybe = { ...loaded, bankAccountNumber: '' };
  appStore.activeCustomer.bankAccountNumber = 'FI0000000000000002';
  show();
  await submit();
  expect(questionStore.customer.bankAccountNumber).toBe('FI00 0000 0000 0000 02');
});

test('a slip in what was missing can be mended after the form was sent', () => {
  // Only the loaded data lack these values. The current answers still have them, as after a first
  // submission.
  questionStore.loadedCustomer = { ...loaded, phone: '', countryOfBirth: '' };
  show();
  expect(phone().props.editable).not.toBe(false);
  expect(screen.getByLabelText('Syntymämaa: Suomi')).toBeEnabled();
});

test('a hidden postal address needs no entries, a shown one does', async () => {
  // Without a known account the account step is not skipped, hence the route expected at the end.
  appStore.activeCustomer.bankAccountNumber = '';
  show();
  fireEvent(screen.getByRole('switch', { name: /Postiosoite muu/ }), 'valueChange', true);
  await submit();
  expect(screen.getAllByText('Pakollinen tieto')).toHaveLength(3);
  // The entries are still empty, yet hiding them is enough for the form to pass.
  fireEvent(screen.getByRole('switch', { name: /Postiosoite muu/ }), 'valueChange', false);
  await submit();
  expect(navigate).toHaveBeenCalledWith('ContractAccountNumber');
});

test('without the start screen the form loads the data itself, and signs nothing else that waits', async () => {
  appStore.smsConfirmationId = 'a change of the user name';
  appStore.activeCustomer.isDiscretionary = false;
  questionStore.basicInfoLoaded = false;
  // The first request fails and the later ones succeed, which takes the test through the retry
  // button.
  jest.mocked(loadBasicInfo).mockResolvedValueOnce({ success: false }).mockResolvedValue({ success: true });
  jest.mocked(loadForcedKnowledge).mockResolvedValue({ success: true });
  show();
  expect(appStore.smsConfirmationId).toBeUndefined();
  await pass();
  expect(screen.queryByText('Asiakastiedot')).toBeNull();
  fireEvent.press(screen.getByText('Yritä uudelleen'));
  await pass();
  expect(screen.getByText('Asiakastiedot')).toBeOnTheScreen();
});

test('a new customer may change everything, once the bank has told who they are', async () => {
  questionStore.customerMaybe = undefined;
  // The customer arrives one turn late, so the form is first rendered with nobody in the store.
  jest.mocked(getTupasCustomer).mockImplementation(async () => {
    await null;
    questionStore.customerMaybe = loaded;
    return loaded;
  });
  show(true);
  expect(screen.queryByText('Asiakastiedot')).toBeNull();
  await pass();
  expect(phone().props.editable).not.toBe(false);
  expect(screen.getByLabelText('Kampanjakoodi')).toBeOnTheScreen();
});
