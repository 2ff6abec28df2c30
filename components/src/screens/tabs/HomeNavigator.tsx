/*
 * Stacks the screens of the home tab and decides on which of them the tab bar gives way. The stack
 * shares its default header options and layout with the other tabs, while single screens override
 * the header where they must. The visibility rule is not used here: the tab navigator calls it
 * with the current route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { screenLayout } from '@components/screens/app/screenLayout';
import { CalculatorScreen } from '@components/screens/calculator/CalculatorScreen';
import { FeedDetailScreen } from '@components/screens/feed/FeedDetailScreen';
import { FeedbackDoneScreen } from '@components/screens/feedback/FeedbackDoneScreen';
import { FeedbackScreen } from '@components/screens/feedback/FeedbackScreen';
import { HomeScreen } from '@components/screens/home/HomeScreen';
import { ROUTE_CALCULATOR } from '@core/constants/AppRoutes';
import {
  ROUTE_FEED_DETAIL,
  ROUTE_FEEDBACK,
  ROUTE_FEEDBACK_DONE,
  ROUTE_HOME,
} from '@core/constants/HomeRoutes';
import { feedbackDoneOptions } from './feedbackDoneOptions';

const Stack = createNativeStackNavigator();

/**
 * Routes that hide the bar. A screen added to the stack keeps the bar unless it is listed here
 * too.
 */
const withoutTabBar: readonly string[] = [ROUTE_FEEDBACK, ROUTE_FEEDBACK_DONE];

/**
 * A missing route counts as an empty string, which is not listed, so the bar shows. ROUTE_FEEDBACK
 * gives false, ROUTE_CALCULATOR gives true.
 */
export const getHomeTabBarVisibility = (route = '') => !withoutTabBar.includes(route);

export function HomeNavigator() {
  const { t } = useTranslation();
  // No initial route is named, so the first screen in the list is the one the tab opens with.
  return (
    <Stack.Navigator screenOptions={defaultStackNavigationOptions} screenLayout={screenLayout}>
      <Stack.Screen name={ROUTE_HOME} component={HomeScreen} options={{ headerShown: false }} />
      <Stack.Screen name={ROUTE_FEEDBACK} component={FeedbackScreen} />
      <Stack.Screen
        name={ROUTE_FEEDBACK_DONE}
        component={FeedbackDoneScreen}
        options={feedbackDoneOptions(t)}
      />
      <Stack.Screen name={ROUTE_FEED_DETAIL} component={FeedDetailScreen} />
      <Stack.Screen name={ROUTE_CALCULATOR} component={CalculatorScreen} />
    </Stack.Navigator>
  );
}
