import { runInAction } from 'mobx';
import { loadBasicInfo } from '@core/backend/contract/contractService';
import { customers } from '@core/backend/customer/customerService';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { useReply } from '@core/loading/useReply';
import { logger } from '@core/logger';
import { QUESTION_PORTFOLIO_TYPE } from '@core/questionnaire/questionIds';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { requireFigures } from './selectedPortfolioDistribution';

/** Sent with a contract whose proposal has nothing at the level that it recommends. */
const USUAL_STRATEGY = '7';

/** The contract is drawn up from what the questionnaire then holds, whether the screen is still there or not. */
function storeProposal(investmentProposal: InvestmentProposal) {
  const { riskLevel, portfolioDistributions } = investmentProposal;
  const recommended = portfolioDistributions.find((distribution) => distribution.riskLevel === riskLevel);
  const strategyIdentifier = recommended?.strategyIdentifier ?? USUAL_STRATEGY;
  runInAction(() => Object.assign(questionStore, { riskLevel, strategyIdentifier, investmentProposal }));
}

async function findProposal(load: () => Promise<InvestmentProposal>) {
  try {
    const proposal = await load();
    requireFigures(proposal);
    storeProposal(proposal);
    return proposal;
  } catch (error) {
    logger.error(error, 'useInvestmentProposal');
    throw error;
  }
}

/** Loads a proposal, and takes the level and the strategy that it recommends into the questionnaire. */
function useInvestmentProposal(key: string | number, load: () => Promise<InvestmentProposal>) {
  const { reply: investmentProposal, error, retry } = useReply(key, () => findProposal(load));
  return { investmentProposal, error, retry };
}

/** The questionnaire holds one customer's data: what comes for another is not stored. */
async function forCustomer<Reply>(customerId: number, request: Promise<Reply>): Promise<Reply> {
  const reply = await request;
  if (appStore.customerId !== customerId) throw new Error('Another customer has come into view.');
  return reply;
}

const choosePortfolioType = (isImpact?: boolean) =>
  questionStore.setAnswer(QUESTION_PORTFOLIO_TYPE, isImpact ? 'impact' : 'etf');

/** For a customer who has a strategy already: the proposal is of the same kind. */
export const useInvestmentProposalContractUpdate = (customerId: number) =>
  useInvestmentProposal(customerId, async () => {
    const saved = await forCustomer(customerId, customers.getInvestmentProposalSaved(customerId));
    choosePortfolioType(saved.isImpact);
    return forCustomer(customerId, customers.getInvestmentProposal(customerId));
  });

/** For somebody who is about to become a customer. */
export const useInvestmentProposalOnboardingFinal = () =>
  useInvestmentProposal('onboarding', customers.getInvestmentProposalOnboarding);

/** The strategy that the customer has. */
export const useInvestmentProposalSaved = (customerId: number) =>
  useInvestmentProposal(customerId, () =>
    forCustomer(customerId, customers.getInvestmentProposalSaved(customerId)),
  );

/** A proposal of the other kind. */
export const useInvestmentProposalToggleImpact = (customerId: number, isImpact: boolean) =>
  useInvestmentProposal(`${customerId} ${isImpact}`, async () => {
    // The proposal is built from these answers.
    if (!questionStore.basicInfoLoaded && !(await loadBasicInfo()).success) {
      throw new Error('The former answers could not be loaded.');
    }
    choosePortfolioType(isImpact);
    return forCustomer(customerId, customers.getInvestmentProposal(customerId));
  });

/** An example for somebody who has answered little yet. Only its risk level is kept. */
export function useFirstProposal() {
  const { reply, error, retry } = useReply(questionStore.portfolioType, async () => {
    const proposal = await customers.getFirstProposal();
    requireFigures(proposal);
    runInAction(() => (questionStore.riskLevel = proposal.riskLevel));
    return proposal;
  });
  return { investmentProposal: reply, error, retry };
}
