/*
 * Gives each customer the orders and open orders they start with, chosen by customer id. Dates are
 * counted from today, and those of the ready-made orders are fixed when the module loads.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import { cannedOpenOrders } from '@core/backend/funds/cannedOpenOrders';
import { cannedOrders } from '@core/backend/orders/cannedOrders';
import type { OpenOrderReply, Order } from '@core/backend/orders/order';

const KERTTU = '613745';
const withUsualOrders = ['125849', '492967'];

const unprocessed = { paidOutOn: null, processedOn: null, approvedOn: null, isDeleted: false };

/**
 * The picked fields must be given. Any other field may be given too and wins over the defaults,
 * because newOrder spreads the facts last.
 */
type OrderFacts = Pick<Order, 'id' | 'amount' | 'securityId' | 'securityName' | 'orderType'> & Partial<Order>;

/** An order placed today, to be carried out within days. */
export const newOrder = (facts: OrderFacts): Order => ({
  ...unprocessed,
  sellEverything: false,
  createdOn: daysAgo(0),
  dueDate: daysFromNow(5),
  ...facts,
});

/**
 * These pass their own createdOn and dueDate, so newOrder's today and five days ahead don't apply.
 */
const monthlySaving = [
  { id: 8201, amount: 100, securityId: 'KOVPOH', securityName: 'Kovra Pohjola', recurringTransactionDay: 15 },
  {
    id: 8202,
    amount: 50.5,
    securityId: 'KOVYRI',
    securityName: 'Kovra Yrityskorko',
    recurringTransactionDay: 5,
  },
].map((facts) =>
  newOrder({
    ...facts,
    orderType: 'Buy',
    isRecurring: true,
    isDirectOrder: true,
    createdOn: daysAgo(400),
    dueDate: daysFromNow(20),
  }),
);

export function startingOrders(customerId: string): Order[] {
  // The array is new on each call, so a caller may add to it, but the orders inside are shared.
  if (customerId === KERTTU) return [...monthlySaving];
  return withUsualOrders.includes(customerId) ? [...cannedOrders] : [];
}

export const startingOpenOrders = (customerId: string): OpenOrderReply[] =>
  withUsualOrders.includes(customerId) ? [...cannedOpenOrders] : [];
