/*
 * Tests how strategy replies become proposals: the grouping and order of securities, the
 * comparison with a current strategy, percent against fractions, and missing data. The helpers
 * build on each other, from an allocation through a strategy to a proposal, and `groupsOf` reduces
 * the result to short rows that can be compared.
 */
import {
  type StrategyReply,
  toInvestmentProposal,
  toInvestmentProposalFromSaved,
} from './investmentProposal';
import type { Allocation } from './proposalSecurities';

const allocation = (name: string, securityClass: string, allocationShare: number): Allocation => ({
  securityId: name,
  securityName: '',
  name,
  nameSv: name,
  allocationShare,
  securityClass,
  sustainableDevelopmentGoals: [],
});

/**
 * The risk level is text on purpose of the conversion: the tests expect the number 7 from it.
 */
const strategy = (allocations: Allocation[]): StrategyReply => ({
  strategyIdentifier: 'steady',
  riskLevel: '7',
  expectedReturn: 4.5,
  standardDeviation: 8,
  impactShare: 25,
  equityShare: 60,
  bondShare: 40,
  totalExpenseRatio: 0.9,
  totalCompaniesInvestedIn: 1200,
  allocations,
  sustainableDevelopmentGoals: [],
  isImpact: true,
});

/**
 * The Equity shares add up to 20 + 20 + 10 = 50. Pohjola and Baltic tie at 20 and come out in
 * reverse order, and Gold's class appears in none of the expected groups.
 */
const plain = strategy([
  allocation('Pohjola', 'Equity', 20),
  allocation('Euro bonds', 'Bond', 40),
  allocation('Baltic', 'Equity', 20),
  allocation('Nordic', 'Equity', 10),
  allocation('Gold', 'Commodity', 10),
]);
const withImpact = strategy([allocation('Wind', 'Impact', 30), allocation('Nordic', 'Equity', 70)]);

const proposal = (strategies: StrategyReply[], current?: StrategyReply) =>
  toInvestmentProposal({
    investmentStrategies: strategies,
    riskProfile: { riskLevel: 6, investmentExperience: 1, riskTolerance: 2, investmentGoal: 3 },
    currentInvestmentStrategy: current,
    maxRiskLevel: 8,
  });

/**
 * A row holds the group's id, name, offered percentage, current percentage and the joined names of
 * its securities.
 */
const groupsOf = (offered: StrategyReply, current?: StrategyReply) =>
  proposal([offered], current).portfolioDistributions[0].securities.map((group) => [
    group.id,
    group.name,
    group.percentage,
    group.currentPercentage,
    group.securities.map(({ name }) => name).join(),
  ]);

test('securities stand in groups, the largest first and equal ones in reverse', () => {
  expect(groupsOf(plain)).toEqual([
    ['A', 'shares', 50, 0, 'Baltic,Pohjola,Nordic'],
    ['B', 'interest', 40, 0, 'Euro bonds'],
  ]);
});

test('a class that only the current strategy holds is kept, and renames nothing', () => {
  // The offer has no Impact class, so its row shows 0 offered against 30 held and lists no names.
  // Nordic's 70 fills the current column of the shares.
  expect(groupsOf(plain, withImpact)).toEqual([
    ['A', 'shares', 50, 70, 'Baltic,Pohjola,Nordic'],
    ['B', 'interest', 40, 0, 'Euro bonds'],
    ['I', 'impactIntro.impaktifund.header', 0, 30, ''],
  ]);
  // Once the offer itself holds an Impact class, the shares go by another name.
  expect(groupsOf(withImpact)[0][1]).toBe('questions.proposal.responsibleshares');
});

test('the figures of a strategy are fractions, those of the saved proposal percentages', () => {
  const [distribution] = proposal([plain]).portfolioDistributions;
  expect(distribution).toMatchObject({ riskLevel: 7, expectedReturn: 0.045, impactShare: 0.25 });

  const saved = toInvestmentProposalFromSaved({ ...plain, riskLevel: 5 });
  // The proposal's own figures stay at 4.5 and 25, while the distribution inside it is divided by
  // 100.
  expect(saved).toMatchObject({ riskLevel: 5, maxRiskLevel: 5, expectedReturn: 4.5, impactShare: 25 });
  expect(saved.portfolioDistributions[0]).toMatchObject({ expectedReturn: 0.045, isImpact: true });
});

test('a strategy without securities has no groups, a broken current strategy fails', () => {
  expect(groupsOf({ ...plain, allocations: undefined })).toEqual([]);
  // A null among the allocations is skipped, in the offer as well as in the current strategy.
  expect(groupsOf(strategy([null as never]), strategy([null as never]))).toEqual([]);
  // Missing allocations are forgiven in the offer only; in a current strategy they throw.
  expect(() => groupsOf(plain, { ...plain, allocations: undefined })).toThrow();
});
