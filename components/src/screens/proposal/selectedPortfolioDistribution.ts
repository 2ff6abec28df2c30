import type { InvestmentProposal, PortfolioDistribution } from '@core/backend/customer/investmentProposal';

/** What a proposal holds at a risk level. In place of a level that it lacks stands its first one. */
export const selectedPortfolioDistribution = (
  { portfolioDistributions }: Pick<InvestmentProposal, 'portfolioDistributions'>,
  riskLevel: number,
): PortfolioDistribution =>
  portfolioDistributions.find((distribution) => distribution.riskLevel === riskLevel) ??
  portfolioDistributions[0];

/** For loads: without a distribution there is nothing to show, and without its figures the forecast would read 0 €. */
export function withDistributions(proposal: InvestmentProposal): InvestmentProposal {
  const { portfolioDistributions } = proposal;
  if (!portfolioDistributions.length) throw new Error('The proposal has no distribution.');
  if (portfolioDistributions.some(lacksForecast)) throw new Error('The proposal has no forecast.');
  return proposal;
}

const lacksForecast = ({ expectedReturn, standardDeviation }: PortfolioDistribution) =>
  Number.isNaN(expectedReturn) || Number.isNaN(standardDeviation);
