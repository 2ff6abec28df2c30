/*
 * Shows how many report orders there are, with one button to their list and one to the first step
 * of a new order. The data lives in reportOrderStore, not in the component: the effect starts
 * loadReportOrders, and the observer draws again when the store's orders or loading flag change.
 * The package chosen for a new order sits in the same store, so the effect also decides when that
 * choice is dropped.
 */
import { useNavigation as useScreenNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { IconBriefcaseLarge } from '@components/icons/MainIcons';
import { Box, ContentLoader } from '@components/kit/boxes';
import { buttonHeights } from '@components/kit/buttonLooks';
import { UiButton } from '@components/kit/buttons';
import { ROUTE_REPORT_ORDERS, ROUTE_REPORT_ORDERS_PACKAGE } from '@core/constants/AppRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { loadReportOrders } from '../orders/loadReportOrders';
import { ReportBox } from './ReportBoxes';

/** The reports that the customer has e-mailed on a schedule. */
export const ReportOrderBox = observer(function ReportOrderBox() {
  const { t } = useTranslation();
  const { navigateApp } = useNavigation();
  const stack = useScreenNavigation();
  const { customerId } = appStore;
  const { orders, loadingOrders } = reportOrderStore;

  // Runs on mount and again when the customer changes. An index of 0, or no navigation state at
  // all, counts as no steps above and clears the package. With an index of 2 the package stays,
  // since the steps above still need it.
  useLayoutEffect(() => {
    // The steps of an order may lie above this box, with the package that was chosen there.
    if (!stack.getState()?.index) reportOrderStore.reportPackage = undefined;
    // The promise is not awaited; the outcome reaches this box through the store.
    void loadReportOrders();
  }, [customerId, stack]);

  return (
    <ReportBox
      title={t('menu.report-orders')}
      // Without a list there is no number to tell.
      subtitle={orders ? t('reportBox.order-amount', { orders: orders.length }) : ''}
      icon={IconBriefcaseLarge}
      primaryAction={{
        title: t('reportBox.show-orders'),
        onPress: () => navigateApp(ROUTE_REPORT_ORDERS),
      }}
    >
      {loadingOrders ? (
        <Box style={{ height: buttonHeights.small, justifyContent: 'center' }}>
          <ContentLoader />
        </Box>
      ) : (
        <UiButton
          type="secondary"
          size="small"
          title={t('reportBox.new-order')}
          onPress={() => navigateApp(ROUTE_REPORT_ORDERS_PACKAGE)}
        />
      )}
    </ReportBox>
  );
});
