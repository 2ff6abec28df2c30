import { getReportOrders } from '@core/backend/reports/reportsService';
import { responseOf } from '@core/http/serviceResult';
import { runLoad } from '@core/loading/runLoad';
import { appStore } from '@core/stores/appStore';
import { reportOrderStore } from '@core/stores/reportOrderStore';

/** A list asked for while an order is being saved may still have its old values, so it is asked for afterwards. */
export async function fetchReportOrders(customerId: number) {
  await reportOrderStore.saving;
  return responseOf(await getReportOrders(customerId));
}

/** Loads the list that the dashboard counts and the order screens show. A failure keeps the list as it was. */
export function loadReportOrders() {
  reportOrderStore.ordersFailed = false;
  return runLoad(reportOrderStore, {
    flag: 'loadingOrders',
    request: () => fetchReportOrders(appStore.customerId),
    write: (orders) => (reportOrderStore.orders = orders),
    fail: () => (reportOrderStore.ordersFailed = true),
  });
}
