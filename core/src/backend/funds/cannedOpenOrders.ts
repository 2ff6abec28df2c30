/*
 * Supplies one open order, a purchase of KOVEUR worth 1500, in the reply form that toOrders turns
 * into orders.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { OpenOrderReply } from '@core/backend/orders/order';

export const cannedOpenOrders: OpenOrderReply[] = [
  {
    orderId: 7001,
    value: { value: 1500 },
    instrument: { id: 'KOVEUR', securityName: 'Kovra Eurooppa' },
    amount: 0,
    createdOn: daysAgo(1),
    dueDate: daysFromNow(9),
    transactionType: 'Purchase',
  },
];
