/*
 * Wraps the customer form in the questionnaire's container and hands it the app's navigate
 * function, together with a flag that is false unless the onboarding variant sets it.
 */
import { OnboardingContainer } from '@components/screens/questions/OnboardingContainer';
import { NavigationService } from '@core/navigation/navigationService';
import { CustomerForm } from './CustomerForm';

export const CustomerFormScreen = ({ isOnboarding = false }: { isOnboarding?: boolean }) => (
  <OnboardingContainer noHorizontalPadding>
    <CustomerForm navigate={NavigationService.navigate} isOnboarding={isOnboarding} />
  </OnboardingContainer>
);

/** For somebody who is about to become a customer. */
export const OnboardingCustomerFormScreen = () => <CustomerFormScreen isOnboarding />;
