import { ROUTE_PROFILE } from '@core/constants/ProfileRoutes';
import { profileRoutes } from './profileRoutes';
import { RouteStack } from './RouteStack';

/** Every other screen of the tab is a step of a flow. */
export const getProfileTabBarVisibility = (route = '') => route === '' || route === ROUTE_PROFILE;

export const ProfileNavigator = () => <RouteStack routes={profileRoutes} />;
