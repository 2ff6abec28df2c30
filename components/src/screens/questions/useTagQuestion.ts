import type { TagAnswer } from '@core/questionnaire/answers';
import { filterOut, withSelection } from '@core/questionnaire/productTags';
import type { TagQuestion } from '@core/questionnaire/questionDefinition';
import {
  QUESTION_PRODUCT_KNOWLEDGE_PART_ONE,
  QUESTION_PRODUCT_KNOWLEDGE_PART_TWO,
} from '@core/questionnaire/questionIds';
import { findTagAnswerById, questionsWithAnswers } from '@core/questionnaire/questionsWithAnswers';
import { routingFlags } from '@core/questionnaire/routingFlags';
import { questionStore } from '@core/stores/questionStore';
import { openNextQuestion } from './openNextQuestion';

/** In the order of the catalogue. */
function tagsOf({ tags, filterTagsAccordingPreviousAnswers }: TagQuestion): readonly TagAnswer[] {
  const { productKnowledgePartOne, productKnowledgePartTwo } = questionStore.answers;
  return filterTagsAccordingPreviousAnswers
    ? filterOut(productKnowledgePartOne ?? [], tags, productKnowledgePartTwo ?? [])
    : (productKnowledgePartOne ?? tags);
}

/** Part two has nothing to ask of a person who knows no product. */
function isNothingKnown({ id }: TagQuestion): boolean {
  if (id !== QUESTION_PRODUCT_KNOWLEDGE_PART_TWO) return false;
  const answered = questionsWithAnswers(questionStore.answers);
  return !findTagAnswerById(answered, QUESTION_PRODUCT_KNOWLEDGE_PART_ONE).some(({ selected }) => selected);
}

/**
 * The products of a question, as far as they are ticked. Every tick is stored at once, and the explanation of funds may
 * add to them while the question waits below it. Call it in an observer.
 */
export function useTagQuestion(question: TagQuestion) {
  const tags = tagsOf(question);
  const noProductKnowledgeSelected = isNothingKnown(question);
  return {
    tags,
    noProductKnowledgeSelected,
    buttonTitle: noProductKnowledgeSelected ? ('button.yes-continue' as const) : ('button.next' as const),
    onValueChange: (values: readonly string[]) =>
      questionStore.setAnswer(question.id, withSelection(tags, values)),
    onAnswer() {
      questionStore.setAnswer(question.id, [...tags]);
      openNextQuestion(question.id, routingFlags());
    },
  };
}
