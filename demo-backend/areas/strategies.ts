import {
  cannedEtfStrategies,
  cannedImpactProposal,
  cannedImpactStrategies,
  cannedOnboardingImpactProposal,
  cannedOnboardingProposal,
  cannedPreliminaryProposal,
  cannedProposal,
  cannedSavedStrategy,
} from '@core/backend/customer/cannedProposals';
import type { Area } from '../area';

interface ProposalRequest {
  withImpact?: boolean;
}

/** Proposals that anybody may ask for. */
export const openStrategiesArea: Area = (routes) => {
  routes.get('/InvestmentStrategies/preliminary', (context) => context.json(cannedPreliminaryProposal));
  routes.on('POST', ['/InvestmentStrategies', '/InvestmentStrategies/simple'], async (context) => {
    const { withImpact } = await context.req.json<ProposalRequest>();
    return context.json(withImpact ? cannedOnboardingImpactProposal : cannedOnboardingProposal);
  });
};

export const strategiesArea: Area = (routes, backend) => {
  const levelOf = (riskLevel: string) => Number(riskLevel) - 1;

  routes.get('/InvestmentStrategies/impact/risklevel/:riskLevel', (context) =>
    context.json([cannedImpactStrategies[levelOf(context.req.param('riskLevel'))]]),
  );
  routes.get('/InvestmentStrategies/etf/risklevel/:riskLevel', (context) =>
    context.json([cannedEtfStrategies[levelOf(context.req.param('riskLevel'))]]),
  );
  routes.get('/InvestmentStrategies/impact/:strategyId', (context) => {
    const { strategyId } = context.req.param();
    const strategy = cannedImpactStrategies.find((each) => each.strategyIdentifier === strategyId);
    return strategy ? context.json(strategy) : context.json({}, 404);
  });
  routes.get('/InvestmentStrategies/:customerId/currentstrategy', (context) =>
    context.json(cannedSavedStrategy),
  );
  routes.post('/InvestmentStrategies/:customerId', async (context) => {
    const { withImpact } = await context.req.json<ProposalRequest>();
    return context.json(withImpact ? cannedImpactProposal : cannedProposal);
  });
  routes.post('/StrategyUpdate/:customerId', (context) =>
    context.json({ smsConfirmationId: backend.smsCodes.request(() => undefined), assetContractId: 9002 }),
  );
};
