import { adminApiMock } from './admin/adminApiMock';
import type { Apis } from './api';
import { authenticationApiMock } from './authentication/authenticationApiMock';
import { contractApiMock } from './contract/contractApi';
import { customerApiMock } from './customer/customerApiMock';
import { discountCodeApiMock } from './discountCode/discountCodeApiMock';
import { fundApiMock } from './funds/fundApiMock';
import { impactApiMock } from './impact/impactApiMock';
import { newsfeedApiMock } from './newsfeed/newsfeedApiMock';
import { notificationsApiMock } from './notifications/notificationsApi';
import { ordersApiMock } from './orders/ordersApiMock';
import { paymentsApiMock } from './payments/paymentsApiMock';
import { reportsApiMock } from './reports/reportsApiMock';
import { savingsPlanApiMock } from './savingsPlan/savingsPlanApiMock';
import { securityPricesApiMock } from './securityPrices/securityPricesApiMock';
import { versionApiMock } from './version/versionApiMock';

/** The whole back end without a server. */
export const mockApis: Apis = {
  authentication: authenticationApiMock,
  customer: customerApiMock,
  reports: reportsApiMock,
  newsfeed: newsfeedApiMock,
  notifications: notificationsApiMock,
  payments: paymentsApiMock,
  orders: ordersApiMock,
  impact: impactApiMock,
  admin: adminApiMock,
  versionApi: versionApiMock,
  contract: contractApiMock,
  funds: fundApiMock,
  savingsPlan: savingsPlanApiMock,
  discountCode: discountCodeApiMock,
  securityPrices: securityPricesApiMock,
};
