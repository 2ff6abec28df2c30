/*
 * Converts the back end's strategies into the proposals that the app shows. The conversions all
 * run through `toPortfolioDistribution`, which turns percentages into fractions and has the
 * allocations grouped by asset class. Only `toInvestmentProposal` compares the offer with a
 * current strategy; the saved and the preliminary proposal have none. Figures that stand directly
 * on a proposal stay in percent, so the same share can occur in both units.
 */
import { listOf } from '@core/http/lists';
import { type Allocation, type SecurityGroup, toAssetClassSecurities } from './proposalSecurities';

/** A strategy as the back end sends it. Returns, deviations and shares are in percent. */
export interface StrategyReply {
  strategyIdentifier: string;
  /**
   * Arrives as a number or as text; `toPortfolioDistribution` makes a number of either.
   */
  riskLevel: number | string;
  expectedReturn: number | null;
  standardDeviation: number | null;
  impactShare: number;
  equityShare: number;
  bondShare: number;
  totalExpenseRatio: number;
  totalCompaniesInvestedIn: number;
  /**
   * May be missing on a strategy offered, which then has no groups. A current strategy must have
   * it, or the conversion throws.
   */
  allocations?: Allocation[];
  sustainableDevelopmentGoals: unknown[];
  isImpact?: boolean;
}

interface InvestmentProfile {
  investmentExperience: number;
  riskTolerance: number;
  investmentGoal: number;
}

interface RiskProfileReply extends InvestmentProfile {
  riskLevel: number;
}

export interface ProposalReply {
  investmentStrategies: StrategyReply[];
  riskProfile: RiskProfileReply;
  currentInvestmentStrategy?: StrategyReply | null;
  maxRiskLevel: number;
}

export interface PreliminaryProposalReply {
  riskProfile: RiskProfileReply;
  regularEtfInvestmentStrategy: StrategyReply;
  impactInvestmentStrategy: StrategyReply;
}

/** One strategy. Returns, deviations and shares are fractions; those of its groups stay in percent. */
export interface PortfolioDistribution {
  strategyIdentifier: string;
  riskLevel: number;
  expectedReturn: number;
  standardDeviation: number;
  impactShare: number;
  totalExpenseRatio: number;
  totalCompaniesInvestedIn: number;
  securities: SecurityGroup[];
  equityShare: number;
  bondShare: number;
  sustainableDevelopmentGoals: unknown[];
  /** Only on a customer's saved strategy. */
  isImpact?: boolean;
}

/** The strategies offered. The last three members, in percent, stand only on a customer's saved strategy. */
export interface InvestmentProposal {
  /** The level recommended. */
  riskLevel: number;
  portfolioDistributions: PortfolioDistribution[];
  investmentProfile: InvestmentProfile;
  /**
   * On a saved strategy this equals its own risk level, as there is no separate limit in that
   * reply.
   */
  maxRiskLevel: number;
  impactShare?: number;
  expectedReturn?: number | null;
  isImpact?: boolean;
}

export interface PreliminaryProposal {
  /** In percent. */
  impactShare: number;
  riskLevel: number;
  investmentProfile: InvestmentProfile;
  regularEtfDistribution: PortfolioDistribution;
  impactEtfDistribution: PortfolioDistribution;
}

/**
 * Picks the members one by one, so that the risk level of the reply's profile does not slip into
 * the result.
 */
const toInvestmentProfile = ({ investmentExperience, riskTolerance, investmentGoal }: InvestmentProfile) => ({
  investmentExperience,
  riskTolerance,
  investmentGoal,
});

/** A figure that is missing stays missing: as 0 it would read like one. */
const toFraction = (percent: number | null) => (percent ?? NaN) / 100;

/**
 * An expected return of 4.5 becomes 0.045, and null becomes NaN, so a reader must test with
 * `Number.isNaN` and not for null. `totalExpenseRatio` is passed on undivided. Without a current
 * strategy the groups are compared with an empty list.
 */
export const toPortfolioDistribution = (
  strategy: StrategyReply,
  current?: StrategyReply | null,
): PortfolioDistribution => ({
  strategyIdentifier: strategy.strategyIdentifier,
  riskLevel: Number(strategy.riskLevel),
  expectedReturn: toFraction(strategy.expectedReturn),
  standardDeviation: toFraction(strategy.standardDeviation),
  impactShare: strategy.impactShare / 100,
  totalExpenseRatio: strategy.totalExpenseRatio,
  totalCompaniesInvestedIn: strategy.totalCompaniesInvestedIn,
  securities: toAssetClassSecurities(strategy.allocations ?? [], current ? current.allocations : []),
  equityShare: strategy.equityShare / 100,
  bondShare: strategy.bondShare / 100,
  sustainableDevelopmentGoals: strategy.sustainableDevelopmentGoals,
});

/**
 * Each strategy offered is set against the same current one, and a null or missing current
 * strategy means no comparison.
 */
export const toInvestmentProposal = (reply: ProposalReply): InvestmentProposal => ({
  riskLevel: reply.riskProfile.riskLevel,
  portfolioDistributions: listOf(reply.investmentStrategies).map((strategy) =>
    toPortfolioDistribution(strategy, reply.currentInvestmentStrategy),
  ),
  investmentProfile: toInvestmentProfile(reply.riskProfile),
  maxRiskLevel: reply.maxRiskLevel,
});

/** The customer's own strategy as a proposal of one. */
export const toInvestmentProposalFromSaved = (strategy: StrategyReply): InvestmentProposal => ({
  riskLevel: strategy.riskLevel as number,
  portfolioDistributions: [{ ...toPortfolioDistribution(strategy), isImpact: strategy.isImpact }],
  investmentProfile: { investmentExperience: 0, riskTolerance: 0, investmentGoal: 0 },
  maxRiskLevel: strategy.riskLevel as number,
  impactShare: strategy.impactShare,
  expectedReturn: strategy.expectedReturn,
  isImpact: strategy.isImpact,
});

/**
 * The impact share is that of the impact strategy and stays in percent: 25 here is 0.25 inside
 * `impactEtfDistribution`.
 */
export const toPreliminaryProposal = (reply: PreliminaryProposalReply): PreliminaryProposal => ({
  impactShare: reply.impactInvestmentStrategy.impactShare,
  riskLevel: reply.riskProfile.riskLevel,
  investmentProfile: toInvestmentProfile(reply.riskProfile),
  regularEtfDistribution: toPortfolioDistribution(reply.regularEtfInvestmentStrategy),
  impactEtfDistribution: toPortfolioDistribution(reply.impactInvestmentStrategy),
});
