import { getReportOrders } from '@core/backend/reports/reportsService';
import { responseOf } from '@core/http/serviceResult';
import { runLoad } from '@core/loading/runLoad';
import { appStore } from '@core/stores/appStore';
import { reportOrderStore } from '@core/stores/reportOrderStore';

/** Loads the list that the dashboard counts and the order screens show. A failure keeps the list as it was. */
export function loadReportOrders() {
  reportOrderStore.ordersFailed = false;
  return runLoad(reportOrderStore, {
    flag: 'loadingOrders',
    request: async () => responseOf(await getReportOrders(appStore.customerId)),
    write: (orders) => (reportOrderStore.orders = orders),
    fail: () => (reportOrderStore.ordersFailed = true),
  });
}
