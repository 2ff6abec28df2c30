/** The texts of the investing flows, one const for each namespace. */
export { funds, fund, fundChart, fundsSection, investmentStyle } from './investing/funds';
export { invest } from './investing/payments';
export { risklevel, riskInfoModal, comparison, recommendations } from './investing/risk';
export { savingsPlan, monthlySavingContract } from './investing/savings';
export { withdraw } from './investing/withdrawals';
