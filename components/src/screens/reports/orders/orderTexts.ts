/*
 * Turns option tables and orders into texts for dropdowns and lists. It uses the shared
 * translation object and no hook, so it also works outside components, and a text keeps the
 * language of the moment it was made.
 */
import type { ReportOrder } from '@core/backend/reports/reportOrder';
import { type Option, REPORT_DELIVERY_OPTIONS, REPORTS } from '@core/backend/reports/reportOrderOptions';
import { translation } from '@core/language/translation';

/** Names of days take the day. */
export const withTexts = <Value extends string | number>(options: readonly Option<Value>[]) =>
  options.map(({ label, value }) => ({ value, label: translation.t(label, { day: value }) }));

/** What a list says about an order. */
export function describeOrder({ selectedReports, delivery, receivers }: ReportOrder) {
  // Filtering the table, not the selection, gives the same order of names however the reports were
  // picked.
  const names = REPORTS.filter(({ reportType }) => selectedReports.includes(reportType))
    .map(({ name }) => translation.t(name))
    .join(', ');
  // A frequency without an option is not found, and gives an empty text below.
  const frequency = REPORT_DELIVERY_OPTIONS.find(({ value }) => value === delivery);
  const isSingle = selectedReports.length === 1;
  return {
    title: isSingle ? names : translation.t('reportOrder.report-package'),
    reports: isSingle ? '' : names,
    frequency: frequency ? translation.t(frequency.label) : '',
    receivers: receivers.map(({ email }) => email).join(', '),
  };
}
