/*
 * Turns the calculator's inputs into a revenue series, an invested capital series and closing
 * figures. The starting sum is settled first, and each later step, the CO2 estimate included,
 * works from that sum and not from the bare input.
 */
import { calculateCo2Compensation } from '@core/helpers/co2';
import {
  getFinalBalance,
  getInvestedCapital,
  getInvestedCapitalTimeseries,
  getRevenueTimeseries,
} from '@core/helpers/savingsForecast';

export interface CalculatorInputs {
  monthlyInvestment: number;
  initialInvestment: number;
  /** In years. */
  investmentTime: number;
  /** A yearly rate as a fraction. */
  expectedReturn: number;
  /** In percent. */
  impactShare: number;
  marketValue: number;
  includeMarketValue: boolean;
  isPrivateEquity: boolean;
  actualizedCo2Kilos: number;
}

/** What the savings could become. */
export function calculatorForecast(inputs: CalculatorInputs) {
  const { monthlyInvestment, investmentTime, expectedReturn, includeMarketValue, marketValue } = inputs;
  // With 1000 to start and a market value of 5000, the forecast begins at 6000 if the flag is set
  // and at 1000 if not.
  const initialInvestment = inputs.initialInvestment + (includeMarketValue ? marketValue : 0);

  const revenueTimeseries = getRevenueTimeseries(
    expectedReturn,
    initialInvestment,
    monthlyInvestment,
    0,
    investmentTime,
  );
  // Read out of the series above, so balance and curve agree. A balance of 15000 on 12000 invested
  // gives a revenue of 3000, and a balance below the capital gives a negative one.
  const finalBalance = getFinalBalance(revenueTimeseries, investmentTime);
  const investedCapital = getInvestedCapital(initialInvestment, monthlyInvestment, investmentTime);
  return {
    revenueTimeseries,
    investedCapitalTimeseries: getInvestedCapitalTimeseries(
      initialInvestment,
      monthlyInvestment,
      0,
      investmentTime,
    ),
    finalBalance,
    investedCapital,
    revenue: finalBalance - investedCapital,
    co2Kilos: calculateCo2Compensation({ ...inputs, initialInvestment }),
  };
}
