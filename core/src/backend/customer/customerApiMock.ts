/*
 * Answers the same interface as the real customer client, but from canned replies and after
 * artificial delays. Canned replies run through the same converters as real ones where the real
 * client converts them, so screens receive the same shapes. The arguments are mostly ignored; a
 * few methods choose their answer by customer id or by the impact choice. Two counters outside the
 * object let polling fail a few times before it succeeds, and they live as long as the module
 * does.
 */
import { cannedAuthorizedCustomers, cannedCustomers } from '@core/backend/authentication/cannedCustomers';
import { TEST_CUSTOMER_ID } from '@core/backend/authentication/testCustomers';
import { wait } from '@core/helpers/wait';
import { logger } from '@core/logger';
import { settings } from '@core/settings';
import { toCustomerBasicInfo } from './basicInfo';
import { cannedBasicInfo as BasicInfoResponse, cannedForcedKnowledge } from './cannedBasicInfo';
import {
  cannedCautiousStrategy,
  cannedEtfStrategies,
  cannedImpactProposal,
  cannedImpactStrategies,
  cannedOnboardingImpactProposal,
  cannedOnboardingProposal,
  cannedPreliminaryProposal,
  cannedProposal,
  cannedSavedStrategy,
} from './cannedProposals';
import { type CustomerReply, toCustomer } from './customer';
import type { CustomerApi } from './customerApi';
import { emptyBasicInfo } from './emptyBasicInfo';
import {
  toInvestmentProposal,
  toInvestmentProposalFromSaved,
  toPortfolioDistribution,
  toPreliminaryProposal,
} from './investmentProposal';

/**
 * The one customer id for which `getInvestmentProposalSaved` answers with the cautious strategy.
 */
const CAUTIOUS_CUSTOMER_ID = 11111112;
/**
 * The first four polls answer false and the fifth true, as the counter runs 1, 2, 3, 4, 0. Then
 * the round starts again.
 */
const CONTRACT_POLLS = 5;
/**
 * Every second poll brings the customer; the one before it gives null.
 */
const CUSTOMER_POLLS = 2;

export { BasicInfoResponse };
/**
 * Converted once, when the module loads, and then shared by all who use it.
 */
export const TestCustomer = toCustomer(cannedCustomers[TEST_CUSTOMER_ID]);
export const TestTupasCustomer = toCustomerBasicInfo(emptyBasicInfo).customer;

/** Whoever may be switched to: also the canned customers themselves, so that the way back leads home. */
export const AuthorizationCustomers: Readonly<Record<string, CustomerReply | undefined>> = {
  ...cannedCustomers,
  ...cannedAuthorizedCustomers,
};

/**
 * Shared by all callers: two screens that poll at the same time move the same counter on and reach
 * the success sooner.
 */
let contractPolls = 0;
let customerPolls = 0;

/**
 * The answer is made before the wait starts, and that same object is handed over, not a copy.
 */
async function after<Answer>(milliseconds: number, answer: Answer): Promise<Answer> {
  await wait(milliseconds);
  return answer;
}

export const customerApiMock: CustomerApi = {
  postCustomerView: () => after(1000, true),

  basicInfoPost(_identity, contract) {
    logger.devInfo('mock basicInfoPost', contract.customerId);
    return after(2000, { smsConfirmationId: '', assetContractId: '' });
  },
  createContract(_identity, contract) {
    logger.devInfo('mock createContract', contract.customerId);
    return after(1000, { smsConfirmationId: '', assetContractId: '' });
  },
  updateStrategy: () => after(2000, { smsConfirmationId: '' }),

  async getCustomer(_identity, customerId) {
    await wait(100);
    const found = AuthorizationCustomers[customerId];
    // An unknown id is no error here but yields the test customer. The copy keeps changes to its
    // top-level members away from the shared `TestCustomer`.
    return found ? toCustomer(found) : { ...TestCustomer };
  },
  async getCustomerBasicInfo() {
    await wait(1000);
    return toCustomerBasicInfo(BasicInfoResponse);
  },
  // An empty identity will do, as the method called does not look at it.
  getCustomerBasicInfoWithToken: (_token, customerId) => customerApiMock.getCustomerBasicInfo({}, customerId),
  getCustomerForcedKnowledge: () => after(200, cannedForcedKnowledge),
  getTupasCustomer: () => after(1000, TestTupasCustomer),

  getContractDocument: () => after(2000, settings.sampleDocumentUrl),
  getMultipleContracts: async () => '',

  async pollContract() {
    // There is no delay here, so the pace of polling is entirely the caller's.
    contractPolls = (contractPolls + 1) % CONTRACT_POLLS;
    return contractPolls === 0;
  },
  async pollCustomer() {
    customerPolls = (customerPolls + 1) % CUSTOMER_POLLS;
    return customerPolls === 0 ? TestCustomer : null;
  },

  async getInvestmentProposal(_customerId, _identity, basicInfo) {
    logger.devInfo('mock getInvestmentProposal', basicInfo);
    await wait(500);
    return toInvestmentProposal(basicInfo.withImpact ? cannedImpactProposal : cannedProposal);
  },
  async getInvestmentProposalSaved(customerId) {
    await wait(500);
    const isCautious = customerId === CAUTIOUS_CUSTOMER_ID;
    return toInvestmentProposalFromSaved(isCautious ? cannedCautiousStrategy : cannedSavedStrategy);
  },
  // The impact choice is taken from the argument, which is how `getFirstProposal` hands its own
  // choice on.
  async getInvestmentProposalOnboarding(basicInfo, withImpact) {
    logger.devInfo('mock getInvestmentProposalOnboarding', basicInfo);
    await wait(500);
    return toInvestmentProposal(withImpact ? cannedOnboardingImpactProposal : cannedOnboardingProposal);
  },
  async getFirstProposal(basicInfo, _age, withImpact) {
    logger.devInfo('mock getFirstProposal', basicInfo);
    await wait(500);
    // The wait above and the one inside this call add up to a second.
    return customerApiMock.getInvestmentProposalOnboarding(basicInfo, withImpact);
  },
  async getPreliminaryProposal(basicInfo) {
    logger.devInfo('mock getPreliminaryProposal', basicInfo);
    await wait(500);
    return toPreliminaryProposal(cannedPreliminaryProposal);
  },
  async getImpactStrategy() {
    await wait(100);
    // Whatever strategy is asked for, the first canned one is the answer.
    return toPortfolioDistribution(cannedImpactStrategies[0]);
  },
  // Left unconverted, in percent, just as the real client leaves them. The risk level makes no
  // difference.
  getStrategyByRiskLevel: async (_identity, isImpact) =>
    isImpact ? cannedImpactStrategies : cannedEtfStrategies,

  saveIdentityCard: () => after(2000, true),
  validateIban: () => after(500, { isSuccess: true, formattedValue: '' }),
  getOnboardingState: async () => ({ id: '' }),
  sendFeedback: () => after(5000, { value: true }),
  saveLastUsedLanguage: async () => ({}),
};
