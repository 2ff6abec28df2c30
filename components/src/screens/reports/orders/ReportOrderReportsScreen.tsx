/*
 * Finds the order to edit and hands it to ReportsForm. The outer component reads the ids from the
 * route and remounts the content when either changes, so the state held there belongs to one
 * order. The content looks in reportOrderStore first and fetches the list only when nothing there
 * fits.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { customerStep } from '@components/screens/app/customerStep';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { ROUTE_REPORT_ORDERS_DELIVERY } from '@core/constants/AppRoutes';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import type { ReportOrderParams } from '@core/navigation/routeParams';
import { appStore } from '@core/stores/appStore';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { fetchReportOrders } from './loadReportOrders';
import { OrderStepPage } from './OrderStepPage';
import { reportOrderNew } from './reportOrderNew';
import { ReportsForm } from './ReportsForm';

/** The step in which the reports of an order are chosen one by one. */
export const ReportOrderReportsScreen = customerStep(function ReportOrderReports({
  route,
}: StackScreenProps<ReportOrderParams>) {
  const { navigateApp } = useNavigation();
  const { orderId = 'new', customerId } = route.params ?? {};
  return (
    <ReportOrderReportsContent
      // The screen may be opened again for another order.
      key={`${customerId} ${orderId}`}
      id={orderId}
      customerId={customerId}
      navigateToDelivery={() => navigateApp(ROUTE_REPORT_ORDERS_DELIVERY)}
    />
  );
});

interface ReportOrderReportsContentProps {
  id: ReportOrderParams['orderId'];
  /** Of whoever placed a stored order. */
  customerId?: string;
  navigateToDelivery: () => void;
}

export const ReportOrderReportsContent = observer(function ReportOrderReportsContent({
  id,
  customerId,
  navigateToDelivery,
}: ReportOrderReportsContentProps) {
  // The id 'new' becomes NaN here, which equals no order's id, so a new order is not found in a
  // list.
  const findIn = (orders: readonly ReportOrder[] = []) =>
    orders.find((order) => order.id === Number(id) && order.customerId === customerId);

  // Settled once per mount: later changes to the list or the draft do not swap the order under an
  // open form.
  const [known] = useState(
    () =>
      findIn(reportOrderStore.orders) ??
      (id === 'new' ? (reportOrderStore.reportOrder ?? reportOrderNew()) : undefined),
  );
  // The list is asked for by the customer in view, while findIn compares with the customer who
  // placed the order. The two may differ.
  const { reply, error, retry } = useReply(known ? undefined : appStore.customerId, async () => {
    const order = findIn(await fetchReportOrders(appStore.customerId));
    // Without the throw there would be neither an order nor an error, and the loading indicator
    // would stay.
    if (!order) throw new Error('The order is no longer there');
    return order;
  });

  const order = known ?? reply;
  if (order) {
    return (
      <OrderStepPage>
        <ReportsForm order={order} navigateToDelivery={navigateToDelivery} />
      </OrderStepPage>
    );
  }
  return error ? (
    <OrderStepPage>
      <ErrorWithRetry onRetry={retry} />
    </OrderStepPage>
  ) : (
    <LoadingIndicator />
  );
});
