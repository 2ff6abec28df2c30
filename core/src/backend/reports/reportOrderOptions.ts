/*
 * Holds the choices for ordering reports by e-mail: the reports themselves, delivery rhythms and
 * days, file types and time periods. A choice pairs a label with the value that goes into the
 * order. The lists are built once, when the module loads, and are shared by their users, hence
 * readonly. The numbered days of the month serve twice, as numbers for the delivery day and as
 * text for the period of the purchase lots. `reportTimePeriods` picks the periods that suit a
 * report.
 */
import { monthNames } from '@core/constants/monthNames';
import type { TextKey } from '@core/language/translation';

/**
 * A new member also needs a row in `reportSubscriptionsDefault`: `toEditModel` walks those rows,
 * so a received subscription without one would be lost from the model.
 */
export type ReportType =
  | 'ProfitSummary'
  | 'Purchaselot'
  | 'Transactions'
  | 'OpenTransactions'
  | 'CashAccountStatements'
  | 'ProfitsOrLosses'
  | 'AccumulatedProfits';

interface ReportDescription {
  reportType: ReportType;
  name: TextKey;
  description: TextKey;
  /**
   * The flags are `true` or absent; `false` is not allowed, so a choice that is offered is written
   * in one way only.
   */
  hideFormat?: true;
  hideLevel?: true;
  hideTime?: true;
}

/** The reports that can be ordered by e-mail, with the choices that each one does not offer. */
export const REPORTS: readonly ReportDescription[] = [
  {
    reportType: 'ProfitSummary',
    name: 'reportOrder.profit-summary.title',
    description: 'reportOrder.profit-summary.description',
    hideFormat: true,
    hideLevel: true,
  },
  {
    reportType: 'Purchaselot',
    name: 'reportOrder.purchaselot.title',
    description: 'reportOrder.purchaselot.description',
  },
  {
    reportType: 'Transactions',
    name: 'reportOrder.transactions.title',
    description: 'reportOrder.transactions.description',
  },
  {
    reportType: 'OpenTransactions',
    name: 'reportOrder.open-transactions.title',
    description: 'reportOrder.open-transactions.description',
    hideFormat: true,
    hideTime: true,
  },
  {
    reportType: 'CashAccountStatements',
    name: 'reportOrder.cashAccountStatements.title',
    description: 'reportOrder.cashAccountStatements.description',
    hideFormat: true,
    hideLevel: true,
  },
  {
    reportType: 'ProfitsOrLosses',
    name: 'reportOrder.profitsOrLosses.title',
    description: 'reportOrder.profitsOrLosses.description',
  },
  {
    reportType: 'AccumulatedProfits',
    name: 'reportOrder.accumulatedProfits.title',
    description: 'reportOrder.accumulatedProfits.description',
  },
];

/**
 * `Label` is a translation key unless stated otherwise; the file types state plain text.
 */
export interface Option<Value, Label = TextKey> {
  label: Label;
  value: Value;
}

/**
 * "LastDayOfMonth" is no choice here, because the edit model holds it as "Monthly" with day 0.
 */
export const REPORT_DELIVERY_OPTIONS: readonly Option<string>[] = [
  { label: 'reportOrder.weekly', value: 'Weekly' },
  { label: 'reportOrder.monthly', value: 'Monthly' },
  { label: 'reportOrder.everyThreeMonths', value: 'EveryThreeMonths' },
  { label: 'reportOrder.everySixMonths', value: 'EverySixMonths' },
  { label: 'reportOrder.yearlySpecificDay', value: 'YearlySpecificDay' },
];

/**
 * `periodsOf` reads this list too: for these deliveries the summary and the events count from the
 * start of the year.
 */
export const DELIVERY_OPTIONS_WITH_DELAY: readonly string[] = ['EveryThreeMonths', 'EverySixMonths'];

/** The labels are no keys and show unchanged. */
export const REPORT_FILE_TYPES: readonly Option<string, string>[] = [
  { label: 'PDF', value: 'Pdf' },
  { label: 'Excel', value: 'Csv' },
];

/**
 * Values start at 1 and follow the position, so the order of the labels matters: Monday becomes 1
 * and Sunday 7, unlike `Date.getDay()`, where Sunday is 0.
 */
const numbered = (labels: readonly TextKey[]): Option<number>[] =>
  labels.map((label, index) => ({ label, value: index + 1 }));

export const REPORT_DELIVERY_WEEKDAYS: readonly Option<number>[] = numbered([
  'datetime.monday',
  'datetime.tuesday',
  'datetime.wednesday',
  'datetime.thursday',
  'datetime.friday',
  'datetime.saturday',
  'datetime.sunday',
]);

export const REPORT_DELIVERY_MONTHS: readonly Option<number>[] = numbered(monthNames);

/**
 * Lies outside the numbered days 1 to 28, so it cannot be mistaken for one. It is falsy: compare
 * with `===`, or the last day looks like no day.
 */
export const REPORT_DELIVERY_LAST_DAY_OF_MONTH = 0;
export const REPORT_DELIVERY_FIRST_DAY_OF_MONTH = 1;

/**
 * Each month has a 28th, so a numbered day exists in February too.
 */
const LAST_NUMBERED_DAY = 28;

/** In Swedish these days end in ":a", the others in ":e". */
const DAYS_WITH_OWN_ENDING = [1, 2, 21, 22];

/**
 * Gives the days 1 to 28. Day 21 gets the first label, day 11 the second, since the whole number
 * is looked up and not its last digit.
 */
const monthDays: readonly Option<number>[] = Array.from({ length: LAST_NUMBERED_DAY }, (_, index) => {
  const day = index + 1;
  const label = DAYS_WITH_OWN_ENDING.includes(day) ? 'reportOrder.firstAndsecondDay' : 'reportOrder.nthDay';
  return { label, value: day };
});

/** The label takes the day as `day`. */
export const REPORT_DELIVERY_MONTH_DAYS: readonly Option<number>[] = [
  { label: 'reportOrder.lastDayOfMonth', value: REPORT_DELIVERY_LAST_DAY_OF_MONTH },
  ...monthDays,
];

const BEGINNING_OF_OWNERSHIP = 'BeginningOfOwnership';

export const REPORT_TIME_PERIODS: readonly Option<string>[] = [
  { label: 'reportOrder.fromPreviousToNext', value: 'FromPreviousToNext' },
  { label: 'reportOrder.previousMonth', value: 'PreviousMonth' },
  { label: 'reportOrder.previousThreeMonths', value: 'PreviousThreeMonths' },
  { label: 'reportOrder.previousCalendarQuarter', value: 'PreviousCalendarQuarter' },
  { label: 'reportOrder.previousYear', value: 'PreviousYear' },
  { label: 'reportOrder.beginningOfTheYear', value: 'BeginningOfTheYear' },
  { label: 'reportOrder.beginningOfTheYearToLastMonthEnd', value: 'BeginningOfTheYearToLastMonthEnd' },
  { label: 'reportOrder.beginningOfOwnership', value: BEGINNING_OF_OWNERSHIP },
];

/**
 * The days become text because `timePeriod` is text: 15 turns into "15", which
 * `toRequestedSubscription` later sends as a "SpecificDay".
 */
export const REPORT_TIME_PERIODS_PURCHASE_SLOTS: readonly Option<string>[] = [
  { label: 'reportOrder.latest', value: 'Latest' },
  { label: 'reportOrder.lastDayOfMonth', value: 'LastDayOfMonth' },
  ...monthDays.map(({ label, value }) => ({ label, value: String(value) })),
];

const REPORTS_OF_EVENTS: readonly ReportType[] = ['AccumulatedProfits', 'ProfitsOrLosses', 'Transactions'];

/**
 * The purchase lots have a list of their own. Reports of events lose the period since the
 * beginning of ownership and keep seven of the eight; that list is new on each call, while the
 * other two are shared.
 */
export function reportTimePeriods(reportType: ReportType): readonly Option<string>[] {
  if (reportType === 'Purchaselot') return REPORT_TIME_PERIODS_PURCHASE_SLOTS;
  if (!REPORTS_OF_EVENTS.includes(reportType)) return REPORT_TIME_PERIODS;
  return REPORT_TIME_PERIODS.filter(({ value }) => value !== BEGINNING_OF_OWNERSHIP);
}
