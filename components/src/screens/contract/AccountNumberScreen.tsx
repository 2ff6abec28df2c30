/*
 * Lays the account number form out in the onboarding container without the container's horizontal
 * padding.
 */
import { AccountNumberForm } from '@components/screens/app/AccountNumberForm';
import { OnboardingContainer } from '@components/screens/questions/OnboardingContainer';

export const AccountNumberScreen = () => (
  <OnboardingContainer noHorizontalPadding>
    <AccountNumberForm />
  </OnboardingContainer>
);
