/*
 * Holds short Swedish labels for the menu, for navigation titles and for the steps of payment and
 * customer creation.
 */
import type * as finnish from '../fi/navigation';

export const menu: typeof finnish.menu = {
  frontpage: 'Startsida',
  portfolio: 'Innehav',
  impact: 'Impact',
  reports: 'Rapporter',
  information: 'Egna uppgifter',
  faq: 'Ofta ställda frågor',
  'monthly-calculator': 'Kalkylator för månadssparande',
  'report-orders': 'Rapportbeställningar',
  'report-archive': 'Rapportarkiv',
  logout: 'Logga ut',
};

/**
 * Imported by name, this hides the browser's global navigator in the importing module;
 * globalThis.navigator still reaches the platform object.
 */
export const navigator: typeof finnish.navigator = {
  test: 'Testa',
  username: 'Användarnamn för inloggning',
  'payment-info': 'Betalningsuppgifter',
  'to-login': 'Till inloggningen',
  'expense-report': 'Kostnadsrapport',
};

/**
 * Labels are looked up by key, so their order here does not set the order of the steps.
 */
export const steps: typeof finnish.steps = {
  way: 'Metod',
  sum: 'Summa',
  payment: 'Betalning',
  'due-date': 'Förfallodag',
  confirmation: 'Bekräftelse',
  finalize: 'Slutfört',
  'customer-creation': 'Skapa en kundrelation',
  'invest-plan': 'Placeringsplan',
  'first-investment': 'Placera',
};
