import { runInAction } from 'mobx';
import {
  incominOrdersBuySum,
  pendingOrdersBuySum,
  pendingOrdersSellEverything,
  pendingOrdersSellSum,
} from '@core/backend/orders/orderSums';
import { toSavingsPlan } from '@core/backend/savingsPlan/savingsPlan';
import { runLoad } from '@core/loading/runLoad';
import type { AppStoreInternal } from './appStore';
import { dropOrders } from './appStoreData';

/** Passes a failure on, also that of the open orders alone. What came of the others is kept. */
export async function fetchOrders(store: AppStoreInternal) {
  const { customerId, isDiscretionary } = store.activeCustomer;
  const { getOrders, getOpenOrders } = store.services;
  const hasOrders = isDiscretionary || store.isConsultative;
  runInAction(() => dropOrders(store));

  await runLoad(store, {
    flag: 'loadingOrders',
    async request() {
      if (!hasOrders) return undefined;
      const orders = await getOrders(customerId);
      const [openOrders] = await Promise.allSettled([getOpenOrders(customerId)]);
      return { orders, openOrders };
    },
    write(reply) {
      store.ordersLoaded = true;
      if (!reply) return;
      const { orders, openOrders } = reply;
      store.orders = orders;
      store.incomingInvestmentConfirmed = incominOrdersBuySum(orders);
      store.newInvestmentConfirmed = pendingOrdersBuySum(orders);
      store.newWithdrawalConfirmed = pendingOrdersSellSum(orders);
      store.withdrawAll = pendingOrdersSellEverything(orders);
      if (openOrders.status === 'rejected') throw openOrders.reason;
      store.openOrders = openOrders.value;
    },
    fail(error) {
      throw error;
    },
  });
}

/** Passes a failure on, as no plan is a good answer. */
export async function fetchSavingsPlan(store: AppStoreInternal) {
  store.savingsPlan = undefined;
  await runLoad(store, {
    flag: 'loadingSavingsPlan',
    async request() {
      if (!store.isDigiDiscretionary) return undefined;
      const plan = await store.services.getSavingsPlan(store.activeCustomer.customerId);
      if (!plan.success) throw plan.error;
      return plan.response;
    },
    write: (plan) => (store.savingsPlan = toSavingsPlan(plan)),
    fail(error) {
      throw error;
    },
  });
}
