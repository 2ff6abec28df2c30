import type { OpenOrderReply } from './order';

export const cannedOpenOrders: OpenOrderReply[] = [
  {
    orderId: 7001,
    value: { value: 1500 },
    instrument: { id: 'KOVEUR', securityName: 'Kovra Eurooppa' },
    amount: 0,
    createdOn: '2026-12-18T11:20:00',
    dueDate: '2026-12-28T00:00:00',
    transactionType: 'Purchase',
  },
];
