/*
 * Swedish texts for the investment calculator, with their keys tied to the Finnish table by its
 * type. The import is type-only and vanishes at compile time, so it brings no Finnish text in at
 * run time.
 */
import type * as finnish from '../../fi/app/calculator';

/**
 * The type compares keys, not the placeholders inside the strings, so a misspelt {{value}} would
 * still compile. Amounts come in two forms: savedprincipal includes the figure, so 5000 gives
 * "SPARAT KAPITAL 5000 €", while 'saved-principal-title' is the bare heading. The value in
 * valuewithyield is a percentage, not euros. In 'risk-description', {{riskText}} follows "du", so
 * its phrase must start with a verb and have no subject: "tål risker" gives "du tål risker".
 */
export const calculator: typeof finnish.calculator = {
  headerquestion: 'Hur mycket har du tänkt placera?',
  monthlyinvestment: 'Månatlig placering',
  oneoffinvestment: 'Engångsplacering',
  investmenthorizon: 'Placeringstid',
  addcurrentinvestments: 'Beakta mina nuvarande placeringar i räknaren',
  additionalpurchase: 'Gör en tilläggsplacering',
  estimatedyield: 'Uppskattad avkastning',
  age: 'ålder {{value}}år',
  year: 'År {{value}}',
  totalassets: 'TOTALA TILLGÅNGAR {{value}}  €',
  savedprincipal: 'SPARAT KAPITAL {{value}} €',
  valuewithyield: 'AVKASTNING PÅ KAPITALET ({{value}} %)',
  risklevel: 'Risknivå',
  yield: 'AVKASTNING',
  compliancetext:
    'Räknarens förväntade avkastning baserar sig på den långsiktiga avkastningen för en portfölj som följer din placeringsplan. Den bygger på historisk avkastning och är inget löfte om framtida avkastning. Skatter och förvaltningsarvode har inte beaktats. Prognosen är teoretisk, och den verkliga avkastningen kan avvika betydligt från den åt båda hållen. Räknarens siffror är varken en placeringsrekommendation eller placeringsrådgivning.',
  recommended: 'Rekommenderad',
  'maximum-risklevel': 'Utgående från dina svar är den högsta tillåtna risknivån {{value}}.',
  'higher-than-recommended': 'Högre risknivå än vad som rekommenderas',
  'lower-than-recommended': 'Lägre risknivå än vad som rekommenderas',
  'risk-tolerant': 'tål risker',
  'risk-seeking': 'vill ta risker',
  'risk-taker': 'undviker risker',
  'risk-description':
    'Dina svar ger vid handen att du {{riskText}}. Du kan när som helst finjustera din risknivå inom ramen för den variationsintervall som vi skräddarsytt för dig.',
  'total-title': 'TOTALA TILLGÅNGAR',
  'saved-principal-title': 'SPARAT KAPITAL',
  'for-profit': 'AVKASTNING PÅ KAPITALET',
  'co2-compensation': 'UTSLÄPPSMINSKNING',
};
