/*
 * Holds the formatting helpers to exact texts, one row for each edge: halves, values that round to
 * zero, missing input and the limit between units. The formatters run while the tables are built,
 * so an exception in one stops the whole file and not just its row. Money and percentages treat
 * negative halves differently: toFixed turns -0.125 into -0.13, while Math.round takes -12.5 to
 * -12 and so gives -0.12.
 */
import { formatCo2Kilos } from './formatImpact';
import {
  formatCurrency,
  formatCurrencyNoDecimal,
  formatCurrencyWithoutCents,
  formatCurrencyWithPrefix,
  formatNumber,
  formatQuantity,
} from './formatNumbers';
import {
  formatFundProfit,
  formatPercentageFromDecimal,
  formatPercentageFull,
  formatPercentageTwoDecimal,
  toFullPercentage,
  toFullPercentageText,
} from './formatPercentages';
import { formatAssetCategoryName, formatIban } from './formatTexts';

/**
 * Non-breaking spaces look like ordinary ones in an editor, so rows that expect them say so
 * through this helper.
 */
const unbroken = (text: string) => text.split(' ').join('\u00a0');

// 1.115 is stored slightly below its written value and therefore goes down to 1,11.
test.each([
  ['cents', formatCurrency(1234.5), unbroken('1 234,50 €')],
  ['a whole amount', formatCurrency(1234), unbroken('1 234 €')],
  ['cents asked for', formatCurrency(1234, true), unbroken('1 234,00 €')],
  ['millions below zero', formatCurrency(-1000000.891), unbroken('-1 000 000,89 €')],
  ['six digits below zero', formatCurrency(-123456), unbroken('-123 456 €')],
  ['almost a euro', formatCurrency(0.999), unbroken('1 €')],
  ['stored below the halfway point', formatCurrency(1.115), unbroken('1,11 €')],
  ['exactly halfway below zero', formatCurrency(-0.125), unbroken('-0,13 €')],
  ['less than a cent', formatCurrency(-0.004), '0 €'],
  ['a missing amount', formatCurrency(undefined), '0 €'],
  ['no number, cents asked for', formatCurrency(NaN, true), '0,00 €'],
  ['a gain', formatCurrencyWithPrefix(12), unbroken('+12 €')],
  ['rounded to euros', formatCurrencyWithoutCents(-2.5), unbroken('-2 €')],
  ['a loss of some cents in euros', formatCurrencyNoDecimal(-0.4), unbroken('0 €')],
])('money: %s', (_, text, expected) => expect(text).toBe(expected));

// 16.1 × 100 comes out a little above 1610 and would be raised to 16,11 without the inner
// rounding, while 12.3401 truly exceeds 1234 hundredths. The whole percentage goes from 2.499 to
// 2.5 and then to 3. A fraction is rounded to whole percent before its decimals are written, hence
// 12,00 for 0.1234.
test.each([
  ['number', formatNumber(1000000.891), '1 000 000,89'],
  ['number with one decimal', formatNumber(0.5), '0,50'],
  ['quantity that multiplying would raise', formatQuantity(16.1), '16,10 kpl'],
  ['quantity rounded up', formatQuantity(12.3401), '12,35 kpl'],
  ['percentage halfway below zero', formatPercentageTwoDecimal(-0.125), '-0,12'],
  ['tiny loss', formatPercentageTwoDecimal(-0.004), '0,00'],
  ['fund profit', formatFundProfit(12.3456, true), '+12,35 %'],
  ['whole percentage, rounded twice', formatPercentageFull(2.499), '3'],
  ['tiny whole percentage below zero', formatPercentageFull(-0.4), '0'],
  ['percentage of a fraction', formatPercentageFromDecimal(0.1234, 2), '12,00 %'],
  ['slice of a tiny share', toFullPercentage(0.3), 2],
  ['label of a tiny share', toFullPercentageText(0.3), '< 1'],
  ['label of no share', toFullPercentageText(0), '0'],
  ['tonnes', formatCo2Kilos(12345), unbroken('12 t')],
  ['ten tonnes', formatCo2Kilos(10000), unbroken('10 000 kg')],
  ['account number', formatIban('FI21 12345600000785'), 'FI21 1234 5600 0007 85'],
  ['old account number', formatIban('123456-785'), '123456-785'],
  ['category', formatAssetCategoryName('Osakkeet - Suomi'), 'Suomi'],
])('%s', (_, shown, expected) => expect(shown).toBe(expected));
