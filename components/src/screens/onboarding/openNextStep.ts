import { NavigationService } from '@core/navigation/navigationService';
import { nextOnboardingRoute } from '@core/questionnaire/questionRouting';

/** Moves on along the way that follows the questions. */
export function openNextStep(route: string) {
  const next = nextOnboardingRoute(route);
  if (next) NavigationService.navigate(next);
}
