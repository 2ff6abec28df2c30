import { questionRoutes } from './questionRoutes';
import { RouteStack } from './RouteStack';

export const QuestionNavigator = () => <RouteStack routes={questionRoutes} />;
