/*
 * Keeps two lists of orders for each customer in the back end's memory: one for deposits,
 * withdrawals and monthly saving, the other for single fund orders. The routes that create, delete
 * or withdraw do not touch the lists themselves. They leave a callback with the SMS codes and
 * answer with its id, and the callback changes the list later. The lists are changed in place, so
 * whoever asks for them by the same customer id sees the result.
 */
import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import type { FundOrderRequest } from '@core/backend/funds/fundOrder';
import type { Order } from '@core/backend/orders/order';
import type { Withdrawal } from '@core/backend/payments/payment';
import type { Area } from '../area';
import type { Backend } from '../backend';
import { funds } from '../data/funds';
import { newOrder, startingOpenOrders, startingOrders } from '../data/orders';

type WithdrawalRequest = Withdrawal & Pick<Order, 'isDirectOrder'>;

/**
 * A percentage, not a fraction: an order of 1000 gets an estimated fee of 1000 * 0.5 / 100 = 5.
 */
const FEE_PERCENT = 0.5;

/** A customer's confirmed orders: deposits, withdrawals and monthly saving. */
export const ordersOf = (backend: Backend, customerId: string) =>
  backend.recall(`orders ${customerId}`, () => startingOrders(customerId));

/** A customer's confirmed orders on single funds. */
export const openOrdersOf = (backend: Backend, customerId: string) =>
  backend.recall(`open orders ${customerId}`, () => startingOpenOrders(customerId));

/**
 * Runs as the callback of a confirmed order. A monthly order joins the list of ordersOf, where the
 * delete route looks for it, and a single one joins the open orders, due in three days.
 */
function placeFundOrder(backend: Backend, customerId: string, order: FundOrderRequest) {
  const { securityId, amount = 0, unitAmount = 0, isRecurring, recurringTransactionDay } = order;
  // A security that is not among the funds goes by its id instead of a name.
  const securityName = funds.find(({ ticker }) => ticker === securityId)?.name ?? securityId;
  const id = backend.nextId();
  if (isRecurring) {
    const monthly = { isRecurring, isDirectOrder: true, recurringTransactionDay };
    ordersOf(backend, customerId).push(
      newOrder({ id, amount, securityId, securityName, orderType: 'Buy', ...monthly }),
    );
    return;
  }
  // Here amount holds the units and value holds the money, unlike newOrder above, whose amount is
  // given the money.
  openOrdersOf(backend, customerId).push({
    orderId: id,
    value: { value: amount },
    instrument: { id: securityId, securityName },
    amount: unitAmount,
    createdOn: daysAgo(0),
    dueDate: daysFromNow(3),
    transactionType: order.orderType === 'BUY' ? 'Purchase' : 'Redemption',
  });
}

/** The orders that move money. Each counts once its SMS code is confirmed, or once it is paid. */
export const ordersArea: Area = (routes, backend) => {
  routes.get('/CustomerOrders/:customerId', (context) =>
    context.json(ordersOf(backend, context.req.param('customerId'))),
  );
  routes.get('/FundOrders/:customerId/openOrders', (context) =>
    context.json(openOrdersOf(backend, context.req.param('customerId'))),
  );

  routes.post('/FundOrders/:customerId/create', async (context) => {
    const { customerId } = context.req.param();
    const order = await context.req.json<FundOrderRequest>();
    const smsConfirmationId = backend.smsCodes.request(() => placeFundOrder(backend, customerId, order));
    const feeValueEstimate = ((order.amount ?? 0) * FEE_PERCENT) / 100;
    return context.json({ smsConfirmationId, assetContractId: 9101, feeValueEstimate, fee: FEE_PERCENT });
  });

  routes.post('/FundOrders/:customerId/recurringOrders/:orderId/delete', (context) => {
    const { customerId, orderId } = context.req.param();
    const smsConfirmationId = backend.smsCodes.request(() => {
      // The list is searched when the code is confirmed, not when deletion is asked for, because
      // an index found earlier could by then point at another order.
      const orders = ordersOf(backend, customerId);
      // The path gives the id as text while nextId makes numbers, so both are compared as text.
      const index = orders.findIndex(({ id }) => String(id) === orderId);
      // Without this check a missing order would give splice an index of -1, and that removes the
      // last order of the list.
      if (index >= 0) orders.splice(index, 1);
    });
    return context.json({ smsConfirmationId, assetContractId: 9102, feeValueEstimate: 0, fee: 0 });
  });

  routes.post('/Payments/withdraw/:customerId', async (context) => {
    const { customerId } = context.req.param();
    const { amount, sellEverything, isDirectOrder } = await context.req.json<WithdrawalRequest>();
    const smsConfirmationId = backend.smsCodes.request(() => {
      // The id is drawn inside the callback, so a withdrawal that nobody confirms takes none.
      const facts = { id: backend.nextId(), amount, sellEverything, isDirectOrder };
      const order = newOrder({
        ...facts,
        securityId: '',
        securityName: 'Nosto salkusta',
        orderType: 'Sell',
      });
      ordersOf(backend, customerId).push(order);
    });
    return context.json({ smsConfirmationId });
  });
};
