import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { normalQuantile } from '@core/helpers/normalQuantile';
import {
  type ForecastPoint,
  getFinalBalance,
  getInvestedCapital,
  getRevenueTimeseries,
} from '@core/helpers/savingsForecast';
import { selectedPortfolioDistribution } from './selectedPortfolioDistribution';

/** What somebody plans to invest; the question store holds it. */
interface InvestmentPlan {
  initialInvestment: number;
  monthlyInvestment: number;
  age: number;
  /** In years. */
  investmentTime: number;
  endAge: number;
  riskLevel: number;
}

/** At an age `x`, the balance lies between `y0` and `y`. */
export interface BandPoint extends ForecastPoint {
  y0: number;
}

/** What the plan could grow to, year by year, with the proposal's distribution at the chosen level. */
export function toFinanceChartProps(proposal: InvestmentProposal, plan: InvestmentPlan) {
  const { initialInvestment, monthlyInvestment, age, investmentTime, endAge, riskLevel } = plan;
  const { expectedReturn, standardDeviation } = selectedPortfolioDistribution(proposal, riskLevel);
  const data = getRevenueTimeseries(
    expectedReturn,
    initialInvestment,
    monthlyInvestment,
    age,
    investmentTime,
  );
  const investedCapital = getInvestedCapital(initialInvestment, monthlyInvestment, investmentTime);
  const finalBalance = getFinalBalance(data, endAge);
  return { data, standardDeviation, investedCapital, revenue: finalBalance - investedCapital, finalBalance };
}

/** Between which balances the forecast lies, from one probability to the other. The spread grows with the root of the years. */
export const getCone = (
  series: readonly ForecastPoint[],
  deviation: number,
  upperProbability: number,
  lowerProbability: number,
): BandPoint[] =>
  series.map(({ x, y }, years) => {
    const spread = y * deviation * Math.sqrt(years);
    return {
      x,
      y: normalQuantile(upperProbability, y, spread),
      y0: normalQuantile(lowerProbability, y, spread),
    };
  });
