/*
 * Defines the questions on investing experience, two of them answered by product tags and two by a
 * single option. Their place in the array does not set when they are asked; the question orders do
 * that.
 */
import { productKnowledgeTags } from '../productKnowledge';
import type { QuestionDefinition } from '../questionDefinition';
import {
  QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY,
  QUESTION_INVESTOR_EXPERIENCE,
  QUESTION_PRODUCT_KNOWLEDGE_PART_ONE,
  QUESTION_PRODUCT_KNOWLEDGE_PART_TWO,
} from '../questionIds';

/**
 * Both parts of product knowledge use the same tag list, and the values link them: a product
 * selected in part one is found again by its value in part two. Only part one sets its forced tags
 * apart. The answer `DoesNotKnow` keeps a new customer on the screen with a notice, so its text
 * must match the one the notice compares with.
 */
export const experienceQuestions: readonly QuestionDefinition[] = [
  {
    id: QUESTION_INVESTOR_EXPERIENCE,
    question: 'questions.investmentExperience.title',
    options: [
      { value: 'VeryExperienced', label: 'questions.investmentExperience.very-experienced' },
      { value: 'Experienced', label: 'questions.investmentExperience.experienced' },
      { value: 'SomeExperience', label: 'questions.investmentExperience.some-experience' },
      { value: 'FirstTimer', label: 'questions.investmentExperience.first-timer' },
    ],
  },
  {
    id: QUESTION_PRODUCT_KNOWLEDGE_PART_ONE,
    question: 'questions.productKnowledge.title-part1',
    questionInfo: 'questions.productKnowledge.question-info-1',
    help: 'questions.productKnowledge.help-1',
    tags: productKnowledgeTags,
    forcedHelp: 'questions.productKnowledge.forced-help',
    separeteForcedTags: true,
  },
  {
    id: QUESTION_PRODUCT_KNOWLEDGE_PART_TWO,
    question: 'questions.productKnowledge.title-2',
    help: 'questions.productKnowledge.help-2',
    tags: productKnowledgeTags,
    filterTagsAccordingPreviousAnswers: true,
  },
  {
    id: QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY,
    question: 'questions.discretionaryAssetManagementFamiliarity.question',
    options: [
      { value: 'HasInvested', label: 'questions.discretionaryAssetManagementFamiliarity.has-invested' },
      { value: 'Knows', label: 'questions.discretionaryAssetManagementFamiliarity.knows' },
      { value: 'DoesNotKnow', label: 'questions.discretionaryAssetManagementFamiliarity.does-not-know' },
    ],
  },
];
