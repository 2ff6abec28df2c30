import { getConfig } from '@core/config/config';
import { adminApi } from './admin/adminApi';
import { authenticationApi } from './authentication/authenticationApi';
import { contractApi } from './contract/contractApi';
import { customerApi } from './customer/customerApi';
import { discountCodeApi } from './discountCode/discountCodeApi';
import { fundApi } from './funds/fundApi';
import { impactApi } from './impact/impactApi';
import { mockApis } from './mockApis';
import { newsfeedApi } from './newsfeed/newsfeedApi';
import { notificationsApi } from './notifications/notificationsApi';
import { ordersApi } from './orders/ordersApi';
import { paymentsApi } from './payments/paymentsApi';
import { reportsApi } from './reports/reportsApi';
import { savingsPlanApi } from './savingsPlan/savingsPlanApi';
import { securityPricesApi } from './securityPrices/securityPricesApi';
import { versionApi } from './version/versionApi';

const realApis = {
  authentication: authenticationApi,
  customer: customerApi,
  reports: reportsApi,
  newsfeed: newsfeedApi,
  notifications: notificationsApi,
  payments: paymentsApi,
  orders: ordersApi,
  impact: impactApi,
  admin: adminApi,
  versionApi,
  contract: contractApi,
  funds: fundApi,
  savingsPlan: savingsPlanApi,
  discountCode: discountCodeApi,
  securityPrices: securityPricesApi,
};

export type Apis = typeof realApis;

/**
 * The clients of all back-end areas, or their mock twins as the configuration says. Call it anew for each
 * request, so that a change of the environment takes effect with the next one.
 */
export const api = (): Apis => (getConfig().useMockAPI ? mockApis : realApis);
