/*
 * Collects the Swedish labels for transaction and profit reports in six separate exports, several
 * of them with a single text. Each export is checked against the Finnish export of the same name,
 * so a new label has to be added to the same object in both languages.
 */
import type * as finnish from '../fi/reports';

/**
 * Long compound words carry a hyphen and a `\n` at the point where they may break, as in
 * "Förskotts-" followed by "innehållning". The hyphen is part of the string and shows even where
 * the line break is not kept, so these labels suit narrow headings and not running text.
 */
export const report: typeof finnish.report = {
  'load-events': 'Ladda ner transaktioner',
  'search-by-security-name': 'Sök enligt värdepapprets namn',
  'search-by-event-type': 'Sök enligt transaktionstyp',
  'capital-gain': 'Överlåtelsevinster/-förluster',
  profit: 'Ackumulerad avkastning',
  'profit-total': 'Vinst sammanlagt',
  'loss-total': 'Förlust sammanlagt',
  'profit-loss': 'Vinst/förlust',
  'mid-price': 'Medelpris (Ansk./Överl.)',
  'withholding-tax': 'Förskotts-\ninnehållning',
  net: 'Netto',
  showing: 'Visas',
  'event-date': 'Transaktionsdag',
  term: 'Betalningsdag',
  event: 'Transaktion',
  pcs: 'st.',
  'acquisition-period': 'Anskaffnings-\ndatum',
  'delivery-time': 'Överlåtelse-\ndatum',
  'purchase-value-price': 'Anskaffnings-\nvärde och anskaffnings-\npris',
  'surrender-value-price': 'Överlåtelse-\nvärde och överlåtelse-\npris',
  'profit-acquisition-cost': 'Anskaffnings-\nutgift för vinst',
  'acquisition-cost-assumption': 'Presumtiv anskaffnings-\nutgift',
  'interest-payment': 'Räntebetalning',
  'aftermarket-credit': 'Eftermarknadsgottgörelse',
  open: 'Öppet',
};

/**
 * `pcs-price` is the price of one unit, whereas `total-value` is the value of the whole
 * transaction.
 */
export const reportTransaction: typeof finnish.reportTransaction = {
  'reason-code': 'Orsakskod',
  definition: 'Förklaring',
  'total-value': 'Totalt värde',
  'pcs-price': 'A-pris',
  reinforcements: 'Bekräftelser',
  'event-type': 'Transaktionstyp',
  'portfolio-events': 'Portföljtransaktioner',
  'cash-events': 'Penningtransaktioner',
  'open-events': 'Öppna transaktioner',
};

export const selector: typeof finnish.selector = {
  'search-by-reason-code': 'Sök enligt orsakskod',
};

export const reports: typeof finnish.reports = {
  'new-report-order': 'Ny rapportbeställning',
  coupon: 'Kupong',
};

export const purchaselots: typeof finnish.purchaselots = {
  'acquisition-date': 'Anskaffningsdatum',
};

export const transactionTypeName: typeof finnish.transactionTypeName = {
  'insurance-fee': 'Förvaltningsavgift för försäkring',
};
