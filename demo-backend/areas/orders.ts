import { daysAgo, daysFromNow } from '@core/backend/cannedDates';
import { cannedFunds, cannedRecommendedFunds } from '@core/backend/funds/cannedFunds';
import { cannedOpenOrders } from '@core/backend/funds/cannedOpenOrders';
import type { FundOrderRequest } from '@core/backend/funds/fundOrder';
import type { Order } from '@core/backend/funds/order';
import { cannedOrders } from '@core/backend/orders/cannedOrders';
import type { Withdrawal } from '@core/backend/payments/payment';
import type { Area } from '../area';
import { positionsOf } from '../data/portfolios';

type WithdrawalRequest = Withdrawal & Pick<Order, 'isDirectOrder'>;

const CUSTOMERS_WITH_ORDERS = ['125849', '492967'];
const FEE_PERCENT = 0.5;

/** Funds, and the orders that move money. An order counts once its SMS code is confirmed. */
export const ordersArea: Area = (routes, backend) => {
  const ordersOf = (customerId: string) =>
    backend.recall(`orders ${customerId}`, () =>
      CUSTOMERS_WITH_ORDERS.includes(customerId) ? [...cannedOrders] : [],
    );
  const openOrdersOf = (customerId: string) =>
    backend.recall(`open orders ${customerId}`, () =>
      CUSTOMERS_WITH_ORDERS.includes(customerId) ? [...cannedOpenOrders] : [],
    );

  routes.get('/CustomerOrders/:customerId', (context) =>
    context.json(ordersOf(context.req.param('customerId'))),
  );
  routes.get('/FundOrders/:customerId/openOrders', (context) =>
    context.json(openOrdersOf(context.req.param('customerId'))),
  );

  routes.post('/FundOrders/:customerId/create', async (context) => {
    const order = await context.req.json<FundOrderRequest>();
    const fund = cannedFunds.find(({ ticker }) => ticker === order.securityId);
    const smsConfirmationId = backend.smsCodes.request(() => {
      openOrdersOf(context.req.param('customerId')).push({
        orderId: Date.now(),
        value: { value: order.amount ?? 0 },
        instrument: { id: order.securityId, securityName: fund?.name ?? order.securityId },
        amount: order.unitAmount ?? 0,
        createdOn: daysAgo(0),
        dueDate: daysFromNow(3),
        transactionType: order.orderType === 'BUY' ? 'Purchase' : 'Redemption',
      });
    });
    const feeValueEstimate = ((order.amount ?? 0) * FEE_PERCENT) / 100;
    return context.json({ smsConfirmationId, assetContractId: 9101, feeValueEstimate, fee: FEE_PERCENT });
  });

  routes.post('/FundOrders/:customerId/recurringOrders/:orderId/delete', (context) => {
    const { customerId, orderId } = context.req.param();
    const smsConfirmationId = backend.smsCodes.request(() => {
      const orders = ordersOf(customerId);
      const index = orders.findIndex(({ id }) => String(id) === orderId);
      if (index >= 0) orders.splice(index, 1);
    });
    return context.json({ smsConfirmationId, assetContractId: 9102, feeValueEstimate: 0, fee: 0 });
  });

  routes.post('/Payments/withdraw/:customerId', async (context) => {
    const { amount, sellEverything, isDirectOrder } = await context.req.json<WithdrawalRequest>();
    const order: Order = {
      id: Date.now(),
      amount,
      sellEverything,
      securityId: '',
      securityName: 'Nosto salkusta',
      createdOn: daysAgo(0),
      dueDate: daysFromNow(5),
      orderType: 'Sell',
      paidOutOn: null,
      processedOn: null,
      approvedOn: null,
      isDeleted: false,
      isDirectOrder,
    };
    const smsConfirmationId = backend.smsCodes.request(
      () => void ordersOf(context.req.param('customerId')).push(order),
    );
    return context.json({ smsConfirmationId });
  });

  routes.get('/Fund/ticker/:ticker', (context) => {
    const fund = cannedFunds.find(({ ticker }) => ticker === context.req.param('ticker'));
    return fund ? context.json(fund) : context.json({}, 404);
  });
  routes.on('GET', ['/Fund/funds', '/Fund/funds/:customerId'], (context) => context.json(cannedFunds));
  routes.get('/Fund/recommendations/:customerId', (context) => context.json(cannedRecommendedFunds));
  routes.get('/Fund/proposition/:customerId', (context) =>
    context.json({
      positions: positionsOf(context.req.param('customerId')),
      actualRisk: 4,
      actualVolatility: 0.11,
      simulatedRisk: 5,
      simulatedVolatility: 0.14,
    }),
  );
};
