/*
 * Describes the columns of the two profit lists as data: a label, a weight and a function that
 * turns a row into text. Plain sums go through the formatter that the function gets as its second
 * argument, while pairs of value and price are worded by formatValueAndPrice. The detail of a
 * capital gain takes its fields from the same table as the list, so a change to a column shows in
 * both.
 */
import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import { getChangeColor } from '@core/constants/Colors';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import { formatNumber } from '@core/helpers/formatNumbers';
import type { ReportField } from '../lists/reportField';
import { portfolioName, securityName } from '../reportNames';
import { formatValueAndPrice, grossOf, netOf } from './profitAmounts';

/**
 * Reads the names from the row itself, which both kinds of row carry, so one definition serves
 * both lists.
 */
const portfolio = { label: 'portfolio.text', weight: 1.27, value: portfolioName } as const;
const security = { label: 'security', weight: 1.03, value: securityName } as const;

/**
 * Has a name of its own because capitalGainDetailFields finds it by identity: a spread copy in the
 * table would no longer be left out.
 */
const costAssumption: ReportField<CapitalGainItem> = {
  label: 'report.acquisition-cost-assumption',
  weight: 1.03,
  isNumber: true,
  // An assumption of 0 gives an empty cell, just as a missing one does.
  value: ({ purchaseCostAssumption }, money) => (purchaseCostAssumption ? money(purchaseCostAssumption) : ''),
};

export const capitalGainFields: readonly ReportField<CapitalGainItem>[] = [
  portfolio,
  security,
  { label: 'report.pcs', weight: 0.45, isNumber: true, value: (item) => formatNumber(item.amount) },
  {
    label: 'report.acquisition-period',
    isNumber: true,
    value: (item) => formatDateWithoutLeadingZeros(item.purchaseDate),
  },
  {
    label: 'report.delivery-time',
    weight: 0.93,
    isNumber: true,
    value: (item) => formatDateWithoutLeadingZeros(item.transactionDate),
  },
  {
    label: 'report.purchase-value-price',
    weight: 1.02,
    isNumber: true,
    // A value of 1234 at a price of 12.5 reads "1 234,00 € /" with "12,50 €" on the line below.
    value: (item) => formatValueAndPrice(item.purchaseValue, item.purchasePrice),
  },
  {
    label: 'report.surrender-value-price',
    weight: 1.04,
    isNumber: true,
    value: (item) => formatValueAndPrice(item.sellValue, item.sellPrice),
  },
  {
    label: 'report.profit-acquisition-cost',
    weight: 1.03,
    isNumber: true,
    value: (item, money) => money(item.profitCosts),
  },
  costAssumption,
  {
    label: 'report.profit-loss',
    weight: 0.95,
    isNumber: true,
    value: (item, money) => money(item.profit),
    color: (item) => getChangeColor(item.profit),
  },
];

/** A detail leaves out the assumption where none was made. */
export const capitalGainDetailFields = (item: CapitalGainItem) =>
  capitalGainFields.filter((field) => field !== costAssumption || item.purchaseCostAssumption);

/**
 * Gross and net come from grossOf and netOf, which incomeTotals sums as well, so rows and totals
 * treat interest alike.
 */
export const profitFields: readonly ReportField<ProfitItem>[] = [
  portfolio,
  {
    label: 'report.event-date',
    weight: 1.2,
    value: (item) => formatDateWithoutLeadingZeros(item.transactionDate),
  },
  { label: 'report.term', weight: 1.1, value: (item) => formatDateWithoutLeadingZeros(item.paymentDate) },
  { label: 'report.event', weight: 1.4, value: (item) => item.transactionTypeName },
  security,
  { label: 'portfolio.total', isNumber: true, value: (item, money) => money(grossOf(item)) },
  {
    label: 'report.withholding-tax',
    weight: 1.1,
    isNumber: true,
    value: (item, money) => money(item.advanceTax),
  },
  { label: 'report.net', isNumber: true, value: (item, money) => money(netOf(item)) },
];
