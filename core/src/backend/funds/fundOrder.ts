/** The body of a fund order; absent members are not sent. */
export interface FundOrderRequest {
  securityId: string;
  orderType: 'BUY' | 'SELL';
  /** Euros. */
  amount?: number;
  /** Fund units, when the whole position is sold. */
  unitAmount?: number;
  isRecurring: boolean;
  recurringTransactionDay?: number;
  customerId: number;
  sellEverything?: boolean;
}

export interface FundOrderReply {
  smsConfirmationId: string;
  feeValueEstimate: number;
  /** In percent. */
  fee: number;
}
