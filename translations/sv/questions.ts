/*
 * Gathers the Swedish questionnaire texts from their topic modules into one object, and adds a
 * separate object for the credentials step. The topic names vanish in the merge: a text from
 * finances is reached as questions.finance.question, without a finances level.
 */
import type * as finnish from '../fi/questions';
import { customerData } from './questions/customerData';
import { finances } from './questions/finances';
import { goalsAndRisk } from './questions/goalsAndRisk';
import { moneyTransfers } from './questions/moneyTransfers';
import { monthlySaving } from './questions/monthlySaving';
import { notices } from './questions/notices';
import { productKnowledge } from './questions/productKnowledge';
import { proposal } from './questions/proposal';
import { questionnaireStart } from './questions/questionnaireStart';
import { regulatoryForm } from './questions/regulatoryForm';
import { regulatoryOptions } from './questions/regulatoryOptions';
import { sustainability } from './questions/sustainability';

/**
 * Spreading is shallow and the last one wins, so two modules sharing a top-level key would
 * silently lose the earlier group entirely. A required key that no module supplies is a compile
 * error, but an extra key arriving through a spread is not reported.
 */
export const questions: typeof finnish.questions = {
  ...moneyTransfers,
  ...finances,
  ...goalsAndRisk,
  ...sustainability,
  ...notices,
  ...questionnaireStart,
  ...regulatoryForm,
  ...regulatoryOptions,
  ...productKnowledge,
  ...proposal,
  ...customerData,
  ...monthlySaving,
};

/**
 * Consent sentences are split in two. The trailing space in accept-privacy separates it from
 * privacy-terms-of-use; accept has none, so the space before terms-of-use must come from where
 * they are joined.
 */
export const question: typeof finnish.question = {
  credentials: {
    'new-password': 'Nytt lösenord',
    accept: 'Jag godkänner Avtalsvillkoren för Kovras',
    'terms-of-use': 'kapitalförvaltningstjänster',
    'accept-privacy': 'Jag godkänner ',
    'privacy-terms-of-use': 'Dataskyddsbeskrivningen',
    'consent-info':
      'Jag bekräftar uppgifternas riktighet. Ifall uppgifterna är felaktiga bör man vara i kontakt med kundservicen.',
    'accept-primary-report-channel':
      'Jag godkänner att Kovra Rovevo i och med ibruktagningen av tjänsten kommer att vara den huvudsakliga rapporteringskanalen och att Kovra inte längre kommer att rapportera till mig på annat sätt.',
  },
};
