import type { TextKey } from '@core/language/translation';
import type { ProductKey } from './productKnowledge';
import type * as questionIds from './questionIds';

export type QuestionId = (typeof questionIds)[keyof typeof questionIds];
export type TagQuestionId = 'productKnowledgePartOne' | 'productKnowledgePartTwo';
export type OptionQuestionId = Exclude<QuestionId, TagQuestionId>;

/** One product of a product-knowledge answer. */
export interface TagAnswer {
  value: ProductKey;
  label: TextKey;
  /** The person knows the product (part one) or has invested in it (part two). */
  selected: boolean;
  /** The back end has this knowledge on record, so the person cannot clear it. */
  forced: boolean;
}

/** A question without an entry, or with an empty text, is unanswered. */
export type Answers = { [Id in OptionQuestionId]?: string } & { [Id in TagQuestionId]?: TagAnswer[] };
