import { co2OffsetImpact } from '@core/helpers/co2';
import { getRevenueTimeseries } from '@core/helpers/savingsForecast';
import type { QuestionStoreInternal } from './questionStore';

/** In percent, of the proposal at the chosen risk level. */
export function impactShare({ investmentProposal, riskLevel }: QuestionStoreInternal): number {
  const chosen = investmentProposal?.portfolioDistributions.find(
    (distribution) => distribution.riskLevel === riskLevel,
  );
  return 100 * (chosen?.impactShare ?? 0);
}

/** Kilograms of CO2 that the planned investments offset. */
export function co2Compensation(
  { initialInvestment, monthlyInvestment, age }: QuestionStoreInternal,
  expectedReturn: number,
  impactSharePercent: number,
  years: number,
): number {
  const balances = getRevenueTimeseries(expectedReturn, initialInvestment, monthlyInvestment, age, years);
  return co2OffsetImpact(balances, impactSharePercent);
}
