/** One year of a forecast: `x` is the year or an age, `y` an amount. */
export interface ForecastPoint {
  x: number;
  y: number;
}

const MONTHS = 12;

/** Deposits come at the end of each month. Cents are rounded once a year. */
export function calculateAnnualBalance(
  balance: number,
  monthlyDeposit: number,
  yearlyReturn: number,
): number {
  const factor = 1 + yearlyReturn / MONTHS;
  let next = balance;
  for (let month = 0; month < MONTHS; month++) next = next * factor + monthlyDeposit;
  return Math.round(next * 100) / 100;
}

function timeseries(
  startingBalance: number,
  firstLabel: number,
  years: number,
  next: (balance: number) => number,
) {
  const points: ForecastPoint[] = [{ x: firstLabel, y: startingBalance }];
  for (let year = 1; year <= years; year++) {
    points.push({ x: firstLabel + year, y: next(points[year - 1].y) });
  }
  return points;
}

export const getRevenueTimeseries = (
  yearlyReturn: number,
  startingBalance: number,
  monthlyDeposit: number,
  firstLabel: number,
  years: number,
) =>
  timeseries(startingBalance, firstLabel, years, (balance) =>
    calculateAnnualBalance(balance, monthlyDeposit, yearlyReturn),
  );

export const getInvestedCapitalTimeseries = (
  startingBalance: number,
  monthlyDeposit: number,
  firstLabel: number,
  years: number,
) => timeseries(startingBalance, firstLabel, years, (balance) => balance + MONTHS * monthlyDeposit);

export const getInvestedCapital = (startingBalance: number, monthlyDeposit: number, years: number) =>
  startingBalance + monthlyDeposit * MONTHS * years;

/** The last balance when the series has no such year. */
export const getFinalBalance = (series: readonly ForecastPoint[], label: number) =>
  (series.find(({ x }) => x === label) ?? series[series.length - 1]).y;

export const timetoRetirement = (age: number) => (age < 55 ? 65 - age : 10);
