import type { SavingsPlan } from './savingsPlan';

export const cannedSavingsPlan: SavingsPlan = {
  targetAmount: 150,
  savingsPlanTimeSeries: [
    { date: '2026-09-01T00:00:00', marketValue: 150, netInvestmentsValue: 150 },
    { date: '2026-10-01T00:00:00', marketValue: 302, netInvestmentsValue: 300 },
    { date: '2026-11-01T00:00:00', marketValue: 447, netInvestmentsValue: 450 },
    { date: '2026-12-01T00:00:00', marketValue: 611, netInvestmentsValue: 600 },
  ],
  transactions: [
    { id: 9104, amount: 150, createdOn: '2026-12-01T00:00:00', orderType: 'Buy' },
    { id: 9103, amount: 150, createdOn: '2026-11-01T00:00:00', orderType: 'Buy' },
  ],
};
