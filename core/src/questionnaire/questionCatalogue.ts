/*
 * Joins the topic lists into one catalogue, in which a question is found by its id and told apart
 * by the way it is answered.
 */
import type { QuestionDefinition, TagQuestion } from './questionDefinition';
import { experienceQuestions } from './questions/experienceQuestions';
import { financeQuestions } from './questions/financeQuestions';
import { goalQuestions } from './questions/goalQuestions';
import { moneyTransferQuestions } from './questions/moneyTransferQuestions';
import { sustainabilityQuestions } from './questions/sustainabilityQuestions';

/** The questions that are answered by one option or by product tags. */
export const allQuestions: readonly QuestionDefinition[] = [
  ...financeQuestions,
  ...experienceQuestions,
  ...goalQuestions,
  ...sustainabilityQuestions,
  ...moneyTransferQuestions,
];

/**
 * Throws for an id without a definition, so screen routes from the question orders must not be
 * passed in.
 */
export function findQuestionById(id: string): QuestionDefinition {
  const question = allQuestions.find((definition) => definition.id === id);
  if (!question) throw new Error(`Invalid id: ${id}`);
  return question;
}

/**
 * The presence of `tags` decides, even if the list is empty.
 */
export const isTagSelectQuestion = (question: QuestionDefinition): question is TagQuestion =>
  'tags' in question;
