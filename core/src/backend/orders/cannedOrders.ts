/*
 * Holds the orders that the mock orders API returns: a one-time purchase for the portfolio and a
 * recurring one for a single fund. Their dates are relative to today.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { Order } from './order';

/**
 * Without approval, processing or payout dates both orders count as open. Still,
 * pendingOrdersBuySum gives 5000 for the two, as it leaves out the recurring direct one.
 */
const open = { paidOutOn: null, processedOn: null, approvedOn: null, isDeleted: false };

export const cannedOrders: Order[] = [
  {
    ...open,
    id: 8101,
    amount: 5000,
    securityId: '',
    securityName: 'Lisäsijoitus salkkuun',
    sellEverything: false,
    createdOn: daysAgo(4),
    orderType: 'Buy',
    dueDate: daysFromNow(10),
  },
  {
    ...open,
    id: 8102,
    amount: 200,
    securityId: 'KOVEUR',
    securityName: 'Kovra Eurooppa',
    sellEverything: false,
    createdOn: daysAgo(290),
    orderType: 'Buy',
    dueDate: daysFromNow(25),
    isRecurring: true,
    isDirectOrder: true,
    recurringTransactionDay: 15,
  },
];
