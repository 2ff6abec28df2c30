/*
 * Makes up fixed investment proposals by formula, without calling the back end. strategy computes
 * one strategy from a risk level and an impact flag, and the exported constants combine its
 * results into the replies for onboarding, existing customers and the preliminary proposal. All
 * are built once, when the module loads, and several share the same objects, so changing one in
 * place would show in others.
 */
import type { PreliminaryProposalReply, ProposalReply, StrategyReply } from './investmentProposal';
import type { Allocation } from './proposalSecurities';

const cleanEnergy = { number: 7, name: 'Edullista ja puhdasta energiaa' };
const climateAction = { number: 13, name: 'Ilmastotekoja' };

/**
 * Both name members get the same text, and only an impact security carries development goals.
 */
const allocation = (
  securityClass: Allocation['securityClass'],
  securityId: string,
  securityName: string,
  nameSv: string,
  allocationShare: number,
): Allocation => ({
  securityId,
  securityName,
  name: securityName,
  nameSv,
  allocationShare,
  securityClass,
  sustainableDevelopmentGoals: securityClass === 'Impact' ? [cleanEnergy, climateAction] : [],
});

/** The bolder the strategy, the more of it is in shares. */
function strategy(riskLevel: number, isImpact: boolean): StrategyReply {
  // The three shares add up to 100. At level 5 with impact they are 20 impact, 40 equity and 40
  // bonds; without impact, 50 equity and 50 bonds. Levels must stay within 10, where bonds reach
  // 0; above that the bond share would be negative.
  const impactShare = isImpact ? 20 : 0;
  const equityShare = riskLevel * (isImpact ? 8 : 10);
  const bondShare = 100 - equityShare - impactShare;
  // The 60/40 and 70/30 splits keep each class's total: 40 equity becomes 24 and 16. Zero shares
  // are filtered out, so plain strategies list no impact security and level 10 lists no bonds.
  const allocations = [
    allocation('Equity', 'KOVEUR', 'Kovra Eurooppa', 'Kovra Europa', equityShare * 0.6),
    allocation('Equity', 'KOVPOH', 'Kovra Pohjola', 'Kovra Norden', equityShare * 0.4),
    allocation('Bond', 'KOVYRI', 'Kovra Yrityskorko', 'Kovra Företagsränta', bondShare * 0.7),
    allocation('Bond', 'KOVLYH', 'Kovra Lyhyt Korko', 'Kovra Kort Ränta', bondShare * 0.3),
    allocation('Impact', 'VURTU1', 'Vurovir Tuuli I', 'Vurovir Vind I', impactShare),
  ].filter((each) => each.allocationShare > 0);
  // Level 5 gives an expected return of 4.5, a deviation of 8 and 950 companies.
  return {
    strategyIdentifier: `${isImpact ? 'impact' : 'etf'}-${riskLevel}`,
    riskLevel,
    expectedReturn: 1.5 + riskLevel * 0.6,
    standardDeviation: 1 + riskLevel * 1.4,
    impactShare,
    equityShare,
    bondShare,
    totalExpenseRatio: 0.32,
    totalCompaniesInvestedIn: 400 + riskLevel * 110,
    allocations,
    sustainableDevelopmentGoals: isImpact ? [cleanEnergy, climateAction] : [],
    isImpact,
  };
}

/**
 * Levels 1 to 10, so a level's strategy stands at index level - 1 in the lists below.
 */
const riskLevels = Array.from({ length: 10 }, (_, index) => index + 1);

export const cannedEtfStrategies = riskLevels.map((riskLevel) => strategy(riskLevel, false));
export const cannedImpactStrategies = riskLevels.map((riskLevel) => strategy(riskLevel, true));

const riskProfile = { riskLevel: 5, investmentExperience: 3, riskTolerance: 3, investmentGoal: 2 };

/** The strategy that a managed customer has. */
export const cannedSavedStrategy = strategy(5, true);
export const cannedCautiousStrategy = strategy(3, false);

/**
 * The list runs to level 10 although maxRiskLevel is 7. There is no currentInvestmentStrategy
 * here; the proposals for existing customers add it.
 */
export const cannedOnboardingProposal: ProposalReply = {
  investmentStrategies: cannedEtfStrategies,
  riskProfile,
  maxRiskLevel: 7,
};
export const cannedOnboardingImpactProposal: ProposalReply = {
  ...cannedOnboardingProposal,
  investmentStrategies: cannedImpactStrategies,
};

/** A customer sees the proposal beside what they have now. */
export const cannedProposal: ProposalReply = {
  ...cannedOnboardingProposal,
  currentInvestmentStrategy: cannedSavedStrategy,
};
export const cannedImpactProposal: ProposalReply = {
  ...cannedOnboardingImpactProposal,
  currentInvestmentStrategy: cannedSavedStrategy,
};

/**
 * These are new objects, equal in content to the level 5 entries of the lists but not identical to
 * them.
 */
export const cannedPreliminaryProposal: PreliminaryProposalReply = {
  riskProfile,
  regularEtfInvestmentStrategy: strategy(5, false),
  impactInvestmentStrategy: strategy(5, true),
};
