/*
 * Turns an edited package into the body that the back end takes. The delivery is settled first,
 * because the periods of the ready-made packages follow from it. The subscriptions then come from
 * a ready-made package if `reportOrderStore` names one, and otherwise from the selected rows of
 * the order. The result thus depends on the store as well as on the argument, and the order is
 * only read.
 */
import { reportOrderStore } from '@core/stores/reportOrderStore';
import type { ReportOrder, ReportPackageRequest, ReportSubscription } from './reportOrder';
import {
  DELIVERY_OPTIONS_WITH_DELAY,
  REPORT_DELIVERY_LAST_DAY_OF_MONTH,
  type ReportType,
} from './reportOrderOptions';

/** With a delay a report covers whole months or quarters only. */
const delayedPeriods: Readonly<Record<string, string | undefined>> = {
  Latest: 'LastDayOfMonth',
  BeginningOfTheYear: 'BeginningOfTheYearToLastMonthEnd',
  PreviousThreeMonths: 'PreviousCalendarQuarter',
};

/**
 * A further named period for the purchase lots must be added here, or its name would go out as a
 * day.
 */
const LOT_PERIODS = ['Latest', 'LastDayOfMonth'];

function toRequestedSubscription(row: ReportSubscription, addDelay: boolean): ReportSubscription {
  const { reportType, timePeriod } = row;
  // Any other period of the purchase lots is a day of the month.
  if (reportType === 'Purchaselot' && !LOT_PERIODS.includes(timePeriod)) {
    // "15" goes out as "SpecificDay" with the day "15". This returns before the delay is looked
    // at, so a delay does not move a chosen day.
    return { ...row, timePeriod: 'SpecificDay', timePeriodDay: timePeriod };
  }
  // A day that was chosen before must not go out with another period. Some rows never have the member.
  const day = 'timePeriodDay' in row ? { timePeriodDay: null } : {};
  // `day` follows `row`, so that its null wins. A period without a delayed form stays:
  // "PreviousMonth" finds nothing in the table and falls through to itself.
  return { ...row, ...day, timePeriod: (addDelay && delayedPeriods[timePeriod]) || timePeriod };
}

interface PackagePeriods {
  summary: string;
  lots: string;
  events: string;
}

function periodsOf(delivery: string, addDelay: boolean): PackagePeriods {
  if (delivery === 'Weekly') {
    return { summary: 'BeginningOfTheYear', lots: 'Latest', events: 'FromPreviousToNext' };
  }
  if (delivery === 'YearlySpecificDay') {
    return { summary: 'PreviousYear', lots: 'Latest', events: 'PreviousYear' };
  }
  // Takes both "Monthly" and "LastDayOfMonth", as the delivery may have been converted already.
  // `addDelay` has no effect here or in the branches above.
  if (!DELIVERY_OPTIONS_WITH_DELAY.includes(delivery)) {
    return { summary: 'PreviousMonth', lots: 'LastDayOfMonth', events: 'PreviousMonth' };
  }
  const sinceNewYear = addDelay ? 'BeginningOfTheYearToLastMonthEnd' : 'BeginningOfTheYear';
  return { summary: sinceNewYear, lots: addDelay ? 'LastDayOfMonth' : 'Latest', events: sinceNewYear };
}

const row = (reportType: ReportType, timePeriod: string, level: string | null, format = 'Pdf') => ({
  reportType,
  timePeriod,
  timePeriodDay: null,
  beginningOfOwnership: null,
  level,
  sumLevel: reportType === 'Purchaselot' ? 'Security' : null,
  format,
});

function rovevoPackage({ summary, lots }: PackagePeriods): ReportSubscription[] {
  // Removes the member altogether, as in the default row of the purchase lots, instead of sending
  // null.
  const { timePeriodDay: _, ...purchaseLots } = row('Purchaselot', lots, 'Aggregated');
  return [row('ProfitSummary', summary, null), purchaseLots];
}

function bookkeeperPackage(order: ReportOrder, { lots, events }: PackagePeriods): ReportSubscription[] {
  // `||` lets an empty text fall back to the default too, which `??` would not.
  const level = order.level || 'Aggregated';
  const format = order.format || 'Pdf';
  return [
    row('Purchaselot', lots, level, format),
    row('Transactions', events, level, format),
    row('OpenTransactions', 'PreviousTwoMonths', level),
    row('CashAccountStatements', events, null),
  ];
}

function subscriptionsOf(order: ReportOrder, delivery: string): ReportSubscription[] {
  const periods = periodsOf(delivery, order.addDelay);
  if (reportOrderStore.reportPackage === 'Rovevo') return rovevoPackage(periods);
  if (reportOrderStore.reportPackage === 'Bookkeeper') return bookkeeperPackage(order, periods);
  // The rows keep the order of `subscriptions`, whatever the order in `selectedReports`.
  return order.subscriptions
    .filter(({ reportType }) => order.selectedReports.includes(reportType))
    .map((subscription) => toRequestedSubscription(subscription, order.addDelay));
}

/** The body that saves an edited package. The model stays as it is, so a failed save can be tried again. */
export function toReportOrder(order: ReportOrder): ReportPackageRequest {
  // Both conditions count: a quarterly delivery with day 0 keeps its name and its 0.
  const isLastDay = order.delivery === 'Monthly' && order.deliveryDay === REPORT_DELIVERY_LAST_DAY_OF_MONTH;
  const delivery = isLastDay ? 'LastDayOfMonth' : order.delivery;
  // The spread carries `id` along, by which `reportOrderSave` tells a change from a new package.
  return {
    ...order,
    receivers: order.receivers.map(({ email }) => email),
    delivery,
    deliveryDay: isLastDay ? null : order.deliveryDay,
    subscriptions: subscriptionsOf(order, delivery),
  };
}
