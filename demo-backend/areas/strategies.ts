/*
 * Offers canned investment proposals and remembers which strategy each customer has. A proposal is
 * chosen by a single question, whether the customer wants impact, and logged-in customers get
 * their present strategy along with it. Strategies can also be looked up by risk level or by id. A
 * new strategy replaces the remembered one only when its SMS code is confirmed; until then both
 * the current strategy and the proposals show the old one.
 */
import {
  cannedEtfStrategies,
  cannedImpactProposal,
  cannedImpactStrategies,
  cannedOnboardingImpactProposal,
  cannedOnboardingProposal,
  cannedPreliminaryProposal,
  cannedProposal,
} from '@core/backend/customer/cannedProposals';
import type { Area } from '../area';
import { findStrategy, startingStrategy } from '../data/plans';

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
  // Risk levels count from 1 and the lists from 0, so level "3" reads index 2. A level beyond the
  // list finds undefined, which JSON writes as null inside the array.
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
  // The name under which a strategy is both recalled and saved. It has to be the same in both
  // places for an update to show.
  const nameOf = (customerId: string) => `strategy ${customerId}`;
  const strategyOf = (customerId: string) =>
    backend.recall(nameOf(customerId), () => startingStrategy(customerId));

  routes.get('/InvestmentStrategies/:customerId/currentstrategy', (context) =>
    context.json(strategyOf(context.req.param('customerId'))),
  );
  /** The customer sees the proposal beside what they have now. */
  routes.post('/InvestmentStrategies/:customerId', async (context) => {
    const { withImpact } = await context.req.json<ProposalRequest>();
    const proposal = withImpact ? cannedImpactProposal : cannedProposal;
    const currentInvestmentStrategy = strategyOf(context.req.param('customerId'));
    // Comes after the proposal's own fields, so the customer's real strategy wins over one that
    // the proposal may carry.
    return context.json({ ...proposal, currentInvestmentStrategy });
  });
  routes.post('/StrategyUpdate/:customerId', async (context) => {
    const { customerId } = context.req.param();
    const { strategyIdentifier } = await context.req.json<{ strategyIdentifier: string }>();
    // The strategy is looked up and saved inside the callback, so the request itself changes
    // nothing.
    const smsConfirmationId = backend.smsCodes.request(() =>
      backend.save(nameOf(customerId), findStrategy(strategyIdentifier)),
    );
    return context.json({ smsConfirmationId, assetContractId: 9002 });
  });
};
