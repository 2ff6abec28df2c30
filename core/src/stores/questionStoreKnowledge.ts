/*
 * Reads and updates the answers about which products the customer knows. The fund helpers read
 * part one through a fallback to the default tags, so they work before the question is answered.
 * Forcing knowledge has no such fallback and throws when either part is missing. Changed tags are
 * built as new arrays and handed to setAnswer.
 */
import type { TagAnswer } from '@core/questionnaire/answers';
import {
  type ProductKey,
  type ProductKnowledge,
  productKnowledgeTags,
  toForcedHasInvested,
  toForcedKnows,
} from '@core/questionnaire/productKnowledge';
import type { QuestionStoreInternal } from './questionStore';

const fundKnowledge: readonly ProductKey[] = [
  'knowledgeEquities',
  'knowledgeFixedIncome',
  'knowledgeCombinationFunds',
];

/** Before the question is answered, nothing counts as known. */
const knownProducts = ({ answers }: QuestionStoreInternal) =>
  answers.productKnowledgePartOne ?? productKnowledgeTags;

/**
 * A product that has no tag in the list counts as unknown.
 */
export const knows = (store: QuestionStoreInternal, product: ProductKey) =>
  knownProducts(store).some((tag) => tag.value === product && tag.selected);

export const missingFundKnowledge = (store: QuestionStoreInternal) =>
  !fundKnowledge.every((product) => knows(store, product));

/**
 * Adds to what is selected and deselects nothing. On an unanswered question it stores the default
 * tags with the fund products selected.
 */
export function setFundKnowledge(store: QuestionStoreInternal) {
  const tags = knownProducts(store).map((tag) => ({
    ...tag,
    selected: tag.selected || fundKnowledge.includes(tag.value),
  }));
  store.setAnswer('productKnowledgePartOne', tags);
}

function withForced(tags: readonly TagAnswer[] | undefined, products: readonly ProductKey[]): TagAnswer[] {
  if (!tags) throw new Error('Product knowledge missing');
  return tags.map((tag) => {
    // A tag outside the list loses an earlier forced mark but keeps its selection.
    const forced = products.includes(tag.value);
    return { ...tag, forced, selected: forced || tag.selected };
  });
}

/** Marks what the back end has on record. Both lists are worked out before the first one is stored. */
export function updateForcedKnowledge(store: QuestionStoreInternal, forced: ProductKnowledge) {
  // If part two is missing, the throw comes while part one is still unchanged.
  const known = withForced(store.answers.productKnowledgePartOne, toForcedKnows(forced));
  const invested = withForced(store.answers.productKnowledgePartTwo, toForcedHasInvested(forced));
  store.setAnswer('productKnowledgePartOne', known);
  store.setAnswer('productKnowledgePartTwo', invested);
}
