/*
 * Lists sample calls of the smaller API clients together with the request that each should
 * produce. An entry holds a function that makes the call, a line with the expected method, path
 * and query, and, where a body is expected, that body as a third member. The calls are wrapped in
 * functions, so loading the table sends nothing. The lines show values as encoded: 'saari & co'
 * becomes `saari%20%26%20co` and 'r&1' becomes `r%261`, so a value cannot break up the query. The
 * paths spell out the number of `CUSTOMER`, so a change of that constant has to be repeated in
 * them.
 */
import { adminApi } from './admin/adminApi';
import { type ClientCall, CUSTOMER, IDENTITY, TOKEN } from './clientCall';
import { contractApi } from './contract/contractApi';
import { discountCodeApi } from './discountCode/discountCodeApi';
import { impactApi } from './impact/impactApi';
import { newsfeedApi } from './newsfeed/newsfeedApi';
import { notificationsApi } from './notifications/notificationsApi';
import { ordersApi } from './orders/ordersApi';
import { paymentsApi } from './payments/paymentsApi';
import { savingsPlanApi } from './savingsPlan/savingsPlanApi';
import { securityPricesApi } from './securityPrices/securityPricesApi';
import { versionApi } from './version/versionApi';

/**
 * Serves both as the argument of the withdrawal call and as the base of its expected body, so the
 * two cannot drift apart. The client is expected to send these three members unchanged and to add
 * two of its own: the customer id, and `isDirectOrder` as false. The expected body is made by
 * spreading, which leaves this object as it is. The member names are part of the request, so
 * `whytoRedeem` must keep its spelling here for as long as the client sends it that way.
 */
const withdrawal = { amount: 50, sellEverything: false, whytoRedeem: 'Remontti' };

/** One table for each client, in the order of the folders. */
export const smallApisCalls: Readonly<Record<string, readonly ClientCall[]>> = {
  admin: [
    [
      () => adminApi.searchCustomers(TOKEN, true, false, 'saari & co'),
      'GET /Search?userCustomersOnly=true&includeLostCustomers=false&keyword=saari%20%26%20co as given',
    ],
    [() => adminApi.pushToken(CUSTOMER, TOKEN), 'GET /Notifications/push/125849'],
    [() => adminApi.clearCustomerCache(TOKEN, { id: 1 }), 'POST /Customers/clearCache', { id: 1 }],
    [() => adminApi.getTargetMessages(TOKEN), 'GET /Messages'],
    [
      () => adminApi.getCustomers(TOKEN, [1, 2, 3]),
      'GET /customers?customerIds=1&customerIds=2&customerIds=3',
    ],
    [() => adminApi.updateMessage(TOKEN, { id: 1 }), 'POST /update', { id: 1 }],
    [() => adminApi.addMessage(TOKEN, { id: 1 }), 'POST /add', { id: 1 }],
  ],
  contract: [
    [() => contractApi.contracts(IDENTITY, CUSTOMER), 'GET /Contracts/125849'],
    [() => contractApi.contractOrders(IDENTITY, CUSTOMER), 'GET /Contracts/125849/orders?language=fi'],
  ],
  discountCode: [
    [
      () => discountCodeApi.useDiscountCode(IDENTITY, CUSTOMER, 'A&B'),
      'POST /Discount/125849/use?code=A%26B',
    ],
    [() => discountCodeApi.validateDiscountCode(IDENTITY, 'A B'), 'POST /Discount/validate?code=A%20B'],
    [
      () => discountCodeApi.validateDiscountCode(IDENTITY, 'A', CUSTOMER),
      'POST /Discount/validate?code=A&customerId=125849',
    ],
    [() => discountCodeApi.getDiscounts(IDENTITY, CUSTOMER), 'GET /Discount/125849/ineffect'],
    [() => discountCodeApi.getDiscountCode(IDENTITY, CUSTOMER), 'GET /Discount/125849/code'],
  ],
  impact: [
    [() => impactApi.getCustomerImpact(IDENTITY, CUSTOMER), 'GET /Impact/customer/125849'],
    [() => impactApi.getCustomerSdgProducts(IDENTITY, CUSTOMER), 'GET /Impact/customer/125849/holdings'],
  ],
  newsfeed: [
    [
      () => newsfeedApi.feed(TOKEN, CUSTOMER, 1, '2023-12-31', true),
      'GET /Newsfeed/combined/125849?Page=1&StartDate=2023-12-31&RefreshCustomerOrders=true&Language=fi',
    ],
  ],
  notifications: [
    [
      () => notificationsApi.setPushNotificationToken(IDENTITY, 'push'),
      'POST /notifications/grant',
      { value: 'push' },
    ],
  ],
  orders: [[() => ordersApi.orders(IDENTITY, CUSTOMER), 'GET /CustomerOrders/125849?language=fi']],
  payments: [
    [
      () => paymentsApi.setupWithdrawal(IDENTITY, CUSTOMER, withdrawal),
      'POST /Payments/withdraw/125849',
      { ...withdrawal, customerId: CUSTOMER, isDirectOrder: false },
    ],
    [
      () => paymentsApi.getPaymentMeta(IDENTITY, CUSTOMER, 12.5, true),
      'GET /Payments/125849/PaymentInfo?amount=12.5&isConsultative=true',
    ],
    [
      () => paymentsApi.getPaymentStatus(IDENTITY, CUSTOMER, 'r&1'),
      'GET /Payments/125849/PaymentStatus?requestId=r%261',
    ],
  ],
  savingsPlan: [
    [() => savingsPlanApi.getSavingsPlan(IDENTITY, CUSTOMER), 'GET /SavingsPlans/125849'],
    [
      () => savingsPlanApi.createSavingsPlan(IDENTITY, CUSTOMER, 150),
      'POST /SavingsPlans/createOrUpdate/125849?targetAmount=150',
    ],
    [() => savingsPlanApi.deleteSavingsPlan(IDENTITY, CUSTOMER), 'DELETE /SavingsPlans/delete/125849'],
  ],
  securityPrices: [
    [
      () => securityPricesApi.getSecurityPrices(IDENTITY, 'KOVEUR', '2023-01-01', ''),
      'GET /SecurityPrices/KOVEUR?startDate=2023-01-01&endDate=',
    ],
  ],
  version: [[() => versionApi.appVersion(), 'GET /Version no token']],
};
