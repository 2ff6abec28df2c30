/*
 * Holds the Swedish texts for redeeming investments: choosing what to redeem, when it is carried
 * out and where the money goes.
 */
import type * as finnish from '../../fi/investing/withdrawals';

/**
 * {{phone}} here is customer service's number, whereas in the investing texts the same slot name
 * means the customer's own. {{date}} and {{account}} come last in their texts, so they can be
 * filled without changing the wording. The two 'impact-withdraw-notification' entries are a brief
 * notice and its explanation: part of that portfolio can be redeemed only four times a year, so
 * some of the money may be paid out later than the rest.
 */
export const withdraw: typeof finnish.withdraw = {
  'choose-investment':
    'Välj den placering som du vill lösa in. Inlösen genomförs den angivna dagen, och därefter överförs pengarna till ditt bankkonto. Överföringen tar vanligtvis 1–2 bankdagar.',
  'withdrawable-immediately': 'Kan lösas in genast',
  'withdrawable-later': 'Kan lösas in senare',
  'withdraw-needs-to-contact-customer-service':
    'Du har placeringar som du kan lösa in genom att kontakta vår kundservice. Du når oss per telefon på numret {{phone}}.',
  'other-investment': 'Övriga placeringar',
  'implementation-date': 'Datum för genomförande',
  'assingment-will-be-done': 'Uppdraget genomförs {{date}}',
  'sales-order': 'Säljuppdrag',
  'to-account': 'Till konto: {{account}}',
  'fund-redeem-info': 'Vi löser in tillgångarna på den dag som uppgetts i samband med tillgångarna.',
  'only-withdrawable-info':
    'Via applikationen kan man för tillfället endast lösa in placeringar som gjorts via applikationen.',
  'all-funds': 'Alla placeringar',
  'withdraw-all': 'Lös in alla',
  'all-from-app': 'Lös in alla placeringar som gjorts via applikationen',
  'impact-withdraw-notification':
    'Vänligen observera att en del av Impact-portföljen inte kan lösas in direkt.',
  'impact-withdraw-notification-2':
    'En del av Impact-portföljen kan lösas in endast fyra gånger per år och kan därför inte alltid omvandlas till pengar genast. Du kan göra inlösen nu, men en del av pengarna betalas ut först på följande möjliga inlösendag.',
  'why-withdraw': 'Varför löser du in dina placeringar?',
  'withdraw-additional-info': 'Tilläggsuppgifter om inlösen',
  'payment-received': 'Betalningen har mottagits',
};
