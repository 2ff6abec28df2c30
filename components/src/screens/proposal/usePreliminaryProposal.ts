/*
 * Loads the preliminary proposal, checks it and shares its risk level through questionStore. The
 * hook hands out the reply, the error and a way to retry.
 */
import { runInAction } from 'mobx';
import { customers } from '@core/backend/customer/customerService';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { requireFigures } from './selectedPortfolioDistribution';

async function getPreliminaryProposal() {
  const proposal = await customers.getPreliminaryProposal();
  const { riskLevel, regularEtfDistribution, impactEtfDistribution } = proposal;
  // Throws on a missing level or forecast in either distribution, before a store is touched.
  requireFigures({ riskLevel, portfolioDistributions: [regularEtfDistribution, impactEtfDistribution] });
  // One action, so that observers see both changes together.
  runInAction(() => {
    questionStore.riskLevel = riskLevel;
    appStore.contentLoaded = true;
  });
  return proposal;
}

/** Both types of portfolio at the risk level that suits the person's age and goal. */
export function usePreliminaryProposal() {
  const { reply: preliminaryProposal, error, retry } = useReply('preliminary', getPreliminaryProposal);
  return { preliminaryProposal, error, retry };
}
