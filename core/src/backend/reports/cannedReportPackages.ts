/*
 * Holds one canned report order, sent every three months, whose subscriptions are the first three
 * defaults, taken once when the module loads.
 */
import { type ReportPackage, reportSubscriptionsDefault } from './reportOrder';

export const cannedReportPackages: ReportPackage[] = [
  {
    id: 301,
    customerId: '125849',
    targetCustomerId: '125849',
    delivery: 'EveryThreeMonths',
    deliveryDay: 1,
    deliveryMonth: null,
    message: 'Neljännesvuoden raportit',
    receivers: [{ email: 'aino@kovra.example', token: '' }],
    subscriptions: reportSubscriptionsDefault().slice(0, 3),
    addDelay: false,
    format: 'Pdf',
    level: 'Aggregated',
  },
];
