/*
 * Names the monthly, yearly and tax reports of the archive in Swedish, along with the text shown
 * when there are none yet. All texts lie on one level, and translations.test.ts expects 24 of them
 * under `reportArchive`.
 */
import type * as finnish from '../fi/reportArchive';

/**
 * `year-statement` and `year-statements` read the same because the Swedish word does not change in
 * the plural; both keys are still needed to match the Finnish object. `{{year}}` in
 * `retrospective` is filled in by the caller, for example with 2020.
 */
export const reportArchive: typeof finnish.reportArchive = {
  'monthbox-monthly-reports': 'Månadsrapporter',
  'monthbox-choose-month': 'Välj månad',
  'monthbox-monthly-report': 'Månadsrapport',
  'monthbox-account-statements': 'Kontoutdrag',
  'year-statement': 'Årskontoutdrag',
  'year-statements': 'Årskontoutdrag',
  'asset-list': 'Förteckning över tillgångar',
  'asset-lists': 'Förteckningar över tillgångar',
  'no-reports':
    'Inga rapporter har tills vidare skapats för dig. Skatterapporterna skapas under de första veckorna av året.',
  retrospective: 'Hur såg mitt placeringsår {{year}} ut och vad är utsikterna för det löpande året?',
  'yearbox-year-reports': 'Årsrapporter',
  'monthly-own': 'Månadsrapport - Egna tillgångar',
  'monthly-insurance': 'Månadsrapport - Försäkringstillgångar',
  'monthly-aggregate': 'Månadsrapport - Sammanlagda tillgångar',
  'tax-report': 'Skatterapport',
  'year-insurance': 'Årsrapport - Försäkringstillgångar',
  'year-own': 'Årsrapport - Egna tillgångar',
  'year-kupara': 'Kapitalförvaltningens årsrapport',
  'year-report': 'Årsrapport',
  'year-per-contract': 'Per avtal',
  'year-expenses': 'Kostnader för anskaffning av kapitalinkomster',
  'year-income': 'Kapitalinkomster',
  'year-property': 'Innehav årets sista dag',
  'financial-reports': 'Kapitalförvaltningsrapporter',
};
