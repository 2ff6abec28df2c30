/*
 * Requests investment proposals and strategies through the API, with a wrapper from the result
 * styles around each call. What the customer has answered is read from the question store when a
 * request is made, so callers pass only ids or choices. Calls that need a login await the stored
 * identity first; the onboarding, first and preliminary proposals do without one.
 */
import { api } from '@core/backend/api';
import { rethrowing, withRawError } from '@core/backend/resultStyles';
import { getIdentity } from '@core/storage/secureItems';
import { questionStore } from '@core/stores/questionStore';
import { toBasicInfoOnboarding } from './basicInfoRequest';
import { withOnboardingKnowledge } from './onboardingKnowledge';

/**
 * A function and not a constant, since the answers change as the customer goes through the
 * questionnaire.
 */
const onboardingInfo = () => toBasicInfoOnboarding(questionStore.answers);

/**
 * Arguments are evaluated in order, so the answers are read after the identity has arrived.
 */
export const getInvestmentProposal = (customerId: number) =>
  rethrowing('getInvestmentProposal', async () =>
    api().customer.getInvestmentProposal(customerId, await getIdentity(), onboardingInfo()),
  );

export const getCorrespondingImpactStrategy = (strategyId: string) =>
  rethrowing('getImpactStrategy', async () =>
    api().customer.getImpactStrategy(strategyId, await getIdentity()),
  );

export const getInvestmentProposalOnboarding = () =>
  rethrowing('getInvestmentProposalOnboarding', () =>
    api().customer.getInvestmentProposalOnboarding(withOnboardingKnowledge(onboardingInfo())),
  );

export const getFirstProposal = () =>
  rethrowing('getFirstProposal', () =>
    api().customer.getFirstProposal(onboardingInfo(), questionStore.age, questionStore.isImpact),
  );

export const getPreliminaryProposal = () =>
  rethrowing('getPreliminaryProposal', () =>
    api().customer.getPreliminaryProposal(onboardingInfo(), questionStore.age),
  );

/**
 * Unlike its neighbours, this one resolves after a failed request too, to `success: false` with
 * the error object itself.
 */
export const getStrategyByRiskLevel = (isImpact: boolean, riskLevel: number) =>
  withRawError('getStrategyByRiskLevel', async () =>
    api().customer.getStrategyByRiskLevel(await getIdentity(), isImpact, riskLevel),
  );
