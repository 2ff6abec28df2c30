import type { Order } from '@core/backend/funds/order';

const open = { paidOutOn: null, processedOn: null, approvedOn: null, isDeleted: false };

export const cannedOrders: Order[] = [
  {
    ...open,
    id: 8101,
    amount: 5000,
    securityId: '',
    securityName: 'Lisäsijoitus salkkuun',
    sellEverything: false,
    createdOn: '2026-12-14T09:12:00',
    orderType: 'Buy',
    dueDate: '2026-12-30T00:00:00',
  },
  {
    ...open,
    id: 8102,
    amount: 200,
    securityId: 'KOVEUR',
    securityName: 'Kovra Eurooppa',
    sellEverything: false,
    createdOn: '2026-03-02T10:00:00',
    orderType: 'Buy',
    dueDate: '2027-01-15T00:00:00',
    isRecurring: true,
    isDirectOrder: true,
    recurringTransactionDay: 15,
  },
];
