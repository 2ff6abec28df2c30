/*
 * Completes a new customer's basic info with the product knowledge members that the onboarding
 * proposal request carries. One of them comes from the question store at the moment of the call;
 * the others are fixed. They follow the spread, so they replace members of the same name in the
 * given info.
 */
import { ProductKnowledgeOption } from '@core/questionnaire/answerOptions';
import { QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY } from '@core/questionnaire/questionIds';
import { questionStore } from '@core/stores/questionStore';

/**
 * Also stands in for an empty familiarity answer, since `||` and not `??` picks the fallback.
 */
const unasked = ProductKnowledgeOption.DoesNotKnow;

/** A new customer is asked about discretionary management only, and counts as knowing nothing else. */
export const withOnboardingKnowledge = <BasicInfo extends object>(basicInfo: BasicInfo) => ({
  ...basicInfo,
  knowledgeDiscretionaryAssetManagement:
    questionStore.getAnswer(QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY) || unasked,
  knowledgeCapitalInvestments: unasked,
  knowledgeCapitalSecuredStructuredProducts: unasked,
  knowledgeCombinationFunds: unasked,
  knowledgeCommodities: unasked,
  knowledgeComplexDebt: unasked,
  knowledgeEquities: unasked,
  knowledgeFixedIncome: unasked,
  knowledgeLeveragedSecurities: unasked,
  knowledgeMoneyMarketFunds: unasked,
  knowledgeUnsecuredStructuredProducts: unasked,
});
