/*
 * Defines the opening question on sustainability and the three preferences that are asked in
 * detail unless the opening answer is "No".
 */
import type { QuestionDefinition } from '../questionDefinition';
import {
  QUESTION_ESG_ENVIRONMENT,
  QUESTION_ESG_HARMFUL_EMISSION_EFFECTS,
  QUESTION_ESG_SFDR,
  QUESTION_ESG_START,
} from '../questionIds';

/**
 * Two values steer the routing and must keep their spelling. `No` at the start ends the topic, and
 * `VeryImportant` in any of the three preferences leads to the suitability warning instead of the
 * next question. The other answers go on in the order. The emission question offers three levels,
 * the two before it four, so code that reads the answers cannot expect `SomeWhatImportant` from
 * all of them.
 */
export const sustainabilityQuestions: readonly QuestionDefinition[] = [
  {
    id: QUESTION_ESG_START,
    question: 'questions.esgStart.question',
    boxtext1: 'questions.esgStart.boxtext1',
    boxtext2: 'questions.esgStart.boxtext2',
    options: [
      { value: 'Yes', label: 'questions.esgStart.yes' },
      { value: 'No', label: 'questions.esgStart.no' },
    ],
  },
  {
    id: QUESTION_ESG_ENVIRONMENT,
    question: 'questions.esgEnvironment.question',
    questionInfo: 'questions.esgEnvironment.info',
    options: [
      { value: 'NotImportant', label: 'questions.esgEnvironment.notImportant' },
      { value: 'SomeWhatImportant', label: 'questions.esgEnvironment.some-what-important' },
      { value: 'Important', label: 'questions.esgEnvironment.important' },
      { value: 'VeryImportant', label: 'questions.esgEnvironment.very-important' },
    ],
  },
  {
    id: QUESTION_ESG_SFDR,
    question: 'questions.esgSfdr.question',
    questionInfo: 'questions.esgSfdr.info',
    options: [
      { value: 'NotImportant', label: 'questions.esgSfdr.not-important' },
      { value: 'SomeWhatImportant', label: 'questions.esgSfdr.some-what-important' },
      { value: 'Important', label: 'questions.esgSfdr.important' },
      { value: 'VeryImportant', label: 'questions.esgSfdr.very-important' },
    ],
  },
  {
    id: QUESTION_ESG_HARMFUL_EMISSION_EFFECTS,
    question: 'questions.esgHarmfulEmissionEffects.question',
    questionInfo: 'questions.esgHarmfulEmissionEffects.info',
    options: [
      { value: 'NotImportant', label: 'questions.esgHarmfulEmissionEffects.not-important' },
      { value: 'Important', label: 'questions.esgHarmfulEmissionEffects.important' },
      { value: 'VeryImportant', label: 'questions.esgHarmfulEmissionEffects.very-important' },
    ],
  },
];
