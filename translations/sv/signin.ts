/*
 * Supplies the Swedish texts for logging in, the greeting on the front page and the use of face or
 * fingerprint recognition.
 */
import type * as finnish from '../fi/signin';

/**
 * `title` and `login` read alike but are separate keys, so a heading and a button can be worded
 * apart.
 */
export const signin: typeof finnish.signin = {
  title: 'Logga in',
  login: 'Logga in',
  'forget-credentials': 'Har du glömt din inloggning eller ditt lösenord?',
  'use-tupas': 'Logga in här med dina bankuppgifter.',
  join: 'Bli kund',
  'customer-info-not-found': 'Inga kunduppgifter hittades',
  'not-yet-customer': 'Enligt dina identifikationsuppgifter är du tills vidare inte kund hos oss.',
  'sent-verification-code': 'Du har fått en bekräftelsekod per sms. Logga in genom att mata in koden.',
};

export const frontpage: typeof finnish.frontpage = {
  title: 'Hej',
};

/**
 * Face and fingerprint each have a login text and a question about future use;
 * `may-change-later-modal` suits both.
 */
export const authentication: typeof finnish.authentication = {
  'face-id': 'Logga in med ansiktsigenkänning',
  fingerprint: 'Logga in med ditt fingeravtryck',
  'ask-face-id': 'Vill du logga in med ansiktsigenkänning i framtiden?',
  'ask-fingerprint': 'Vill du logga in med fingeravtrycksigenkänning i framtiden?',
  'may-change-later-modal': 'Du kan ändra dig senare',
};
