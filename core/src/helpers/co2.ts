/*
 * Estimates the CO2 that an investment offsets and restates kilograms as everyday things.
 * calculateCo2Compensation forecasts the balances, picks one of two factors by the kind of
 * investment and adds the kilograms already achieved. The converters at the end stand alone and
 * take any amount of kilograms.
 */
import { roundToNearest, sum } from './numbers';
import { type ForecastPoint, getRevenueTimeseries } from './savingsForecast';

/** Kilograms of CO2 for each euro invested a year. */
const IMPACT_FACTOR = 0.410605935;
const PRIVATE_EQUITY_FACTOR = 2.873866;

/** Kilograms of CO2 for each unit. */
export const YEARLY_CO_FOOTPRINT = 10300;
export const BANANA_CO2 = 0.164;
export const CAR_CO2_PER_KILOMETER = 0.158;
export const CO2_HELSINKI_BANGKOK_HELSINKI = 2850;
const BOAT_CO2 = 144;
const SAUNA_CO2 = 2.384615384;

/**
 * Leaves out the first balance. With balances of 1000, 2000 and 3000, a share of 50 percent and
 * the factor 0.410605935, the sum is 5000 * 0.410605935 * 50 / 100, about 1026.5, before rounding.
 */
const offset = (balances: readonly ForecastPoint[], impactShare: number, factor: number) =>
  roundToNearest(sum(balances.slice(1).map(({ y }) => (y * factor * impactShare) / 100)), 10);

/** @param impactShare in percent */
export const co2OffsetImpact = (balances: readonly ForecastPoint[], impactShare: number) =>
  offset(balances, impactShare, IMPACT_FACTOR);

export const co2OffsetPrivateEquity = (balances: readonly ForecastPoint[], impactShare: number) =>
  offset(balances, impactShare, PRIVATE_EQUITY_FACTOR);

interface Investment {
  /** In percent. */
  impactShare: number;
  /** A fraction. */
  expectedReturn: number;
  initialInvestment: number;
  monthlyInvestment: number;
  /** In years. */
  investmentTime: number;
  actualizedCo2Kilos: number;
  isPrivateEquity: boolean;
}

export function calculateCo2Compensation(investment: Investment): number {
  const { expectedReturn, initialInvestment, monthlyInvestment, investmentTime } = investment;
  const balances = getRevenueTimeseries(
    expectedReturn,
    initialInvestment,
    monthlyInvestment,
    0,
    investmentTime,
  );
  const offsetOf = investment.isPrivateEquity ? co2OffsetPrivateEquity : co2OffsetImpact;
  // The forecast part is rounded by itself first, so the achieved kilograms are not caught up in
  // that coarser step.
  return Math.round(offsetOf(balances, investment.impactShare) + investment.actualizedCo2Kilos);
}

/**
 * 25,000 kg give 2, or about 2.43 with roundDown false.
 */
export const averageCo2Footprint = (kilos: number, roundDown = true) =>
  roundDown ? Math.floor(kilos / YEARLY_CO_FOOTPRINT) : kilos / YEARLY_CO_FOOTPRINT;
/**
 * Counts whole units, as the converters below do: 1 kg makes 6 bananas, and 2,000 kg make 0
 * flights.
 */
export const bananaCo2 = (kilos: number) => Math.floor(kilos / BANANA_CO2);
export const boatCo2 = (kilos: number) => Math.floor(kilos / BOAT_CO2);
export const carKilometers = (kilos: number) => Math.floor(kilos / CAR_CO2_PER_KILOMETER);
export const saunaCo2 = (kilos: number) => Math.floor(kilos / SAUNA_CO2);
export const thailandFlights = (kilos: number) => Math.floor(kilos / CO2_HELSINKI_BANGKOK_HELSINKI);
