/*
 * Describes the columns of the three transaction lists and the fields of the cash detail. Fields
 * used in several lists are defined once, and a list spreads them to add a weight of its own. The
 * detail of Paid and Open events uses the list's fields unchanged, while cash events have a
 * separate order for it.
 */
import type { Transaction } from '@core/backend/reports/transactionReport';
import { formatDateWithoutLeadingZeros } from '@core/helpers/formatDates';
import type { ReportField } from '../lists/reportField';
import { portfolioName, reasonText, securityName, transactionType } from '../reportNames';

type Field = ReportField<Transaction>;

/**
 * A transaction holds its portfolio as a nested object, unlike a profit row, which has the names
 * on itself.
 */
const portfolio: Field = { label: 'portfolio.text', value: (row) => portfolioName(row.portfolio) };
const security: Field = { label: 'security', value: securityName };
const paymentDate: Field = {
  label: 'report.term',
  value: (row) => formatDateWithoutLeadingZeros(row.paymentDate),
};

/**
 * Spreading copies the shared field, so the weight given here does not reach the other lists.
 */
export const paidFields: readonly Field[] = [
  { ...portfolio, weight: 1.4 },
  { label: 'report.event', weight: 0.9, value: transactionType },
  { ...security, weight: 1.5 },
  {
    label: 'report.event-date',
    weight: 1.2,
    value: (row) => formatDateWithoutLeadingZeros(row.transactionDate),
  },
  { label: 'report.pcs', weight: 0.6, isNumber: true, value: (row) => String(row.amount ?? '') },
  {
    label: 'reportTransaction.pcs-price',
    weight: 0.8,
    isNumber: true,
    // Where the price or its report currency is missing, the formatter gets undefined.
    value: (row, money) => money(row.price?.reportCurrency?.value),
  },
  { label: 'portfolio.total', isNumber: true, value: (row, money) => money(row.value) },
  { label: 'reportBox.expenses', weight: 0.8, isNumber: true, value: (row, money) => money(row.fees) },
  { label: 'report.net', isNumber: true, value: (row, money) => money(row.totalValue) },
];

/**
 * Shows the payment date alone, where the paid list has the transaction date.
 */
export const openFields: readonly Field[] = [
  { ...portfolio, weight: 4 },
  { label: 'reportTransaction.event-type', weight: 2, value: transactionType },
  { ...security, weight: 3 },
  { ...paymentDate, weight: 2 },
  {
    label: 'reportTransaction.total-value',
    weight: 2,
    isNumber: true,
    value: (row, money) => money(row.totalValue),
  },
];

/**
 * Carries its weight already, since no list but the cash ones uses it.
 */
const reason: Field = { label: 'reportTransaction.reason-code', weight: 3, value: reasonText };
/**
 * The common end of the cash list and the cash detail; a field added here appears in both.
 */
const cashRest: readonly Field[] = [
  { label: 'steps.sum', weight: 2, isNumber: true, value: (row, money) => money(row.amount) },
  { label: 'reportTransaction.definition', weight: 2, value: (row) => row.note },
];

/**
 * The reason stands before the date here, and the other way round in the detail.
 */
export const cashFields: readonly Field[] = [
  { ...portfolio, weight: 4 },
  reason,
  { ...paymentDate, weight: 2 },
  ...cashRest,
];
/** A detail tells the day before the reason. */
export const cashDetailFields: readonly Field[] = [portfolio, paymentDate, reason, ...cashRest];
