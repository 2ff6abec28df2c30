/*
 * Renders the section with a mocked biometrics module and the real store, language and storage
 * marker. The tests check that the switch and the stored choice agree, that rows follow the phone
 * and the store, and that another customer's view keeps just the way out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Customer } from '@core/backend/customer/customer';
import { changeLanguage } from '@core/language/language';
import * as biometrics from '@core/platform/biometrics';
import { getLocalAuthentication, setLocalAuthentication } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';
import { AuthenticationSection } from './AuthenticationSection';

jest.mock('@core/platform/biometrics');

const phone = jest.mocked(biometrics);

async function show(isPossible: boolean, isFace = false) {
  phone.localAuthenticationPossible.mockResolvedValue(isPossible);
  phone.hasFaceId.mockResolvedValue(isFace);
  render(<AuthenticationSection />);
  // Lets the mocked promises settle and their state updates run, so the tests look at the finished
  // section.
  await act(async () => undefined);
}

beforeEach(() => appStore.setCustomer({ customerId: 1 } as Customer));

test('the switch shows and decides whether sign-in offers the fingerprint', async () => {
  await setLocalAuthentication();
  await show(true);
  expect(screen.getByRole('switch').props.value).toBe(true);
  // The marker is already set, so `true` checks that the choice stays on, and `false` that it can
  // be turned off.
  for (const isOn of [true, false]) {
    await act(async () => fireEvent(screen.getByRole('switch'), 'valueChange', isOn));
    expect(screen.getByRole('switch').props.value).toBe(isOn);
    expect(await getLocalAuthentication()).toBe(isOn);
  }
});

test('offers only what the phone can do, and follows two factors and the language', async () => {
  await show(false);
  expect(screen.queryByRole('switch')).toBeNull();
  screen.unmount();

  await show(true, true);
  expect(screen.getByText('Käytä kasvotunnistusta')).toBeOnTheScreen();
  expect(screen.getByText('Ota kaksoisvarmenne käyttöön')).toBeOnTheScreen();
  // Changed inside `act` while the section is mounted, so the new row title has to come from
  // observing the store.
  act(() => Object.assign(appStore, { twoFactorEnabled: true }));
  expect(screen.queryByText('Ota kaksoisvarmenne käyttöön')).toBeNull();
  act(() => changeLanguage());
  expect(screen.getByText('Suomi')).toBeOnTheScreen();
  // Switches the language back, since it outlives this test and the next one looks for Finnish
  // text.
  act(() => changeLanguage());
});

test('a person who looks at another customer can only sign out', async () => {
  // Differs from customer 1, set before each test, so the base customer is no longer the active
  // one.
  appStore.activeCustomerMaybe = { customerId: 2 } as Customer;
  await show(true);
  expect(screen.queryByText('Sovelluksen asetukset')).toBeNull();
  expect(screen.getByText('Kirjaudu ulos')).toBeOnTheScreen();
});
