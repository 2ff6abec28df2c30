/*
 * Loads orders, open orders and the savings plan into the app store. Each order list has its own
 * loaded mark, by which `loadMissingOrders` decides what to ask for, and `fetchOrders` drops the
 * orders first to get them anew. Failures are thrown on to the caller.
 */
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

/**
 * The list and the sums made from it are written together, so that no total belongs to an earlier
 * list.
 */
function writeOrders(store: AppStoreInternal, orders: Order[]) {
  store.orders = orders;
  store.ordersLoaded = true;
  store.incomingInvestmentConfirmed = incominOrdersBuySum(orders);
  store.newInvestmentConfirmed = pendingOrdersBuySum(orders);
  store.newWithdrawalConfirmed = pendingOrdersSellSum(orders);
  store.withdrawAll = pendingOrdersSellEverything(orders);
}

function writeOpenOrders(store: AppStoreInternal, orders: Order[]) {
  store.openOrders = orders;
  store.openOrdersLoaded = true;
}

/** Of two lists each may fail alone. One that has come stays as it is, and a failure is passed on. */
export async function loadMissingOrders(store: AppStoreInternal) {
  const { customerId, isDiscretionary } = store.activeCustomer;
  const { getOrders, getOpenOrders } = store.services;
  // Without either kind of contract the lists are empty, need no request and still count as
  // loaded.
  const hasOrders = isDiscretionary || store.isConsultative;
  const fail = (error: unknown) => {
    throw error;
  };

  // A list that is already there leaves `false` in the array, which `Promise.all` accepts as a
  // finished value. A failure of one load does not stop the other.
  await Promise.all([
    !store.ordersLoaded &&
      runLoad(store, {
        flag: 'loadingOrders',
        request: async () => (hasOrders ? getOrders(customerId) : []),
        write: (orders) => writeOrders(store, orders),
        fail,
      }),
    !store.openOrdersLoaded &&
      runLoad(store, {
        name: 'open orders',
        request: async () => (hasOrders ? getOpenOrders(customerId) : []),
        write: (orders) => writeOpenOrders(store, orders),
        fail,
      }),
  ]);
}

/** Loads both lists anew, as after a new order. */
export async function fetchOrders(store: AppStoreInternal) {
  // Must come first, as the load skips a list whose mark is still set.
  runInAction(() => dropOrders(store));
  await loadMissingOrders(store);
}

/** Passes a failure on, as no plan is a good answer. */
export async function fetchSavingsPlan(store: AppStoreInternal) {
  store.savingsPlan = undefined;
  await runLoad(store, {
    flag: 'loadingSavingsPlan',
    async request() {
      if (!store.isDigiDiscretionary) return undefined;
      const plan = await store.services.getSavingsPlan(store.activeCustomer.customerId);
      // An unsuccessful reply is thrown, so it ends in `fail` like a broken request.
      if (!plan.success) throw plan.error;
      return plan.response;
    },
    write: (plan) => (store.savingsPlan = toSavingsPlan(plan)),
    fail(error) {
      throw error;
    },
  });
}
