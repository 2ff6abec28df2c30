/*
 * Opens a new order, but lets the customer see the packages only after the terms of e-mailed
 * reports are accepted. An earlier acceptance is asked from the back end; if there is none, the
 * terms are shown and accepting them sends a request. Either a stored yes or a successful request
 * in this visit opens the choice.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { customerStep } from '@components/screens/app/customerStep';
import { acceptEmailReporting, hasAcceptedEmailReporting } from '@core/backend/reports/reportsService';
import { ROUTE_REPORT_ORDERS_DELIVERY, ROUTE_REPORT_ORDERS_REPORTS } from '@core/constants/AppRoutes';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { ListLoadingIndicator } from '../ReportPage';
import { OrderStepPage } from './OrderStepPage';
import { PackageChoice, type PackageChoiceProps } from './PackageChoice';
import { ReportOrderTerms } from './ReportOrderTerms';

/** The first step of a new order. */
export const ReportOrderPackageScreen = customerStep(function ReportOrderPackage() {
  const { navigateApp } = useNavigation();
  return (
    <OrderStepPage>
      <ReportOrderPackageContent
        navigateNewReports={() => navigateApp(ROUTE_REPORT_ORDERS_REPORTS, { orderId: 'new' })}
        navigateDelivery={() => navigateApp(ROUTE_REPORT_ORDERS_DELIVERY)}
      />
    </OrderStepPage>
  );
});

/**
 * Throws when the request fails, so that a failure ends in the error view and is not mistaken for
 * a "no" that would bring up the terms.
 */
async function loadAcceptance(customerId: number) {
  const { success, response } = await hasAcceptedEmailReporting(customerId);
  if (!success) throw new Error('Nobody knows whether the terms are accepted');
  // Nothing but a plain yes will do.
  return response === true;
}

/** Offers the packages once the terms of e-mailed reports are accepted. */
export const ReportOrderPackageContent = observer(function ReportOrderPackageContent(
  props: PackageChoiceProps,
) {
  const { customerId } = appStore;
  const earlier = useReply(customerId, () => loadAcceptance(customerId));
  // What became of accepting during this visit; undefined until the customer accepts, and again
  // after a retry.
  const [acceptance, setAcceptance] = useState<'sending' | 'accepted' | 'failed'>();

  const accept = async () => {
    // A second press during the request must not send another one.
    if (acceptance === 'sending') return;
    setAcceptance('sending');
    const { success } = await acceptEmailReporting(customerId);
    setAcceptance(success ? 'accepted' : 'failed');
  };
  const checkAgain = () => {
    // Without this a failed acceptance would keep the error view up even after a good reply.
    // Asking again also finds out whether the acceptance was stored after all.
    setAcceptance(undefined);
    earlier.retry();
  };

  // The order of these checks matters: the terms come last, so they appear only when the reply is
  // in and says no. They stay on screen while the acceptance is being sent.
  if (earlier.error || acceptance === 'failed') return <ErrorWithRetry onRetry={checkAgain} />;
  if (earlier.loading) return <ListLoadingIndicator />;
  if (earlier.reply || acceptance === 'accepted') return <PackageChoice {...props} />;
  return <ReportOrderTerms onAccept={accept} isAccepting={acceptance === 'sending'} />;
});
