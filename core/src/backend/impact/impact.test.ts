/*
 * Checks how getSdgs merges the goals of several holdings.
 */
import { getSdgs } from './impact';

test('each goal stands once, with the number of holdings that name it', () => {
  const holding = (...goals: [number, string][]) => ({
    allocationShare: 1,
    sustainableDevelopmentGoals: goals.map(([number, name]) => ({ number, name })),
  });
  // Goal 3 comes under two names: the first one stands, and its count covers that name alone,
  // hence 1.
  const holdings = [
    holding([3, 'Terveys'], [7, 'Energia']),
    holding([7, 'Energia']),
    holding([3, 'Hyvinvointi']),
  ];
  expect(getSdgs(holdings)).toEqual([
    { number: 3, name: 'Terveys', count: 1 },
    { number: 7, name: 'Energia', count: 2 },
  ]);
});
