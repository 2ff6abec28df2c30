import { runInAction } from 'mobx';
import {
  incominOrdersBuySum,
  pendingOrdersBuySum,
  pendingOrdersSellEverything,
  pendingOrdersSellSum,
} from '@core/backend/orders/orderSums';
import type { AppStoreInternal } from './appStore';
import { dropOrders } from './appStoreData';

/** The only load that passes a failure on: that of the open orders. */
export async function fetchOrders(store: AppStoreInternal) {
  const isNewest = store.loadRuns.start('orders');
  store.loadingOrders = true;
  try {
    const { customerId, isDiscretionary } = store.activeCustomer;
    runInAction(() => dropOrders(store));
    if (!isDiscretionary && !store.isConsultative) return;

    const orders = await store.services.getOrders(customerId);
    const openOrders = await store.services.getOpenOrders(customerId);
    if (!isNewest()) return;
    runInAction(() => {
      store.openOrders = openOrders;
      store.orders = orders;
      store.incomingInvestmentConfirmed = incominOrdersBuySum(orders);
      store.newInvestmentConfirmed = pendingOrdersBuySum(orders);
      store.newWithdrawalConfirmed = pendingOrdersSellSum(orders);
      store.withdrawAll = pendingOrdersSellEverything(orders);
    });
  } catch (error) {
    if (isNewest()) throw error;
  } finally {
    if (isNewest()) store.loadingOrders = false;
  }
}

export async function fetchSavingsPlan(store: AppStoreInternal) {
  const isNewest = store.loadRuns.start('savingsPlan');
  runInAction(() => {
    store.loadingSavingsPlan = true;
    store.savingsPlan = undefined;
  });
  const plan = store.isDigiDiscretionary
    ? await store.services.getSavingsPlan(store.activeCustomer.customerId)
    : undefined;
  if (!isNewest()) return;
  runInAction(() => {
    if (plan?.success) store.savingsPlan = plan.response;
    store.loadingSavingsPlan = false;
  });
}
