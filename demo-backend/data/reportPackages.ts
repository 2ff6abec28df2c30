/*
 * Lists the report packages that exist at the start. Each one spreads the quarterly defaults and
 * then overrides what differs, with its subscriptions picked from the default set by report type.
 * The list is a function, so each call builds new package objects and arrays.
 */
import {
  type ReportPackage,
  type ReportSubscription,
  reportSubscriptionsDefault,
} from '@core/backend/reports/reportOrder';
import type { ReportType } from '@core/backend/reports/reportOrderOptions';

/**
 * The result follows the order of the default subscriptions, not that of the arguments. A type
 * missing from the defaults is silently left out.
 */
const subscriptions = (...types: ReportType[]): ReportSubscription[] =>
  reportSubscriptionsDefault().filter(({ reportType }) => types.includes(reportType));

const AINO = '125849';
/**
 * Mikael also orders for 700101 and 700102; there customerId and targetCustomerId differ.
 */
const MIKAEL = '492967';

/**
 * Has to be spread first in a package, or it would undo the package's own values. What a package
 * doesn't override stays: the weekly one keeps deliveryDay 1, while the one for the last day of
 * the month has to set it to null.
 */
const quarterly = {
  delivery: 'EveryThreeMonths',
  deliveryDay: 1,
  deliveryMonth: null,
  message: '',
  addDelay: false,
  format: 'Pdf',
  level: 'Aggregated',
};

/**
 * Receivers start with an empty token.
 */
const toReceivers = (...emails: string[]) => emails.map((email) => ({ email, token: '' }));

/** Who ordered what for whom when the back end starts. A package carries the id of the person who ordered it. */
export const startingPackages = (): ReportPackage[] => [
  {
    ...quarterly,
    id: 301,
    customerId: AINO,
    targetCustomerId: AINO,
    message: 'Neljännesvuoden raportit',
    receivers: toReceivers('aino@kovra.example'),
    subscriptions: subscriptions('ProfitSummary', 'Purchaselot', 'Transactions'),
  },
  {
    ...quarterly,
    id: 302,
    customerId: AINO,
    targetCustomerId: AINO,
    delivery: 'LastDayOfMonth',
    deliveryDay: null,
    message: 'Kirjanpitoa varten',
    receivers: toReceivers('tilitoimisto@lasku.example', 'aino@kovra.example'),
    subscriptions: subscriptions('Purchaselot', 'Transactions', 'OpenTransactions', 'CashAccountStatements'),
  },
  {
    ...quarterly,
    id: 303,
    customerId: AINO,
    targetCustomerId: AINO,
    delivery: 'YearlySpecificDay',
    deliveryDay: 15,
    deliveryMonth: 2,
    receivers: toReceivers('vero@lasku.example'),
    subscriptions: subscriptions('ProfitsOrLosses'),
  },
  {
    ...quarterly,
    id: 304,
    customerId: MIKAEL,
    targetCustomerId: MIKAEL,
    delivery: 'Weekly',
    message: 'Mina egna rapporter',
    receivers: toReceivers('mikael@kovra.example'),
    subscriptions: subscriptions('ProfitSummary'),
  },
  {
    ...quarterly,
    id: 305,
    customerId: MIKAEL,
    targetCustomerId: '700101',
    delivery: 'EverySixMonths',
    addDelay: true,
    message: 'Rapporter för Greta',
    receivers: toReceivers('greta@strandholm.example'),
    subscriptions: subscriptions('AccumulatedProfits'),
  },
  {
    ...quarterly,
    id: 306,
    customerId: MIKAEL,
    targetCustomerId: '700102',
    delivery: 'Monthly',
    message: 'Till bokföringen',
    receivers: toReceivers('bokforing@strandholm.example'),
    subscriptions: subscriptions('Transactions', 'CashAccountStatements'),
  },
];
