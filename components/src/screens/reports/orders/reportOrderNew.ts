/*
 * Supplies what an order starts from: a blank draft, a blank receiver and the packages with a
 * fixed set of reports. The draft is made by a function, so each call reads the current ids from
 * appStore and gets arrays of its own.
 */
import { type ReportOrder, reportSubscriptionsDefault } from '@core/backend/reports/reportOrder';
import {
  REPORT_DELIVERY_FIRST_DAY_OF_MONTH,
  type ReportType,
} from '@core/backend/reports/reportOrderOptions';
import type { TextKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

/**
 * Each call makes a separate object, so editing one receiver cannot change another. The empty
 * address fails the required rule until it is filled in.
 */
export const newReceiver = () => ({ email: '', token: '' });

/** An order as it is before anything has been chosen: by whoever has signed in, for the customer in view. */
export const reportOrderNew = (): ReportOrder => ({
  customerId: String(appStore.customer.customerId),
  targetCustomerId: String(appStore.customerId),
  delivery: 'EveryThreeMonths',
  deliveryDay: REPORT_DELIVERY_FIRST_DAY_OF_MONTH,
  deliveryMonth: null,
  message: '',
  receivers: [newReceiver()],
  subscriptions: reportSubscriptionsDefault(),
  selectedReports: [],
  addDelay: false,
  format: 'Pdf',
  level: 'Aggregated',
});

/**
 * 'Custom', which ReportOrdersList sets when an order is opened, is not among these values.
 */
interface ReadyPackage {
  value: 'Rovevo' | 'Bookkeeper';
  label: TextKey;
  description: TextKey;
  /**
   * The order here does not reach describeOrder, which lists names by the REPORTS table.
   */
  reports: readonly ReportType[];
}

/** The packages whose reports are settled. */
export const readyPackages: readonly ReadyPackage[] = [
  {
    value: 'Rovevo',
    label: 'reportOrder.wealth-report-label',
    description: 'reportOrder.wealth-report-description',
    reports: ['ProfitSummary', 'Purchaselot'],
  },
  {
    value: 'Bookkeeper',
    label: 'reportOrder.bookkeeper-report-label',
    description: 'reportOrder.bookkeeper-report-description',
    reports: ['Purchaselot', 'Transactions', 'OpenTransactions', 'CashAccountStatements'],
  },
];
