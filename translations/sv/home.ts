/*
 * Supplies the Swedish texts for the home view: greetings, notices about deposits and identity
 * documents, and prompts to invest. It is a flat set of strings checked against the Finnish
 * object's type.
 */
import type * as finnish from '../fi/home';

/**
 * The {{value}} in notification-box-body stands for the amount still missing, not the minimum
 * itself: with a minimum of 1 000 and 400 paid in, the sentence needs 600. The {{date}} tokens in
 * the identity card texts come right before the full stop, so the inserted date should not bring
 * its own.
 */
export const home: typeof finnish.home = {
  'action-box-update': 'Uppdatera uppgifterna',
  'contract-update-text': 'Dina kunduppgifter måste uppdateras. Det tar bara några minuter.',
  'notification-box-title': 'Hoppsan!',
  'notification-box-body':
    'Du har gjort en placering som understiger minimibeloppet. Det saknas ännu {{value}} för att du ska nå upp till minimiplaceringen i portföljen. Vi inleder handeln genast när det belopp som behövs finns i din portfölj.',
  'notification-box-good-news-title': 'Goda nyheter!',
  'notification-box-good-news-body': 'Din placering har mottagits. Dina pengar placeras inom några dagar.',
  'greeting-text': 'Välkommen',
  'identity-card-update-expired': 'Giltighetstiden för ditt identitetsbevis har gått ut {{date}}.',
  'identity-card-update-going-to-expire': 'Giltighetstiden för ditt identitetsbevis har gått ut {{date}}.',
  'impact-box-is-digi': 'Öka impact-effekten av din portfölj med en tilläggsplacering',
  'impact-box-non-digi': 'Studera impact-investeringarna i din portfölj',
  'first-invest': 'Gör din första placering eller börja månadsspara',
  'push-notifications': 'Push-meddelanden',
  'push-content': 'Vi meddelar dig till exempel om det sker betydande förändringar i din portfölj.',
  'welcome-first-invest': 'Välkommen! Du kan göra en första placering när som helst.',
  welcome: 'Välkommen!',
};
