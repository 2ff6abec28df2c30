import { useState } from 'react';
import { useConfirmedOperation } from '@components/screens/sms/confirmedOperation';
import type { FundOrderRequest } from '@core/backend/funds/fundOrder';
import { createFundOrder } from '@core/backend/funds/fundService';
import { appStore } from '@core/stores/appStore';

/** The purchase that the store describes, once or on a day of every month. */
export function buyOrder(isRecurring: boolean): FundOrderRequest {
  const { fundId, newInvestment, paymentDay, customerId } = appStore;
  return {
    securityId: fundId ?? '',
    orderType: 'BUY',
    amount: newInvestment,
    isRecurring,
    ...(isRecurring && { recurringTransactionDay: paymentDay }),
    customerId,
  };
}

/**
 * The purchase in progress, as it was when the step opened. The steps of a purchase share the store with other flows,
 * which may begin in another tab meanwhile: `takeUp` gives the next step what this one has shown.
 */
export function usePurchase() {
  const [purchase] = useState(() => {
    const { fundId, newInvestment, paymentDay, paymentType, investmentMode } = appStore;
    return { fundId, newInvestment, paymentDay, paymentType, investmentMode };
  });
  return { ...purchase, takeUp: () => void Object.assign(appStore, purchase) };
}

/** Places the order when the step opens. The customer's code or payment confirms it. */
export function useBuyOrder(isRecurring: boolean) {
  const { takeUp, ...purchase } = usePurchase();
  const [order] = useState(() => buyOrder(isRecurring));
  const operation = useConfirmedOperation(() => createFundOrder(order));
  return {
    ...operation,
    ...purchase,
    takeUp() {
      takeUp();
      operation.takeUp();
    },
  };
}
