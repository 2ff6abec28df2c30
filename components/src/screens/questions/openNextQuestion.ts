import { NavigationService } from '@core/navigation/navigationService';
import { nextQuestionOrContractRoute, type RoutingFlags } from '@core/questionnaire/questionRouting';

/** Moves on from the screen of a question, unless its answer calls for a notice there. */
export function openNextQuestion(route: string, flags?: RoutingFlags) {
  const next = nextQuestionOrContractRoute(route, flags);
  if (next) NavigationService.navigate(next);
}
