/*
 * Builds the stack of the report tab from a route table and names the routes on which the tab bar
 * is hidden. The table supplies each screen and its header settings, and the visibility rule is
 * called by the tab navigator with the current route.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { defaultStackNavigationOptions } from '@components/kit/headers';
import { screenLayout } from '@components/screens/app/screenLayout';
import {
  ROUTE_CONTRACTS,
  ROUTE_ORDERS,
  ROUTE_REPORT_ARCHIVE,
  ROUTE_REPORT_ORDERS,
  ROUTE_REPORT_ORDERS_DELIVERY,
  ROUTE_REPORT_ORDERS_PACKAGE,
  ROUTE_REPORT_ORDERS_REPORTS,
} from '@core/constants/AppRoutes';
import {
  ROUTE_RECURRING_ORDER_CANCEL,
  ROUTE_RECURRING_ORDER_CANCEL_DONE,
  ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION,
  ROUTE_RECURRING_ORDER_DETAILS,
  ROUTE_RECURRING_ORDERS_LIST,
} from '@core/constants/RecurringOrderRoutes';
import { reportRoutes } from './reportRoutes';

const Stack = createNativeStackNavigator();

/**
 * Kept apart from the route table: a route added there shows the bar until its name is added here
 * as well.
 */
const withoutTabBar: readonly string[] = [
  ROUTE_RECURRING_ORDERS_LIST,
  ROUTE_RECURRING_ORDER_CANCEL,
  ROUTE_RECURRING_ORDER_CANCEL_VERIFICATION,
  ROUTE_RECURRING_ORDER_CANCEL_DONE,
  ROUTE_RECURRING_ORDER_DETAILS,
  ROUTE_REPORT_ORDERS_DELIVERY,
  ROUTE_REPORT_ORDERS_PACKAGE,
  ROUTE_REPORT_ORDERS_REPORTS,
  ROUTE_REPORT_ARCHIVE,
  ROUTE_REPORT_ORDERS,
  ROUTE_CONTRACTS,
  ROUTE_ORDERS,
];

/**
 * An undefined route becomes an empty string, which is not in the list, so the answer is true.
 */
export const getReportTabBarVisibility = (route = '') => !withoutTabBar.includes(route);

export function ReportNavigator() {
  const { t } = useTranslation();
  // Header options are merged from left to right and the later ones win: preset, then title, then
  // adjustments. A route without a title spreads undefined, which adds nothing and leaves the
  // preset's title in place.
  return (
    <Stack.Navigator screenOptions={defaultStackNavigationOptions} screenLayout={screenLayout}>
      {reportRoutes.map(({ name, screen, preset, title, adjustments }) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screen}
          options={{ ...preset?.(t), ...(title && { title: t(title) }), ...adjustments }}
        />
      ))}
    </Stack.Navigator>
  );
}
