/*
 * Checks the order sums against small hand-made lists, and the conversion of the back end's open
 * orders into Order. Each row of the first table runs through all four functions, so it also shows
 * which of them ignore an order that another one counts.
 */
import { type OpenOrderReply, type Order, toOrders } from './order';
import {
  incominOrdersBuySum,
  pendingOrdersBuySum,
  pendingOrdersSellEverything,
  pendingOrdersSellSum,
} from './orderSums';

const day = '2024-03-05T00:00:00';
/**
 * The cast lets a row name only the fields it is about. The others are undefined, which the
 * filters treat like null or false.
 */
const buy = (order: Partial<Order>) => ({ orderType: 'Buy', ...order }) as Order;
const sell = (order: Partial<Order>) => ({ orderType: 'Sell', ...order }) as Order;

// After the orders come the expected incoming purchases, pending purchases, pending sales and
// "sell everything". In the purchases row the approved 50 is missing from the incoming 100 but
// part of the pending 150, and the processed 5 is in neither. In the sales row 40 + 25 makes 65:
// the 7 has been both processed and paid out, and the sale without an amount adds nothing.
test.each<[string, Order[], number, number, number, boolean]>([
  ['nothing', [], 0, 0, 0, false],
  [
    'purchases: no recurring, direct or deleted ones',
    [
      buy({ amount: 100 }),
      buy({ amount: 50, approvedOn: day }),
      buy({ amount: 30, isRecurring: true }),
      buy({ amount: 20, isDirectOrder: true }),
      buy({ amount: 10, isDeleted: true }),
      buy({ amount: 5, approvedOn: day, processedOn: day }),
    ],
    100,
    150,
    0,
    false,
  ],
  [
    'sales: open until paid out, recurring ones too',
    [
      sell({ amount: 40, processedOn: day }),
      sell({ amount: 25, isRecurring: true }),
      sell({ amount: 7, processedOn: day, paidOutOn: day }),
      sell({}),
    ],
    0,
    0,
    65,
    false,
  ],
  [
    'a deleted sale of everything',
    [sell({ amount: 1, isDeleted: true, sellEverything: true })],
    0,
    0,
    0,
    true,
  ],
  ['a direct one', [sell({ amount: 1, isDirectOrder: true, sellEverything: true })], 0, 0, 0, false],
])('%s', (_, orders, incoming, bought, sold, everything) => {
  expect(incominOrdersBuySum(orders)).toBe(incoming);
  expect(pendingOrdersBuySum(orders)).toBe(bought);
  expect(pendingOrdersSellSum(orders)).toBe(sold);
  expect(pendingOrdersSellEverything(orders)).toBe(everything);
});

// Units and euros decide together: 12.5 units with 0 euros sell everything, and so do unnamed
// units, because undefined also differs from 0. A type other than "Purchase" becomes a sale, even
// a missing one.
test.each([
  ['Purchase', 0, 100, 'Buy', false],
  ['Redemption', 12.5, 0, 'Sell', true],
  [undefined, undefined, 0, 'Sell', true],
  ['', 0, 0, 'Sell', false],
])(
  'an open order of type %p for %p units and %p euros',
  (transactionType, amount, value, orderType, everything) => {
    const reply: OpenOrderReply = {
      orderId: 1,
      value: { value },
      instrument: { id: 'A', securityName: 'A' },
      amount,
      createdOn: day,
      dueDate: day,
      transactionType,
    };
    expect(toOrders([reply])).toMatchObject([{ orderType, sellEverything: everything, approvedOn: null }]);
  },
);
