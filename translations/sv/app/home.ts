/*
 * Swedish texts for the home view: greetings, what has changed since the last visit, and the steps
 * towards a first investment. Each table takes its type from the Finnish one, so keys are added or
 * removed in both languages together.
 */
import type * as finnish from '../../fi/app/home';

export const greeting: typeof finnish.greeting = {
  hi: 'Hejsan',
  morning: 'God morgon',
  hello: 'Goddag',
  'hello-moi': 'Hejsan',
  greeting: 'Hej',
  evening: 'God kväll',
  'good-evening': 'God afton',
};

/**
 * {{date}} opens the sentence and is followed by "sedan", so it needs a length of time and not a
 * calendar date: "3 dagar" gives "3 dagar sedan ditt senaste besök". The nesting under tuotto is
 * part of the type and cannot be flattened here alone. Its 20-year horizon is fixed text.
 */
export const lastVisit: typeof finnish.lastVisit = {
  lastvisit: '{{date}} sedan ditt senaste besök',
  'portfolio-development': 'Portföljens utveckling sedan senast',
  tuotto: {
    profit: 'AVKASTNING',
    watch: 'Se hur det månatliga placeringsbeloppet påverkar den uppskattade avkastningen på 20 år',
  },
  'impact-link': 'Förverkligad minskning av CO₂-utsläpp',
};

/**
 * The texts cover two situations: a customer who still has to identify with bank codes before
 * completing the portfolio, and one who can go on to study it and invest.
 */
export const firstInvestment: typeof finnish.firstInvestment = {
  identification:
    'Identifiera dig ännu med dina bankkoder så kan du fullborda din portfölj. Identifieringen är inte bindande på något vis.',
  'portfolio-almost-ready': 'Toppen! Din portfölj är nästan färdig.',
  'start-investing':
    'När du börjar placera sätter vår tjänst ihop en personlig portfölj av förmånliga indexfonder åt dig. Våra algoritmer håller portföljen i balans.',
  'know-your-portfolio': 'Studera din portfölj och gör din första placering.',
  'make-first-invest': 'Gör din första placering',
  'your-portfolio': 'Din portfölj',
  'investment-counter': 'Placeringsräknare',
  'investment-counter-description':
    'Söker du ännu ett lämpligt startbelopp? Funderar du på om en engångsplacering eller månadssparande passar dig bäst? Med räknaren hittar du det bästa sättet att placera och får en avkastningsprognos för din egen risknivå.',
  'your-invest': 'Dina placeringar',
};
