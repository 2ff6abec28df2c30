/*
 * Runs OperationConfirmation inside a customer step and checks where the flow ends when the code
 * check and the work after it are slow. Both waits share one queue of resolvers, so a test decides
 * when each ends and can go back or switch customer in between. Every test starts with a full code
 * already typed, that is, with the check under way.
 */
import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { customerStep } from '@components/screens/app/customerStep';
import { openRoutes, renderStep } from '@components/screens/app/renderStep';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { authentication } from '@core/backend/authentication/authenticationService';
import type { Customer } from '@core/backend/customer/customer';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { OperationConfirmation } from './OperationConfirmation';

const success = { success: true };
const takeUp = jest.fn();
/**
 * Resolvers of the waits still open, oldest first: the code check, then onConfirmed.
 */
let ends: ((result?: unknown) => void)[];
const waitForEnd = () => new Promise<never>((resolve) => ends.push(resolve as () => void));
/**
 * Ends the oldest wait. It throws if none is open, so a wait that was never reached fails the
 * test.
 */
const endWait = () => act(async () => ends.shift()!(success));

const ConfirmScreen = customerStep(() => (
  <OperationConfirmation
    title=""
    describe={() => 'Lähetimme koodin.'}
    confirmationId="id"
    onConfirmed={waitForEnd}
    takeUp={takeUp}
    nextRoute="PortfolioPaymentInformation"
  />
));
/**
 * A component of its own, because the navigation comes from a hook that has to run inside the
 * navigator.
 */
const Confirm = () => (
  <ConfirmScreen navigation={useScreenNavigation<StackScreenProps['navigation']>()} route={{}} />
);

const showAnother = () => act(() => appStore.setCustomer({ customerId: 2 } as Customer));
const goBack = () => act(NavigationService.goBack);

beforeEach(async () => {
  ends = [];
  takeUp.mockReset();
  appStore.setCustomer({ customerId: 1 } as Customer);
  jest.spyOn(authentication, 'sendVerificationSms').mockResolvedValue(success);
  jest.spyOn(authentication, 'checkVerificationCode').mockImplementation(waitForEnd);
  renderStep(<Confirm />, 'PortfolioPaymentInformation');
  fireEvent.changeText(await screen.findByLabelText('Lähetimme koodin.'), '1234');
});

// The first endWait answers the check, the second ends onConfirmed. Going back is tried during
// both waits and has to leave the step open.
test('a confirmed operation leads on, and nothing leads back from the last digit on', async () => {
  goBack();
  await endWait();
  goBack();
  expect(openRoutes()).toEqual(['First', 'Step']);
  await endWait();
  expect(takeUp).toHaveBeenCalledTimes(1);
  expect(openRoutes()).toEqual(['First', 'PortfolioPaymentInformation']);
});

// In the second case the code is accepted for customer 1, and customer 2 comes into view while
// onConfirmed still runs, so takeUp must be held back even after that.
test.each([
  ['while the code is checked', [showAnother, endWait]],
  ['while the orders load', [endWait, showAnother, endWait]],
])('hands nothing on to another customer who comes into view %s', async (_, steps) => {
  for (const step of steps) await step();
  expect(takeUp).not.toHaveBeenCalled();
  expect(openRoutes()).toEqual(['First']);
});
