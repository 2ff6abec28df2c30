/*
 * Puts the validity form into the onboarding container and lets it move on through
 * NavigationService.
 */
import { OnboardingContainer } from '@components/screens/questions/OnboardingContainer';
import { NavigationService } from '@core/navigation/navigationService';
import { IdentityValidityForm } from './IdentityValidityForm';

export const IdentityValidityScreen = () => (
  <OnboardingContainer noHorizontalPadding>
    <IdentityValidityForm navigate={NavigationService.navigate} />
  </OnboardingContainer>
);
