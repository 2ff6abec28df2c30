import { runInAction } from 'mobx';
import type { Order } from '@core/backend/orders/order';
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

function writeOrders(store: AppStoreInternal, orders: Order[]) {
  store.orders = orders;
  store.ordersLoaded = true;
  store.incomingInvestmentConfirmed = incominOrdersBuySum(orders);
  store.newInvestmentConfirmed = pendingOrdersBuySum(orders);
  store.newWithdrawalConfirmed = pendingOrdersSellSum(orders);
  store.withdrawAll = pendingOrdersSellEverything(orders);
}

/** Two lists, of which one may fail: what came of the other is kept, and the failure passed on. */
export async function fetchOrders(store: AppStoreInternal) {
  const { customerId, isDiscretionary } = store.activeCustomer;
  const { getOrders, getOpenOrders } = store.services;
  const hasOrders = isDiscretionary || store.isConsultative;
  runInAction(() => dropOrders(store));

  await runLoad(store, {
    flag: 'loadingOrders',
    request: () =>
      Promise.allSettled(hasOrders ? [getOrders(customerId), getOpenOrders(customerId)] : [[], []]),
    write([orders, openOrders]) {
      if (orders.status === 'fulfilled') writeOrders(store, orders.value);
      if (openOrders.status === 'fulfilled') store.openOrders = openOrders.value;
      const failed = [orders, openOrders].find(({ status }) => status === 'rejected');
      if (failed?.status === 'rejected') throw failed.reason;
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
