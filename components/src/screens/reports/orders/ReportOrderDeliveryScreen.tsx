import { CommonActions } from '@react-navigation/native';
import { customerStep } from '@components/screens/app/customerStep';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import {
  ROUTE_REPORT_ORDERS,
  ROUTE_REPORT_ORDERS_DELIVERY,
  ROUTE_REPORT_ORDERS_PACKAGE,
  ROUTE_REPORT_ORDERS_REPORTS,
} from '@core/constants/AppRoutes';
import { loadReportOrders } from './loadReportOrders';
import { OrderStepPage } from './OrderStepPage';
import { ReportOrderDeliveryContent } from './ReportOrderDeliveryContent';

const steps: readonly string[] = [
  ROUTE_REPORT_ORDERS_PACKAGE,
  ROUTE_REPORT_ORDERS_REPORTS,
  ROUTE_REPORT_ORDERS_DELIVERY,
];

/** Opens the list in place of the steps: nothing leads back into a saved order, where it could be saved once more. */
function leaveSteps(navigation: StackScreenProps['navigation']) {
  const state = navigation.getState();
  const others = state.routes.filter(({ name }) => !steps.includes(name));
  // Whoever has closed the steps meanwhile stays where they are.
  if (others.length === state.routes.length) return void loadReportOrders();

  const hasList = others.some(({ name }) => name === ROUTE_REPORT_ORDERS);
  const routes = hasList ? others : [...others, { name: ROUTE_REPORT_ORDERS }];
  navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 } as typeof state));
}

/** The last step of an order: how often it goes out, and to whom. */
export const ReportOrderDeliveryScreen = customerStep(function ReportOrderDelivery({ navigation }) {
  return (
    <OrderStepPage>
      <ReportOrderDeliveryContent navigateToReports={() => leaveSteps(navigation)} />
    </OrderStepPage>
  );
});
