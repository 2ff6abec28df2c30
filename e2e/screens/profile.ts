/*
 * Registers the profile route as a screen that needs no parameters.
 */
import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import type { Screens } from './screen';

export const profileScreens: Screens = {
  [ROUTE_PROFILE]: {},
};
