/*
 * Adds up a customer's open purchases and sales, and looks for open sales of a whole holding or of
 * one security. Each function filters the list it is given and leaves it unchanged. The filters
 * differ on purpose-bearing details such as approval, recurrence and deletion, so they can't be
 * swapped for one another.
 */
import { sum } from '@core/helpers/numbers';
import type { Order } from './order';

const sumOf = (orders: readonly Order[]) => sum(orders.map(({ amount }) => amount));

const isOneTimePortfolioOrder = (order: Order) =>
  !order.isDeleted && !order.isRecurring && !order.isDirectOrder;

/** A sale stays open until it is both processed and paid out. */
const isOpenSale = (order: Order) => order.orderType === 'Sell' && (!order.processedOn || !order.paidOutOn);

/**
 * An order leaves this sum on approval but stays in pendingOrdersBuySum until it is processed.
 */
export const incominOrdersBuySum = (orders: readonly Order[]) =>
  sumOf(
    orders.filter(
      (order) => order.orderType === 'Buy' && !order.approvedOn && isOneTimePortfolioOrder(order),
    ),
  );

export const pendingOrdersBuySum = (orders: readonly Order[]) =>
  sumOf(
    orders.filter(
      (order) => order.orderType === 'Buy' && !order.processedOn && isOneTimePortfolioOrder(order),
    ),
  );

/**
 * Recurring sales count here, whereas the purchase sums leave recurring orders out.
 */
export const pendingOrdersSellSum = (orders: readonly Order[]) =>
  sumOf(orders.filter((order) => isOpenSale(order) && !order.isDeleted && !order.isDirectOrder));

export const pendingOrdersSellEverything = (orders: readonly Order[]) =>
  orders.some((order) => isOpenSale(order) && order.sellEverything && !order.isDirectOrder);

/**
 * Gives the first match in list order, or undefined when the security has no open sale.
 */
export const sellOrdersBySecurityId = (orders: readonly Order[], securityId: string) =>
  orders.find((order) => isOpenSale(order) && order.securityId === securityId);
