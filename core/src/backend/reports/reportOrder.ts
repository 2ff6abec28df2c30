import { REPORT_DELIVERY_LAST_DAY_OF_MONTH, type ReportType } from './reportOrderOptions';

/** One report of an e-mailed package. */
export interface ReportSubscription {
  reportType: ReportType;
  /** In the edit model a day of the month stands here as text. */
  timePeriod: string;
  /** The day that goes with the period "SpecificDay"; some rows never carry the member. */
  timePeriodDay?: string | null;
  beginningOfOwnership: null;
  level: string | null;
  sumLevel: string | null;
  format: string;
}

export interface ReportReceiver {
  email: string;
  token: string;
}

interface PackageMembers {
  /** Absent on a new package. */
  id?: number;
  customerId: string;
  targetCustomerId: string;
  /** "LastDayOfMonth" exists on the wire only; the edit model has "Monthly" with day 0 instead. */
  delivery: string;
  deliveryDay: number | null;
  deliveryMonth: number | null;
  message: string;
  subscriptions: ReportSubscription[];
  addDelay: boolean;
  format: string;
  level: string;
}

/** A report package as the screens edit it. */
export interface ReportOrder extends PackageMembers {
  receivers: ReportReceiver[];
  selectedReports: ReportType[];
}

/** A report package as the back end sends it. */
export interface ReportPackage extends PackageMembers {
  receivers: ReportReceiver[];
}

/** A report package as the back end takes it. */
export interface ReportPackageRequest extends PackageMembers {
  receivers: string[];
  selectedReports: ReportType[];
}

const defaultRow = {
  timePeriodDay: null,
  beginningOfOwnership: null,
  level: 'Aggregated',
  sumLevel: null,
  format: 'Pdf',
};

/** A new list on each call: forms write into it. */
export const reportSubscriptionsDefault = (): ReportSubscription[] => [
  { ...defaultRow, reportType: 'ProfitSummary', timePeriod: 'BeginningOfTheYear', level: null },
  {
    reportType: 'Purchaselot',
    timePeriod: 'Latest',
    beginningOfOwnership: null,
    level: 'Aggregated',
    sumLevel: 'Security',
    format: 'Pdf',
  },
  { ...defaultRow, reportType: 'Transactions', timePeriod: 'BeginningOfTheYear' },
  { ...defaultRow, reportType: 'OpenTransactions', timePeriod: 'PreviousTwoMonths' },
  { ...defaultRow, reportType: 'CashAccountStatements', timePeriod: 'BeginningOfTheYear', level: null },
  { ...defaultRow, reportType: 'ProfitsOrLosses', timePeriod: 'PreviousMonth' },
  { ...defaultRow, reportType: 'AccumulatedProfits', timePeriod: 'PreviousMonth' },
];

function toEditedSubscription(received: ReportSubscription): ReportSubscription {
  const isDay = received.reportType === 'Purchaselot' && received.timePeriod === 'SpecificDay';
  return isDay ? { ...received, timePeriod: String(received.timePeriodDay) } : received;
}

/** All seven reports stand in the model, so that each can be chosen; `selectedReports` tells which are. */
export function toEditModel(received: ReportPackage): ReportOrder {
  const isLastDay = received.delivery === 'LastDayOfMonth';
  // One without reports or recipients must not cost the others their place in the list.
  const subscriptions = received.subscriptions ?? [];
  return {
    ...received,
    receivers: received.receivers ?? [],
    selectedReports: subscriptions.map(({ reportType }) => reportType),
    delivery: isLastDay ? 'Monthly' : received.delivery,
    deliveryDay: isLastDay ? REPORT_DELIVERY_LAST_DAY_OF_MONTH : received.deliveryDay,
    subscriptions: reportSubscriptionsDefault().map((row) => {
      const subscription = subscriptions.find(({ reportType }) => reportType === row.reportType);
      return subscription ? toEditedSubscription(subscription) : row;
    }),
  };
}
