/*
 * Supplies the Swedish texts for registration and for contacting customer service, as two plain
 * constant objects. Each takes its type from its Finnish counterpart, so a key that is missing or
 * added here alone fails to compile. The type import is erased at build time and loads no Finnish
 * text.
 */
import type * as finnish from '../fi/onboarding';

/**
 * Part1 and part2 of change-phone form one sentence: part2 starts in lower case and carries the
 * full stop, so the order matters.
 */
export const onboarding: typeof finnish.onboarding = {
  'change-phone-part1': 'Du kan byta telefonnummer med dina bankkoder',
  'change-phone-part2': 'på sidan Mina uppgifter.',
  'confirm-leave-onboarding': 'Om du klickar på Avsluta lagras inte dina uppgifter.',
  'discount-code-use': 'Använd',
  'discount-code': 'Kampanjkod',
  'further-clarification': 'Begäran om tilläggsutredning',
  'further-clarification-content1':
    'På basis av dina svar måste vi avbryta registreringsprocessen, eftersom vi behöver en tilläggsutredning om myndighetskravet i fråga.',
  'further-clarification-content2':
    'Vänligen kontakta vår kundservice för att komma vidare i ärendet. Vår kundservice betjänar vardagar kl. 8–18.',
  'payment-sum-title': 'Nu kan du inleda din placeringsverksamhet!',
  'payment-sum-content':
    'Du kan antingen ta itu med att placera dina medel genast eller göra din första placering först i ett senare skede. Du kan börja månadsspara i vår tjänst.',
  'welcome-content-title':
    'Till näst skapar vi ett användarnamn och registrerar dig som användare av tjänsten.',
  'welcome-content-needs': 'För registreringen behöver du:',
  'your-account-number': 'Ditt kontonummer',
  'your-id': 'Ett identitetsbevis (pass eller fotoförsett identitetskort)',
};

/**
 * The open and email-info texts stop just before the number and the address, which must follow
 * them. The hours 8–18 also appear in further-clarification-content2, so change both together.
 */
export const customerService: typeof finnish.customerService = {
  open: 'Vår kundservice betjänar vardagar kl. 8–18 på numret',
  'email-info': 'Du når oss också per e-post på adressen',
  call: 'Ring vår kundservice',
  'send-email': 'Skicka e-post',
  'contact-customer-service': 'Kontakta vår kundservice',
};
