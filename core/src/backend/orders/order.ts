/** One order of a customer. */
export interface Order {
  id: number | string;
  amount: number;
  securityId: string;
  securityName: string;
  sellEverything: boolean;
  createdOn: string;
  orderType: 'Buy' | 'Sell';
  paidOutOn: string | null;
  processedOn: string | null;
  approvedOn: string | null;
  isDeleted: boolean;
  /** The next execution day. */
  dueDate: string;
  isRecurring?: boolean;
  /** An order on one fund rather than on the managed portfolio. */
  isDirectOrder?: boolean;
  recurringTransactionDay?: number;
}

/** An open fund order as the back end lists it. */
export interface OpenOrderReply {
  orderId: number | string;
  value: { value: number };
  instrument: { id: string; securityName: string };
  /** In units. */
  amount?: number;
  createdOn: string;
  dueDate: string;
  transactionType?: string;
}

export const toOrders = (reply: readonly OpenOrderReply[]): Order[] =>
  reply.map((order) => ({
    id: order.orderId,
    amount: order.value.value,
    securityId: order.instrument.id,
    securityName: order.instrument.securityName,
    // An order by units that names no sum sells the whole holding.
    sellEverything: order.amount !== 0 && order.value.value === 0,
    createdOn: order.createdOn,
    orderType: order.transactionType === 'Purchase' ? 'Buy' : 'Sell',
    paidOutOn: null,
    processedOn: null,
    approvedOn: null,
    isDeleted: false,
    dueDate: order.dueDate,
  }));
