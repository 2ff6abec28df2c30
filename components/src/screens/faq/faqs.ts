/*
 * Holds the FAQ catalogue as one flat, ordered list of translation keys, each question tagged with
 * the group it is written for and the category it stands under. A small helper stamps group and
 * category onto pairs of question and answer, so the list is written in blocks. Readers get either
 * the whole shared array, to filter for themselves, or a fresh array with just the onboarding
 * questions.
 */
import type { TextKey } from '@core/language/translation';

/** For whom a question is written. */
type FaqGroup = 'Digi TV' | 'Digi eligible/Digi kons' | 'Onboarding';

/**
 * These strings are also the keys of the icon and heading tables, so a renamed category must
 * change there and in the list below.
 */
export type FaqCategory =
  | 'Sijoittamisen aloittaminen'
  | 'Salkkuun liittyviä kysymyksiä'
  | 'Asiakkuus'
  | 'Sopimukset ja raportointi'
  | 'Vurovir-sijoittaminen'
  | 'Sijoittaminen rahastoihin'
  | 'Sijoittaminen';

/**
 * For example, the pair 'faq.portfolio.payout' and 'faq.portfolio.payout-answer' in the first
 * block becomes an entry with group 'Digi TV' and the portfolio category 'Salkkuun liittyviä
 * kysymyksiä'.
 */
export interface Faq {
  group: FaqGroup;
  /**
   * A category may draw on more than one group: 'Salkkuun liittyviä kysymyksiä' has five questions
   * for 'Digi TV' and two for 'Digi eligible/Digi kons'.
   */
  category: FaqCategory;
  /**
   * Not unique in the whole list: 'faq.investingfaq.accountprice' occurs for 'Digi TV' and for
   * 'Onboarding' with different answers. Within one category it must be unique, because the list
   * component uses it as the React key.
   */
  question: TextKey;
  answer: TextKey;
}

/** The questions of one group and category, each with its answer. */
const about = (
  group: FaqGroup,
  category: FaqCategory,
  answers: readonly (readonly [TextKey, TextKey])[],
): Faq[] => answers.map(([question, answer]) => ({ group, category, question, answer }));

/** In the order in which they are shown. */
const faqs: readonly Faq[] = [
  ...about('Digi TV', 'Salkkuun liittyviä kysymyksiä', [
    ['faq.portfolio.payout', 'faq.portfolio.payout-answer'],
    ['faq.portfolio.assingments', 'faq.portfolio.assingments-answer'],
    ['faq.portfolio.weights', 'faq.portfolio.weights-answer'],
    ['faq.portfolio.value-below', 'faq.portfolio.value-below-answer'],
    ['faq.portfolio.updated', 'faq.portfolio.updated-answer'],
  ]),
  ...about('Digi eligible/Digi kons', 'Salkkuun liittyviä kysymyksiä', [
    ['faq.portfolio.fund-subscription-shown', 'faq.portfolio.fund-subscription-shown-answer'],
    ['faq.portfolio.fund-payout', 'faq.portfolio.fund-payout-answer'],
  ]),
  ...about('Digi TV', 'Asiakkuus', [
    ['faq.fundInvesting.specific-fund-q', 'faq.customership.specific-fund-a'],
    ['faq.customership.for-company', 'faq.customership.for-company-answer'],
    ['faq.customership.for-child', 'faq.customership.for-child-answer'],
    ['faq.customership.live-abroad', 'faq.customership.live-abroad-answer'],
    ['faq.onboardingfaq.ending', 'faq.onboardingfaq.ending-answer'],
  ]),
  ...about('Digi TV', 'Sijoittaminen', [
    ['faq.onboardingfaq.portfolio-size', 'faq.investing.portfolio-size-answer'],
    ['faq.investing.monthly-saving', 'faq.investing.monthly-saving-answer'],
    ['faq.investingfaq.accountprice', 'faq.investingfaq.accountprice-answer'],
    ['faq.onboardingfaq.opening-account', 'faq.onboardingfaq.opening-account-answer'],
    ['faq.investing.move-investments-q', 'faq.investing.move-investments-a'],
    ['faq.investing.profit-calculation-q', 'faq.investing.profit-calculation-a'],
  ]),
  ...about('Digi eligible/Digi kons', 'Sijoittaminen rahastoihin', [
    ['faq.fundInvesting.specific-fund-q', 'faq.fundInvesting.specific-fund-a'],
    ['faq.fundInvesting.which-funds-q', 'faq.fundInvesting.which-funds-a'],
    ['faq.fundInvesting.missing-fund-q', 'faq.fundInvesting.missing-fund-a'],
    ['faq.fundInvesting.minimum-invest-q', 'faq.fundInvesting.minimum-invest-a'],
    ['faq.fundInvesting.monthly-investing-q', 'faq.fundInvesting.monthly-investing-a'],
  ]),
  ...about('Digi TV', 'Vurovir-sijoittaminen', [
    ['faq.impactfaq.what-is-impact', 'faq.impactfaq.what-is-impact-answer'],
    ['faq.impactfaq.difference', 'faq.impactfaq.difference-answer'],
  ]),
  ...about('Onboarding', 'Sijoittamisen aloittaminen', [
    ['faq.investingfaq.accountprice', 'faq.onboardingfaq.accountprice-answer'],
    ['faq.onboardingfaq.opening-account', 'faq.onboardingfaq.opening-account-answer'],
    ['faq.onboardingfaq.portfolio-size', 'faq.onboardingfaq.portfolio-size-answer'],
    ['faq.onboardingfaq.ending', 'faq.onboardingfaq.ending-answer'],
    ['faq.onboardingfaq.self', 'faq.onboardingfaq.self-answer'],
  ]),
];

/** All of them; the one list that everybody shares. */
export const findFaqs = () => faqs;

/** For people who think about becoming a customer. */
export const findStartFaqs = () => faqs.filter(({ group }) => group === 'Onboarding');
