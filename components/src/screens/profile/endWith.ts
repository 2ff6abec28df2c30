import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { PlainRoute } from '@core/navigation/routeParams';

/** Shows how a change has ended. Nothing leads back to its spent code: the phone's back button is dead there. */
export function endWith(doneRoute: PlainRoute) {
  NavigationService.navigate(ROUTE_PROFILE);
  NavigationService.navigate(doneRoute);
}
