/*
 * Asks for confirmation and then removes a report order through the back end. The dialog closes
 * once the reply is there, whatever it says; a failure brings an apology, a success takes the
 * order out of the shared list and loads that list anew.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { IconAlert } from '@components/icons/MainIcons';
import { Analytics } from '@components/kit/analytics';
import { YesNoModal } from '@components/kit/modals';
import { apologize } from '@components/screens/app/apology';
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { removeReportOrder } from '@core/backend/reports/reportsService';
import { reportOrderStore } from '@core/stores/reportOrderStore';
import { loadReportOrders } from './loadReportOrders';

interface RemovalDialogProps {
  /** The order to be removed; without one the dialog is closed. */
  order?: ReportOrder;
  /**
   * Gets the order that was cancelled or handled, which need not be the one shown by then.
   */
  onClose: (order?: ReportOrder) => void;
}

export function RemovalDialog({ order, onClose }: RemovalDialogProps) {
  const { t } = useTranslation();
  // Holds the order itself rather than a flag, so the dialog shows no spinner when it opens for
  // another one.
  const [removing, setRemoving] = useState<ReportOrder>();

  const remove = async () => {
    if (!order || removing === order) return;
    setRemoving(order);
    // Under the name of whoever ordered it, whomever it is about.
    const { success } = await removeReportOrder(parseInt(order.customerId, 10), order.id!);
    Analytics.event('ReportOrders', 'Remove report order');
    onClose(order);
    // Clears only its own mark: if the removal of B began while A was under way, the end of A
    // leaves B marked.
    setRemoving((current) => (current === order ? undefined : current));
    if (!success) return apologize();
    reportOrderStore.orders = reportOrderStore.orders?.filter(({ id }) => id !== order.id);
    void loadReportOrders();
  };

  return (
    <YesNoModal
      isVisible={order !== undefined}
      icon={<IconAlert />}
      title={t('reportOrder.confirm-delete')}
      content={t('reportOrder.confirm-delete-content')}
      yesText={t('app.ImpactToggleContract.confirmbuttton')}
      onYes={remove}
      loading={order !== undefined && removing === order}
      noText={t('button.cancel')}
      onNo={() => onClose(order)}
    />
  );
}
