/*
 * Tests the modals and the contract box of the home screen against the real shared stores. Each
 * test sets the store fields it needs, renders, presses and then looks at the texts on the screen.
 * Time is faked, so modals close only when the clock is moved on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import type { AppStoreServices } from '@core/backend/appStoreServices';
import type { Customer } from '@core/backend/customer/customer';
import { Colors } from '@core/constants/Colors';
import { setLanguage } from '@core/language/language';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { AuthorizationsModal } from '@components/screens/customers/AuthorizationsModal';
import { ContractUpdateBox } from './ContractUpdateBox';
import { FrontModals } from './FrontModals';

/**
 * Represents two customers and is the first of them, so Aino is the one highlighted as the current
 * choice. The cast allows leaving out the other fields.
 */
const person = {
  customerId: 1,
  accountType: 'Person',
  customerAuthorizations: [
    { id: '1', name: 'Aino' },
    { id: '2', name: 'Veikko' },
  ],
} as Customer;

// The stores outlive each test, so the language and the customer are set again before each one.
beforeEach(() => {
  jest.useFakeTimers();
  setLanguage('fi');
  appStore.setCustomer(person);
});

afterEach(() => jest.useRealTimers());

/** A button answers on the next turn; then its modal slides away. */
const finishMoving = () => [0, 1000].forEach((ms) => act(() => void jest.advanceTimersByTime(ms)));
/**
 * A query gives null for a missing text, where a getter would throw.
 */
const isShown = (text: string) => screen.queryByText(text) !== null;

test('only a choice closes the question for the default customer', () => {
  const getCustomer = jest.fn().mockResolvedValue(undefined);
  appStore.connect({ getCustomer } as unknown as AppStoreServices);
  appStore.showDefaultCustomerSelection = true;
  render(<FrontModals />);
  expect(screen.getByText('Aino')).toHaveStyle({ color: Colors.primary });
  expect(screen.getByText('Veikko')).toHaveStyle({ color: Colors.text });

  // This is what the Android back button calls. The question has to stay open.
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  finishMoving();
  expect(isShown('Veikko')).toBe(true);

  fireEvent.press(screen.getByText('Veikko'));
  finishMoving();
  expect(isShown('Veikko')).toBe(false);
  // The authorization has the id '2' as a string; the customer is fetched by the number 2.
  expect(getCustomer).toHaveBeenCalledWith(2);
});

// The counterpart of the test above: given a cancel handler, the same request to close is passed
// on.
test('the list of customers can be cancelled elsewhere', () => {
  const onCancel = jest.fn();
  render(<AuthorizationsModal isVisible onCancel={onCancel} onSelectCustomer={jest.fn()} />);
  act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect(onCancel).toHaveBeenCalled();
});

test('a notice speaks the language of the app and stays away once read', () => {
  appStore.warningNotificationData = {
    ongoing: true,
    header: 'Huomio',
    paragraph: 'Huoltokatko',
    headerSe: 'Obs',
    paragraphSe: 'Underhåll',
  };
  render(<FrontModals />);
  expect([isShown('Huomio'), isShown('Huoltokatko')]).toEqual([true, true]);
  // The notice is open while the language changes, so its texts must follow without a new render
  // call.
  act(() => setLanguage('sv'));
  expect([isShown('Obs'), isShown('Underhåll')]).toEqual([true, true]);

  // Finding by role fails unless exactly one button is on the screen.
  fireEvent.press(screen.getByRole('button'));
  finishMoving();
  expect(isShown('Obs')).toBe(false);
});

describe('the yearly update of the contract data', () => {
  const text = 'Tuntemistietosi on päivitettävä. Siihen menee vain muutama minuutti.';

  // The changes are laid over the person above: customer 2 is offered the update only when
  // represented, and a company is not, even with the customer id unchanged.
  test.each([
    ['the person themselves', {}, true],
    ['a customer they represent', { customerId: 2, isRepresentative: true }, true],
    ['a customer they may only view', { customerId: 2, isRepresentative: false }, false],
    ['a company', { accountType: 'Company' }, false],
  ])('for %s', (_, changes, isOffered) => {
    appStore.showContractBox = true;
    appStore.activeCustomerMaybe = { ...person, ...changes };
    render(<ContractUpdateBox onPress={jest.fn()} />);
    expect(isShown(text)).toBe(isOffered);
  });

  test('a press on its link starts it once', () => {
    appStore.showContractBox = true;
    questionStore.questionMode = 'onboarding';
    // Returns the mode at the moment of the call. A single 'contract' in the results proves both
    // that the handler ran once and that the mode had changed from 'onboarding' before it ran.
    const onPress = jest.fn(() => questionStore.questionMode);
    render(<ContractUpdateBox onPress={onPress} />);
    fireEvent.press(screen.getByText('Päivitä tiedot'), { nativeEvent: {} });
    expect(onPress.mock.results.map(({ value }) => value)).toEqual(['contract']);
  });
});
