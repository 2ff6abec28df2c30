/*
 * Supplies the Swedish wording that opens the questionnaire: the step label, the two
 * introductions, the age question and a few headings. The Finnish module is imported for its type
 * only, so nothing of it is loaded at run time from here.
 */
import type * as finnish from '../../fi/questions/questionnaireStart';

/**
 * `{{step}}` has to stay exactly as in the Finnish text, because translations.test.ts compares the
 * placeholders of both languages. With 2 filled in, the label reads "Fas 2".
 */
export const questionnaireStart: typeof finnish.questionnaireStart = {
  'step-title': 'Fas {{step}}',
  step1: {
    title: 'Först vill vi gärna ställa dig några frågor.',
    text: 'Vår tjänst väljer de bästa aktie- och ränteindexfonderna, det vill säga ETF-fonderna, för dig. För att vi ska kunna sätta ihop en portfölj som passar dig behöver vi information om dina mål och din bakgrund. Det går snabbt att bli kund och det kostar ingenting. Det egentliga placeringsbeslutet fattar du först när du överför pengar till tjänsten.',
  },
  start: {
    title: 'Fint, du har kommit igång!',
    description:
      'Med hjälp av följande frågor skräddarsyr vi ett portföljförslag för dig. Frågorna är många, men varje svar hjälper oss att lära känna dig bättre. Det tar i genomsnitt 5 minuter att svara.',
  },
  'age-title': 'Ålder',
  'tell-your-age': 'Vi börjar med de lättaste frågorna: Berätta först hur gammal du är.',
  'your-age': 'Ålder',
  reset: 'Radera svaren',
  'step1-title': 'Preliminär placeringsplan',
  'money-transaction-title': 'Finansiella transaktioner i Kovra',
};
