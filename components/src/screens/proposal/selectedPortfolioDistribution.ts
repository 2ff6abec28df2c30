import type { InvestmentProposal, PortfolioDistribution } from '@core/backend/customer/investmentProposal';

/** What a proposal holds at a risk level. In place of a level that it lacks stands its first one. */
export const selectedPortfolioDistribution = (
  { portfolioDistributions }: Pick<InvestmentProposal, 'portfolioDistributions'>,
  riskLevel: number,
): PortfolioDistribution =>
  portfolioDistributions.find((distribution) => distribution.riskLevel === riskLevel) ??
  portfolioDistributions[0];

/** For loads: without a level nothing is proposed, and without its figures the forecast would read 0 €. */
export function requireFigures({
  riskLevel,
  portfolioDistributions,
}: Pick<InvestmentProposal, 'riskLevel' | 'portfolioDistributions'>) {
  if (!riskLevel) throw new Error('The proposal has no risk level.');
  if (!portfolioDistributions.length) throw new Error('The proposal has no distribution.');
  if (portfolioDistributions.some(lacksForecast)) throw new Error('The proposal has no forecast.');
}

const lacksForecast = ({ expectedReturn, standardDeviation }: PortfolioDistribution) =>
  Number.isNaN(expectedReturn) || Number.isNaN(standardDeviation);
