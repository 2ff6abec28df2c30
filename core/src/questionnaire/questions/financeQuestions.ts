/*
 * Defines the questions on assets, debt and the weight of the investments in daily life, each
 * answered by one option.
 */
import { DEBT_OPTIONS, DEFAULT_FINANCE_OPTIONS } from '../financeOptions';
import type { QuestionDefinition } from '../questionDefinition';
import {
  QUESTION_DAILY_IMPORTANCE,
  QUESTION_DEBT,
  QUESTION_INVESTMENT_ASSETS,
  QUESTION_PHYSICAL_ASSETS,
} from '../questionIds';

/**
 * Investment and physical assets share one option list, so a change to it affects both questions.
 * In the last question the value `VeryImportant` also steers the routing: it leads to an
 * information screen, while the other two go on in the order.
 */
export const financeQuestions: readonly QuestionDefinition[] = [
  {
    id: QUESTION_INVESTMENT_ASSETS,
    question: 'questions.investmentAssets.question',
    help: 'questions.investmentAssets.help',
    options: DEFAULT_FINANCE_OPTIONS,
  },
  {
    id: QUESTION_PHYSICAL_ASSETS,
    question: 'questions.physicalAssets.question',
    help: 'questions.physicalAssets.help',
    options: DEFAULT_FINANCE_OPTIONS,
  },
  {
    id: QUESTION_DEBT,
    question: 'questions.debt.question',
    help: 'questions.debt.help',
    options: DEBT_OPTIONS,
  },
  {
    id: QUESTION_DAILY_IMPORTANCE,
    question: 'questions.dailyImportance.question',
    help: 'questions.dailyImportance.help',
    options: [
      { value: 'Unimportant', label: 'questions.dailyImportance.unimportant' },
      { value: 'SomewhatImportant', label: 'questions.dailyImportance.somewhatImportant' },
      { value: 'VeryImportant', label: 'questions.dailyImportance.veryImportant' },
    ],
  },
];
