/*
 * Translates between the knowledge levels on record, one for each product, and the two tag lists
 * that the questionnaire shows. One level becomes two yes-or-no answers: whether the product is
 * known, and whether it has been invested in. The way back joins both parts into one level again.
 * The table of products drives the keys, the types and the order of the tags.
 */
import { ProductKnowledgeOption } from './answerOptions';
import type { Answers, TagAnswer } from './answers';

/**
 * `as const` keeps the values as literal types, from which `ProductKey` is built. A product added
 * here appears in both parts at once.
 */
const products = [
  {
    value: 'knowledgeDiscretionaryAssetManagement',
    label: 'questions.productKnowledge.tag-discretionary',
  },
  { value: 'knowledgeEquities', label: 'questions.productKnowledge.tag-equities' },
  { value: 'knowledgeCombinationFunds', label: 'questions.productKnowledge.tag-combination-funds' },
  { value: 'knowledgeFixedIncome', label: 'questions.productKnowledge.tag-fixed-income' },
  { value: 'knowledgeMoneyMarketFunds', label: 'questions.productKnowledge.tag-money-market' },
  { value: 'knowledgeCapitalInvestments', label: 'questions.productKnowledge.tag-capital-investment' },
  {
    value: 'knowledgeCapitalSecuredStructuredProducts',
    label: 'questions.productKnowledge.tag-capital-secured',
  },
  { value: 'knowledgeUnsecuredStructuredProducts', label: 'questions.productKnowledge.tag-unsecured' },
  { value: 'knowledgeLeveragedSecurities', label: 'questions.productKnowledge.tag-leveraged' },
  { value: 'knowledgeComplexDebt', label: 'questions.productKnowledge.tag-complex-debt' },
  { value: 'knowledgeCommodities', label: 'questions.productKnowledge.tag-commoditites' },
] as const;

export type ProductKey = (typeof products)[number]['value'];

/** The levels of `ProductKnowledgeOption`, by product. A missing product counts as not known. */
export type ProductKnowledge = { [Product in ProductKey]?: string | null };

export const productKnowledgeTags: readonly TagAnswer[] = products.map((product) => ({
  ...product,
  selected: false,
  forced: false,
}));

export const hasInvested = (level?: string | null) => level === ProductKnowledgeOption.HasInvested;
/**
 * Having invested implies knowing, so such a product is selected in part one as well as in part
 * two.
 */
export const isFamiliar = (level?: string | null) =>
  level === ProductKnowledgeOption.Knows || hasInvested(level);

/**
 * Gives a tag for every product, as a copy, so the shared blank tags stay unselected. With
 * equities at "Knows", part one selects them and part two does not; a missing level selects
 * neither.
 */
const selectedBy = (isSelected: (level?: string | null) => boolean) => (knowledge: ProductKnowledge) =>
  productKnowledgeTags.map((tag) => ({ ...tag, selected: isSelected(knowledge[tag.value]) }));

/** The answer to part one: the products that the person knows. */
export const toProductFamiliarity = selectedBy(isFamiliar);
/** The answer to part two: the products in which the person has invested. */
export const toProductInvestments = selectedBy(hasInvested);

const selectedProducts = (tags: readonly TagAnswer[]): ProductKey[] =>
  tags.filter((tag) => tag.selected).map((tag) => tag.value);

export const toForcedKnows = (knowledge: ProductKnowledge) =>
  selectedProducts(toProductFamiliarity(knowledge));
export const toForcedHasInvested = (knowledge: ProductKnowledge) =>
  selectedProducts(toProductInvestments(knowledge));

/** The way back from the answers to levels. A product that part one does not list has none. */
export function toProductKnowledge(answers: Answers): ProductKnowledge {
  const invested = selectedProducts(answers.productKnowledgePartTwo ?? []);
  const levelOf = ({ value, selected }: TagAnswer) => {
    // Part one decides first: a product cleared there is not known, even if part two still has it
    // selected.
    if (!selected) return ProductKnowledgeOption.DoesNotKnow;
    return invested.includes(value) ? ProductKnowledgeOption.HasInvested : ProductKnowledgeOption.Knows;
  };
  const known = answers.productKnowledgePartOne ?? [];
  // With part one unanswered the result is an empty object, whatever part two holds.
  return Object.fromEntries(known.map((tag) => [tag.value, levelOf(tag)]));
}
