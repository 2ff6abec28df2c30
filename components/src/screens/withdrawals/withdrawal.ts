import { createFundOrder } from '@core/backend/funds/fundService';
import type { Withdrawal } from '@core/backend/payments/payment';
import { setWithdrawal } from '@core/backend/payments/paymentsService';
import { isMoney } from '@core/constants/assetClasses';
import { readSum } from '@core/helpers/numbers';
import { appStore } from '@core/stores/appStore';

export interface WithdrawalFormValues {
  amount: string;
  sellEverything: boolean;
  whyToRedeem: string;
}

export const isFundSale = () => appStore.investmentMode === 'withdrawfund';

/** A typed amount in euros; an empty field counts as nothing. */
export const enteredAmount = (amount: string) => readSum(amount) || 0;

/** A whole fund position is sold by its units. */
function unitsHeld(): number | undefined {
  const { fundId } = appStore;
  if (!isFundSale() || !fundId) return undefined;
  return appStore.getAssetClassItemByTickerFirst(fundId, 'consultative')?.quantity;
}

export function keepWithdrawal({ amount, sellEverything, whyToRedeem }: WithdrawalFormValues) {
  appStore.newWithdrawal = enteredAmount(amount);
  appStore.withdrawal = {
    amount: (sellEverything && unitsHeld()) || appStore.newWithdrawal,
    sellEverything,
    whytoRedeem: whyToRedeem,
  };
}

/** The withdrawal in progress, as it was when its last step opened. */
export function readWithdrawal(withdrawal: Withdrawal) {
  const { newWithdrawal, investmentMode, fundId, customerId } = appStore;
  return { withdrawal, newWithdrawal, investmentMode, fundId, customerId };
}
export type WithdrawalInProgress = ReturnType<typeof readWithdrawal>;

/** Cash is paid out like the managed portfolio; any other fund is sold by an order. */
export function requestWithdrawal(inProgress: WithdrawalInProgress) {
  const { withdrawal, newWithdrawal, investmentMode, fundId = '', customerId } = inProgress;
  if (investmentMode !== 'withdrawfund' || isMoney(fundId)) {
    // The request tells by the mode what is sold, and another flow may have changed it.
    appStore.investmentMode = investmentMode;
    return setWithdrawal(withdrawal);
  }
  const { sellEverything, amount } = withdrawal;
  return createFundOrder({
    securityId: fundId,
    orderType: 'SELL',
    ...(sellEverything ? { unitAmount: amount } : { amount: newWithdrawal }),
    isRecurring: false,
    customerId,
    sellEverything,
  });
}
