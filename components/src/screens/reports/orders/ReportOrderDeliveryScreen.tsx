import { customerStep } from '@components/screens/app/customerStep';
import { useFlowSteps } from '@components/screens/app/flowSteps';
import { ROUTE_REPORT_ORDERS } from '@core/constants/AppRoutes';
import { OrderStepPage } from './OrderStepPage';
import { ReportOrderDeliveryContent } from './ReportOrderDeliveryContent';

/** The last step of an order: how often it goes out, and to whom. */
export const ReportOrderDeliveryScreen = customerStep(function ReportOrderDelivery() {
  const steps = useFlowSteps(ROUTE_REPORT_ORDERS);
  return (
    <OrderStepPage>
      <ReportOrderDeliveryContent navigateToReports={() => steps.endWith(ROUTE_REPORT_ORDERS)} />
    </OrderStepPage>
  );
});
