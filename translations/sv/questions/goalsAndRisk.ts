/*
 * Holds the Swedish questions and answers that chart a customer's investing experience, goal, time
 * horizon and tolerance for loss. Each group pairs a question or title with its answers, keyed by
 * meaning rather than by position or score. No weighting or order is enforced here, so a reworded
 * answer changes what the customer agrees to without changing the key under which it is found.
 */
import type * as finnish from '../../fi/questions/goalsAndRisk';

/**
 * In lossToleranceBehaviour, {{drop}} is the value left after the fall, not the size of the fall.
 * With value 10 000 and drop 8 000 the sentence matches loss-tolerance-behaviour-question, which
 * has those amounts written in; passing 2 000 as drop would describe an 80 % loss instead of 20 %.
 * In illiquidAssetsAllowed, none means that no illiquid holdings are accepted, so its text demands
 * that everything can be turned into cash without delay. The \n\n in the investmentGoal
 * question-info separates two paragraphs and shows as a break only where line breaks are
 * preserved.
 */
export const goalsAndRisk: typeof finnish.goalsAndRisk = {
  investmentExperience: {
    title: 'Hur skulle du beskriva din erfarenhet som placerare?',
    'very-experienced': 'Jag har lång erfarenhet som placerare och jag vet vad jag gör.',
    experienced: 'Jag har placerat i många olika typer av placeringsinstrument redan en längre tid.',
    'some-experience': 'Jag har redan flera placeringar.',
    'first-timer': 'Jag är en nybörjare.',
  },
  discretionaryAssetManagementFamiliarity: {
    question: 'Känner du till begreppet diskretionär kapitalförvaltning?',
    'has-invested': 'Ja, jag har gjort en placering',
    knows: 'Jag vet vad det handlar om',
    'does-not-know': 'Nej',
  },
  investmentGoal: {
    question: 'Vilket alternativ överensstämmer bäst med ditt placeringsmål?',
    'question-info':
      'Risk och avkastning går hand i hand. Ju högre den förväntade avkastningen är, desto högre är risken och desto mer varierar placeringarnas värde.\n\nFrågan gäller placeringsmålet för de tillgångar som förvaltas i vår tjänst.',
    'maximum-gains': 'Jag vill ha en så hög avkastning som möjligt med hög risk.',
    'gains-with-risk': 'Jag vill ha en bra avkastning, och jag accepterar en betydande risk.',
    'stable-returns': 'Jag vill ha en stabil avkastning med rimlig risk.',
    'safeguard-from-loss': 'Jag vill trygga att mina tillgångar inte sjunker i värde.',
  },
  investmentHorizon: {
    question: 'För hur lång tid har du planerat att placera dina tillgångar?',
    'question-info':
      'Placeringshorisonten avgör i hög grad vilken risknivå som rekommenderas: Ju längre din placeringshorisont är, desto större risker lönar det sig i princip att ta.',
    'portfolio-growth':
      'Jag planerar att utöka portföljens storlek regelbundet – jag är en mycket långsiktig placerare.',
    'nothing-specific':
      'Jag har inget särskilt användningsändamål i sikte för de medel jag placerat – jag kan tänka mig att placera även på lång sikt.',
    trial: 'Jag har tänkt placera en tid, närmast i experimentsyfte.',
    'sell-soon-to-buy-something':
      'Jag kan bli tvungen att sälja mitt innehav inom kort för att finansiera en viktig anskaffning',
  },
  lossTolerance: {
    question: 'Hur väl tror du att du tolererar sjunkande kurser eller negativa nyheter?',
    understand: 'Jag inser att sådant hör till placerarens vardag, så det gör mig inte alls nervös',
    'no-worry': 'Jag skulle inte bli särskilt orolig',
    nervous: 'Det kan hända att jag skulle bli nervös',
    'loss-of-sleep': 'Jag skulle förlora nattsömnen',
  },
  lossToleranceBehaviour: {
    question:
      'Hur tror du att du skulle reagera om värdet på din placeringsportfölj sjönk från {{value}} euro till {{drop}} euro?',
    'invest-more': 'Jag skulle göra en tilläggsplacering',
    hold: 'Jag skulle inte ändra något i mina placeringar',
    'sell-some': 'Jag skulle sälja en del av mina placeringar',
    'sell-all': 'Jag skulle sälja alla mina placeringar',
    'no-idea': 'Jag skulle bli helt rådlös',
  },
  'loss-tolerance-behaviour-question':
    'Hur tror du att du skulle reagera om värdet på din placeringsportfölj sjönk från 10 000 euro till 8 000 euro?',
  shareTo: {
    question:
      'En hur stor del av dina placeringstillgångar planerar du att överföra eller har du redan överfört till oss?',
    majority: 'Största delen',
    'less-than-half': 'Mindre än hälften',
    'minor-part': 'En obetydlig del',
  },
  illiquidAssetsAllowed: {
    question:
      'Godkänner du att din portfölj fylls också med placeringsobjekt som inte kan säljas omedelbart?',
    'all-allowed':
      'De medel som jag överfört till tjänsten kan placeras i de ovannämnda objekten t.o.m. i sin helhet',
    'some-allowed': 'En del av de medel som jag överfört till tjänsten kan vara bundna en längre tid.',
    none: 'Alla mina placeringar ska kunna omvandlas till pengar utan dröjsmål.',
  },
};
