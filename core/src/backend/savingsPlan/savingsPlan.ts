import type { Order } from '@core/backend/funds/order';

export interface SavingsPlan {
  /** Euros a month. */
  targetAmount: number;
  /** In time order; the last `netInvestmentsValue` is the total saved. */
  savingsPlanTimeSeries: { date: string; marketValue: number; netInvestmentsValue: number }[];
  transactions: Pick<Order, 'id' | 'amount' | 'createdOn' | 'orderType'>[];
}
