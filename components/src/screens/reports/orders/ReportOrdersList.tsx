/*
 * Lists the stored orders as cards, from which an order can be opened for changes or marked for
 * removal. The rows come from reportOrderStore, which loadReportOrders fills; the parent starts a
 * load by passing a new refresh value. One RemovalDialog serves all the cards and follows the
 * marked order.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { SectionBoundary } from '@components/kit/boundaries';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { TextDefault } from '@components/kit/text';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { BorderedContainer } from '../documents/BorderedContainer';
import { ListLoadingIndicator } from '../ReportPage';
import { loadReportOrders } from './loadReportOrders';
import { RemovalDialog } from './RemovalDialog';
import { ReportOrderCard } from './ReportOrderCard';

interface ReportOrdersListProps {
  navigateToOrder: (customerId: string, orderId: number) => void;
  /** A new value loads the list again. */
  refresh?: number;
}

export const ReportOrdersList = observer(function ReportOrdersList({
  navigateToOrder,
  refresh,
}: ReportOrdersListProps) {
  const { t } = useTranslation();
  const { orders, ordersFailed } = reportOrderStore;
  const [marked, setMarked] = useState<ReportOrder>();

  useEffect(() => {
    // The parent has no value on its first render, so loading waits until its focus effect sets
    // one.
    if (refresh === undefined) return;
    // Before the reply: a package may be chosen while it is on its way.
    reportOrderStore.reportPackage = undefined;
    void loadReportOrders();
  }, [refresh]);

  // The list is checked before the failure: when a reload fails, the earlier orders stay on
  // screen, and the error shows only if there is no list.
  if (!orders) return ordersFailed ? <ErrorWithRetry onRetry={loadReportOrders} /> : <ListLoadingIndicator />;

  const modify = (order: ReportOrder) => {
    Analytics.event('ReportOrders', 'Select report order');
    reportOrderStore.reportPackage = 'Custom';
    // Orders listed here have been stored and are taken to have an id; a draft from reportOrderNew
    // has none.
    navigateToOrder(order.customerId, order.id!);
  };

  return (
    <View>
      {orders.length === 0 && (
        <BorderedContainer>
          <TextDefault>{t('reportOrder.no-orders')}</TextDefault>
        </BorderedContainer>
      )}
      {orders.map((order) => (
        <SectionBoundary key={order.id} data={[order]} onRetry={loadReportOrders}>
          <ReportOrderCard order={order} onModify={() => modify(order)} onRemove={() => setMarked(order)} />
        </SectionBoundary>
      ))}
      <RemovalDialog
        order={marked}
        // By its end, another order may have been marked.
        onClose={(order) => setMarked((current) => (current === order ? undefined : current))}
      />
    </View>
  );
});
