/*
 * Puts the button for a new order above the existing ones, and has the list load again whenever
 * the screen gains focus. ReportOrdersList hands back both ids of the order to open, since
 * ReportOrderReportsScreen matches on the pair.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { customerStep } from '@components/screens/app/customerStep';
import { ROUTE_REPORT_ORDERS_PACKAGE, ROUTE_REPORT_ORDERS_REPORTS } from '@core/constants/AppRoutes';
import { useNavigation } from '@core/navigation/navigationService';
import { ReportPage } from '../ReportPage';
import { ReportOrdersList } from './ReportOrdersList';

/** The reports that the customer has e-mailed on a schedule. */
export const ReportOrdersScreen = customerStep(function ReportOrders() {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  const { navigateApp } = useNavigation();
  const [refresh, setRefresh] = useState<number>();
  // The time serves only as a value unlike the last one, which makes the list's effect run again.
  // Without useCallback, each render would pass a new function, which would run at once, set the
  // state and render again without end.
  useFocusEffect(useCallback(() => setRefresh(Date.now()), []));

  return (
    <ReportPage style={{ rowGap: Spacing.S24 }}>
      <UiButton
        size="small"
        title={t('reports.new-report-order')}
        onPress={() => navigateApp(ROUTE_REPORT_ORDERS_PACKAGE)}
        containerStyle={!isSmall && { alignSelf: 'flex-start' }}
      />
      <ReportOrdersList
        refresh={refresh}
        navigateToOrder={(customerId, orderId) =>
          navigateApp(ROUTE_REPORT_ORDERS_REPORTS, { orderId, customerId })
        }
      />
    </ReportPage>
  );
});
