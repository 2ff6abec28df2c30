/*
 * Pins how profit amounts are worded, how gross and net are picked by the kind of income, and how
 * both lists are totalled. The rows are partial objects cast to the report types, so they hold
 * little more than the fields that the functions read.
 */
import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import { formatValueAndPrice, grossOf, netOf } from './profitAmounts';
import { capitalGainTotals, incomeTotals } from './profitTotals';

/**
 * Turns non-breaking spaces into plain ones, so that the expected texts can be typed.
 */
const spaced = (text: string) => text.replaceAll('\u00a0', ' ');

test.each([
  [1234, 12.5, '1 234,00 € /\n12,50 €', '1 234,00 € /12,50 €'],
  [1234, 0, '1 234,00 € / - ', '1 234,00 € / - '],
  [undefined, 12.5, ' - / 12,50 € ', ' - / 12,50 € '],
  [0, NaN, '- / -', '- / -'],
])('%s at %s each', (value, price, onTwoLines, onOneLine) => {
  // Two lines are the default. A value or price of 0, NaN or undefined counts as missing and gives
  // a dash.
  expect(spaced(formatValueAndPrice(value, price))).toBe(onTwoLines);
  expect(spaced(formatValueAndPrice(value, price, false))).toBe(onOneLine);
});

test('interest is what has accrued, less its tax; other income is as it was sent', () => {
  const amounts = { sellValue: 50, totalSellValue: 45, accruedInterest: 100 };
  const items = [
    { ...amounts, transactionTypeName: 'Koronmaksu', advanceTax: 30 },
    { ...amounts, transactionTypeName: 'Jälkimarkkinahyvitys' },
    { ...amounts, transactionTypeName: 'Osinko', advanceTax: 12 },
  ] as ProfitItem[];
  // The two interest rows give their accruedInterest, 100, and the Osinko row its sellValue, 50.
  expect(items.map(grossOf)).toEqual([100, 100, 50]);
  expect(items.map(netOf)).toEqual([70, 100, 45]);
  // The row without a tax adds nothing: 30 + 12 = 42.
  expect(incomeTotals(items)).toEqual({ gross: 250, tax: 42, net: 215 });
});

test('gains and losses are summed apart, and a lot without a price lowers the mean', () => {
  const items = [
    { profit: 100, purchasePrice: 5, sellPrice: 10 },
    { profit: -30, purchasePrice: 7, sellPrice: 20 },
    { profit: 0 },
  ] as CapitalGainItem[];
  // The means divide by all three lots: (5 + 7 + 0) / 3 = 4 and (10 + 20 + 0) / 3 = 10.
  expect(capitalGainTotals(items)).toEqual({
    gains: 100,
    losses: -30,
    total: 70,
    purchasePrice: 4,
    sellPrice: 10,
  });
});
