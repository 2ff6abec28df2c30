/*
 * Holds a sample savings plan whose dates are counted back from the day the module is loaded.
 */
import { daysAgo } from '@core/backend/cannedDates';
import type { SavingsPlan } from './savingsPlan';

/**
 * The net investments grow by the target of 150 a month, up to 600. The market value falls below
 * them once, at 447 against 450.
 */
export const cannedSavingsPlan: SavingsPlan = {
  targetAmount: 150,
  savingsPlanTimeSeries: [
    { date: daysAgo(110), marketValue: 150, netInvestmentsValue: 150 },
    { date: daysAgo(80), marketValue: 302, netInvestmentsValue: 300 },
    { date: daysAgo(50), marketValue: 447, netInvestmentsValue: 450 },
    { date: daysAgo(20), marketValue: 611, netInvestmentsValue: 600 },
  ],
  transactions: [
    { id: 9104, amount: 150, createdOn: daysAgo(20), orderType: 'Buy' },
    { id: 9103, amount: 150, createdOn: daysAgo(50), orderType: 'Buy' },
  ],
};
