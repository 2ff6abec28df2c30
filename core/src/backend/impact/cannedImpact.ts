/*
 * Sample impact figures for an established customer and for a new one, along with holdings tied to
 * development goals. impactApiMock picks between the two customers by id.
 */
import type { CustomerImpact, SdgHoldings } from './impact';

/**
 * The spans are cumulative in size: one month is the smallest and total the largest before the
 * estimation.
 */
export const cannedImpact: CustomerImpact = {
  impactValue: 18400,
  totalEmission: { oneMonth: 0.21, threeMonth: 0.64, oneYear: 2.6, total: 7.85, estimation: 41.2 },
  totalEnergy: { oneMonth: 0.35, threeMonth: 1.1, oneYear: 4.3, total: 12.9, estimation: 68 },
  recommendedImpactProducts: [{ name: 'Tuulivoima Pohjanranta' }],
  pastImpactProducts: [{ name: 'Aurinkokenttä Kaislamäki' }],
  ownImpactProducts: [{ name: 'Vurovir Tuuli I' }, { name: 'Vurovir Aurinko II' }],
};

/** The figures of a customer who has just begun. */
export const cannedSmallImpact: CustomerImpact = {
  impactValue: 900,
  totalEmission: { oneMonth: 0.01, threeMonth: 0.02, oneYear: 0.05, total: 0.05, estimation: 3.1 },
  totalEnergy: { oneMonth: 0.02, threeMonth: 0.04, oneYear: 0.09, total: 0.09, estimation: 5.2 },
  recommendedImpactProducts: [],
  pastImpactProducts: [],
  ownImpactProducts: [{ name: 'Vurovir Tuuli I' }],
};

/**
 * Shares and values fit one whole: 8400 at 4.2 % and 19600 at 9.8 % both imply 200000. getSdgs
 * counts goal 7 once and goal 13 twice, and the last holding names no goal.
 */
export const cannedSdgHoldings: SdgHoldings = {
  allocations: [
    {
      allocationShare: 4.2,
      marketValue: 8400,
      sustainableDevelopmentGoals: [
        { number: 7, name: 'Edullista ja puhdasta energiaa' },
        { number: 13, name: 'Ilmastotekoja' },
      ],
    },
    {
      allocationShare: 9.8,
      marketValue: 19600,
      sustainableDevelopmentGoals: [{ number: 13, name: 'Ilmastotekoja' }],
    },
    { allocationShare: 2.5, marketValue: 5000, sustainableDevelopmentGoals: [] },
  ],
};
