import type { TextKey } from '@core/language/translation';
import type { Answers, QuestionId, TagAnswer } from './answers';
import { allQuestions, isTagSelectQuestion } from './questionCatalogue';

export interface QuestionWithAnswer {
  id: QuestionId;
  question: TextKey;
  answer?: string | TagAnswer[];
  tags?: readonly TagAnswer[];
}

/** One entry for each question of the catalogue, answered or not. */
export const questionsWithAnswers = (answers: Answers): QuestionWithAnswer[] =>
  allQuestions.map((definition) => ({
    id: definition.id,
    question: definition.question,
    answer: answers[definition.id],
    ...(isTagSelectQuestion(definition) && { tags: definition.tags }),
  }));

/** Empty for a question that is not answered, or not in the list. */
export function findAnswerById(questions: readonly QuestionWithAnswer[], id: string): string {
  const answer = questions.find((question) => question.id === id)?.answer;
  return typeof answer === 'string' ? answer : '';
}

export function findTagAnswerById(questions: readonly QuestionWithAnswer[], id: string): TagAnswer[] {
  const answer = questions.find((question) => question.id === id)?.answer;
  return Array.isArray(answer) ? answer : [];
}
