import type { Order } from '@core/backend/orders/order';

export interface SavingsPlan {
  /** Euros a month. */
  targetAmount: number;
  /** In time order; the last `netInvestmentsValue` is the total saved. */
  savingsPlanTimeSeries: { date: string; marketValue: number; netInvestmentsValue: number }[];
  transactions: Pick<Order, 'id' | 'amount' | 'createdOn' | 'orderType'>[];
}

export const noSavingsPlan: SavingsPlan = { targetAmount: 0, savingsPlanTimeSeries: [], transactions: [] };

/** Whoever has no plan gets an empty record. Without any, nothing is known. */
export const toSavingsPlan = (reply?: Partial<SavingsPlan> | null): SavingsPlan | undefined =>
  reply
    ? {
        targetAmount: reply.targetAmount || 0,
        savingsPlanTimeSeries: reply.savingsPlanTimeSeries ?? [],
        transactions: reply.transactions ?? [],
      }
    : undefined;
