/**
 * Finnish texts for signing in, the greeting, and biometric login. fiTranslation takes signin and
 * frontpage out of the namespaces by name and places them ahead of the app texts, so those two
 * keys must remain available there.
 */
export const signin = {
  title: 'Kirjaudu sisään',
  login: 'Kirjaudu',
  'forget-credentials': 'Unohditko tunnuksesi tai salasanasi?',
  'use-tupas': 'Kirjaudu tästä pankkitunnuksilla.',
  join: 'Tule asiakkaaksi',
  'customer-info-not-found': 'Asiakastietoja ei löytynyt',
  'not-yet-customer': 'Tunnistautumistietojesi perusteella et ole vielä asiakkaamme.',
  'sent-verification-code':
    'Sinulle on lähetetty varmistuskoodi tekstiviestillä numeroosi. Kirjaudu sisään syöttämällä koodi.',
};

export const frontpage = {
  title: 'Tervehdys',
};

/**
 * Face and fingerprint each have a login label and a question about using the method from now on;
 * the note that the choice can be changed later names neither, so it fits both.
 */
export const authentication = {
  'face-id': 'Kirjaudu kasvotunnistuksella',
  fingerprint: 'Kirjaudu sormenjäljellä',
  'ask-face-id': 'Haluatko jatkossa kirjautua kasvotunnistuksella?',
  'ask-fingerprint': 'Haluatko jatkossa kirjautua sormenjälkitunnistuksella?',
  'may-change-later-modal': 'Voit muuttaa mieltäsi myöhemmin',
};
