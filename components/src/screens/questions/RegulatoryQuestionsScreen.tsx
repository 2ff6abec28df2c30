/*
 * Shows the regulatory form in the common frame, without side padding, and hands it the function
 * it navigates with.
 */
import { NavigationService } from '@core/navigation/navigationService';
import { OnboardingContainer } from './OnboardingContainer';
import { RequlatoryQuestionsForm } from './RequlatoryQuestionsForm';

export const RegulatoryQuestionsScreen = () => (
  <OnboardingContainer noHorizontalPadding>
    <RequlatoryQuestionsForm navigate={NavigationService.navigate} />
  </OnboardingContainer>
);
