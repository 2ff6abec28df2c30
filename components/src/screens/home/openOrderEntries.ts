/*
 * Turns the pending sums and open orders in the store into uniform entries of title, text and icon
 * for a list. Each portfolio sum gives at most one entry, and several can appear together; each
 * fund order gives exactly one. Call it while an observer renders, so that changes in the store
 * are followed.
 */
import type { TFunction } from 'i18next';
import type { ComponentType } from 'react';
import { IconBuyOrder, IconWithdrawOrder } from '@components/icons/OrderIcons';
import { insertIf } from '@components/kit/textHelpers';
import type { Order } from '@core/backend/orders/order';
import { formatDateFull } from '@core/helpers/formatDates';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { appStore } from '@core/stores/appStore';

export interface OpenOrderEntry {
  /**
   * Tells the entries apart in a list: fixed words for the portfolio sums, the order's id for fund
   * orders.
   */
  key: string;
  title: string;
  text: string;
  Icon: ComponentType;
}

/**
 * Any type other than a purchase is worded as a withdrawal.
 */
function toEntry(order: Order, t: TFunction): OpenOrderEntry {
  const key = String(order.id);
  const currency = formatCurrency(order.amount);
  const security = order.securityName ?? '';
  if (order.orderType === 'Buy') {
    // A purchase without a due date names the next subscription day in words instead.
    const day = order.dueDate ? formatDateFull(order.dueDate) : t('app.lastupdates.next-subscription-day');
    return {
      key,
      title: `${t('app.lastupdates.additional-purchase-title', { currency })} ${security}`,
      text: t('app.lastupdates.next-invest-day', { value: day }),
      Icon: IconBuyOrder,
    };
  }
  // When everything is sold the title leaves out the amount and names only the security.
  return {
    key,
    title: order.sellEverything
      ? t('app.lastupdates.withdrawed-all-title', { security })
      : t('app.lastupdates.withdraw-title', { currency, security }),
    text: t('app.lastupdates.withdraw-asap'),
    Icon: IconWithdrawOrder,
  };
}

/** What is under way: first the sums of the managed portfolio, then each open fund order. */
export function openOrderEntries(t: TFunction): OpenOrderEntry[] {
  // The conditions below are independent, but the entries are built before they are checked:
  // amounts are formatted even when they are zero.
  const { incomingInvestmentConfirmed, newWithdrawalConfirmed, withdrawAll, openOrders } = appStore;
  const fromPortfolio = t(appStore.isDigiEtfCustomer ? 'from-etf-portfolio' : 'from-impact-portfolio');
  return [
    ...insertIf(incomingInvestmentConfirmed > 0, {
      key: 'buy',
      title: t('app.lastupdates.additional-purchase-title', {
        currency: formatCurrency(incomingInvestmentConfirmed),
      }),
      text: t('app.lastupdates.additional-purchase-delay'),
      Icon: IconBuyOrder,
    }),
    ...insertIf(newWithdrawalConfirmed > 0, {
      key: 'withdraw',
      title: t('app.lastupdates.withdraw-waiting-title', {
        currency: formatCurrency(newWithdrawalConfirmed),
      }),
      text: t('app.lastupdates.description'),
      Icon: IconWithdrawOrder,
    }),
    ...insertIf(withdrawAll, {
      key: 'withdrawall',
      title: `${t('app.lastupdates.withdraw-all-title')} ${fromPortfolio}`,
      text: t('app.lastupdates.description'),
      Icon: IconWithdrawOrder,
    }),
    ...openOrders.map((order) => toEntry(order, t)),
  ];
}
