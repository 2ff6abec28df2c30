import type { InvestmentProposal, PortfolioDistribution } from '@core/backend/customer/investmentProposal';

/** What a proposal holds at a risk level. In place of a level that it lacks stands its first one. */
export const selectedPortfolioDistribution = (
  { portfolioDistributions }: Pick<InvestmentProposal, 'portfolioDistributions'>,
  riskLevel: number,
): PortfolioDistribution =>
  portfolioDistributions.find((distribution) => distribution.riskLevel === riskLevel) ??
  portfolioDistributions[0];

/** For loads: a proposal without any distribution gives a view nothing to show, so it has failed. */
export function withDistributions(proposal: InvestmentProposal): InvestmentProposal {
  if (!proposal.portfolioDistributions.length) throw new Error('The proposal has no distribution.');
  return proposal;
}
