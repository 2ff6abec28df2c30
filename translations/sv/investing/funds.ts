/*
 * Holds Swedish labels for fund pages: fees, charts, the notice for a portfolio under processing,
 * and investment styles. The objects take their type from the Finnish module, so the compiler
 * compares their keys with the Finnish ones.
 */
import type * as finnish from '../../fi/investing/funds';

/**
 * Typed as string rather than by typeof, since typeof on an unannotated string constant gives its
 * literal type, which would admit that one text alone. Properties of a plain object widen to
 * string, so typeof works for the objects below.
 */
export const funds: string = 'Fonder';

export const fund: typeof finnish.fund = {
  'distribution-title': 'Tillgångsslag',
  'fee-title': 'Arvoden och kostnader',
  managementfee: 'Förvaltningsarvode',
  performancefee: 'Avkastningsarvode',
  subscriptionfee: 'Teckningsarvode',
  redemptionfee: 'Inlösenarvode',
  'fee-description': 'Läs om hur inlösenarvodet fastställs i fondprospektet',
  'managers-title': 'Portföljförvaltare',
  cash: 'Finansiella transaktioner',
  markable: 'Kan tecknas',
  next: 'Följande teckning',
};

export const fundChart: typeof finnish.fundChart = {
  'value-title': 'Värdeutveckling',
  'historic-title': 'Historisk avkastning',
};

/**
 * The title's sentence is also the start of the longer text, so showing the two together repeats
 * it.
 */
export const fundsSection: typeof finnish.fundsSection = {
  'blocked-customer-title': 'Din portfölj är under behandling.',
  'blocked-customer-text':
    'Din fondportfölj är under behandling. Vi meddelar dig genast när du kan göra fonduppdrag.',
};

/**
 * A style's name sits under its bare key and its longer description under the same key plus
 * '-desc': 'value' goes with 'value-desc'. Seven of the eleven styles have such a pair;
 * 'diversified-alternate', 'diversified-interest', 'diversified' and 'real-estate' have a name
 * only, so code that appends '-desc' must handle those four. 'interest' means short-term interest
 * investments, which is distinct from 'diversified-interest'.
 */
export const investmentStyle: typeof finnish.investmentStyle = {
  'diversified-equity': 'Diversifierade aktieplaceringar',
  value: 'Värdeplacering',
  dividend: 'Placering i utdelningsbolag',
  growth: 'Placering i tillväxtbolag och små bolag',
  interest: 'Korta ränteplaceringar',
  company: 'Placeringar i företagslån',
  combined: 'Kombinationslösningar',
  'diversified-alternate': 'Diversifierade alternativa placeringar',
  'diversified-interest': 'Diversifierade ränteplaceringar',
  diversified: 'Diversifierade placeringar',
  'real-estate': 'Fastighetsplaceringar',
  'value-desc':
    'Värdeplacering bygger på att priset på och värdet av en aktie eller ett bolag är två olika saker. Våra portföljförvaltare söker de bästa värdebolagen till våra värdefonder i Finland, Skandinavien och det tyskspråkiga Europa.',
  'dividend-desc': 'Placeringsfond för den som uppskattar ett stabilt kassaflöde',
  'growth-desc':
    'Små och medelstora bolag erbjuder betydande värdeökningspotential om de växer framgångsrikt eller till exempel via företagsköp.',
  'diversified-equity-desc':
    'Vi justerar aktivt viktningarna i de diversifierade placeringarna såväl geografiskt som i förhållande till branscher, bolagsstorlek och olika teman.',
  'interest-desc': 'Korta ränteplaceringar erbjuder en jämn avkastning, stabilitet och likviditet.',
  'company-desc':
    'Placeringar i företagslån ger vanligtvis en högre avkastning jämfört med kortsiktiga ränteplaceringar.',
  'combined-desc':
    'I kombinationslösningar utgår vi från att placeringarna diversifieras både geografiskt och mellan olika tillgångsslag.',
};
