/*
 * Works out a customer's starting strategy, savings plan and impact figures from canned data.
 * Strategies come from a table by id, the monthly saving from the id's remainder, and impact from
 * the market value that positionsOf reports.
 */
import { cannedEtfStrategies, cannedImpactStrategies } from '@core/backend/customer/cannedProposals';
import type { StrategyReply } from '@core/backend/customer/investmentProposal';
import { cannedImpact } from '@core/backend/impact/cannedImpact';
import { type CustomerImpact, EmptyImpactResponse, type ImpactOverPeriod } from '@core/backend/impact/impact';
import { cannedSavingsPlan } from '@core/backend/savingsPlan/cannedSavingsPlan';
import type { SavingsPlan } from '@core/backend/savingsPlan/savingsPlan';
import { hasNothing } from '../customerKinds';
import { roundToCents } from '../performance';
import { positionsOf } from './portfolios';

const strategies = [...cannedEtfStrategies, ...cannedImpactStrategies];

/**
 * Gives undefined for an identifier in neither list.
 */
export const findStrategy = (identifier: string) =>
  strategies.find(({ strategyIdentifier }) => strategyIdentifier === identifier);

/** Strategies other than the usual one. */
const strategyByCustomer: Readonly<Record<string, string>> = {
  492967: 'impact-7',
  700101: 'etf-2',
  700102: 'etf-6',
  800202: 'etf-4',
};

/**
 * A customer missing from the table gets impact-5.
 */
export const startingStrategy = (customerId: string): StrategyReply | undefined =>
  findStrategy(strategyByCustomer[customerId] ?? 'impact-5');

const SAVED_EACH_MONTH = [100, 150, 200, 250, 300];

/**
 * The id picks the sum, so it stays the same between runs: 125849 % 5 is 4, which gives 300.
 */
export const startingSavingsPlan = (customerId: string): Partial<SavingsPlan> =>
  hasNothing(customerId)
    ? {}
    : { ...cannedSavingsPlan, targetAmount: SAVED_EACH_MONTH[Number(customerId) % SAVED_EACH_MONTH.length] };

const USUAL_VALUE = 190_000;
const LARGEST_FACTOR = 20;

/** Larger portfolios do more good. */
export function impactOf(customerId: string): CustomerImpact {
  if (hasNothing(customerId)) return EmptyImpactResponse;
  // A portfolio of 380,000 doubles the canned figures; from 3.8 million upwards the factor stays
  // at 20.
  const factor = Math.min(LARGEST_FACTOR, positionsOf(customerId).marketValue.value / USUAL_VALUE);
  // Each figure is rounded on its own, after scaling.
  const scaled = (figures: ImpactOverPeriod): ImpactOverPeriod => ({
    oneMonth: roundToCents(figures.oneMonth * factor),
    threeMonth: roundToCents(figures.threeMonth * factor),
    oneYear: roundToCents(figures.oneYear * factor),
    total: roundToCents(figures.total * factor),
    estimation: roundToCents(figures.estimation * factor),
  });
  // Emission and energy are scaled; the other canned fields pass through unchanged.
  return {
    ...cannedImpact,
    totalEmission: scaled(cannedImpact.totalEmission),
    totalEnergy: scaled(cannedImpact.totalEnergy),
  };
}
