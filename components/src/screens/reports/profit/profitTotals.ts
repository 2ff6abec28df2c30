/*
 * Adds up capital gains and income separately, the income by the same rules for gross and net that
 * its rows are shown with.
 */
import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import { sum } from '@core/helpers/numbers';
import { grossOf, netOf } from './profitAmounts';

/**
 * The mean prices count each lot once, whatever its number of units.
 */
export function capitalGainTotals(items: readonly CapitalGainItem[]) {
  const profits = items.map(({ profit }) => profit);
  // A profit of exactly 0 is in neither sum.
  const gains = sum(profits.filter((profit) => profit > 0));
  // Stays negative, so the total is a plain addition: 100 + -30 = 70.
  const losses = sum(profits.filter((profit) => profit < 0));
  // A lot without a price counts as one at 0.
  const meanOf = (prices: number[]) => sum(prices) / items.length;
  return {
    gains,
    losses,
    total: gains + losses,
    purchasePrice: meanOf(items.map(({ purchasePrice }) => purchasePrice)),
    sellPrice: meanOf(items.map(({ sellPrice }) => sellPrice)),
  };
}

export const incomeTotals = (items: readonly ProfitItem[]) => ({
  gross: sum(items.map(grossOf)),
  tax: sum(items.map(({ advanceTax }) => advanceTax)),
  net: sum(items.map(netOf)),
});
