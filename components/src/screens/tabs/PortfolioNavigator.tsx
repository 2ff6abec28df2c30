/*
 * Feeds the portfolio route table to the shared stack and passes on the tab's bar rule.
 */
import { portfolioRoutes } from './portfolioRoutes';
import { RouteStack } from './RouteStack';

export { getPortfolioTabBarVisibility } from './portfolioTabBar';

export const PortfolioNavigator = () => <RouteStack routes={portfolioRoutes} />;
