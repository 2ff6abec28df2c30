/*
 * Runs the routing against the real question store and compares route names as plain text. Each
 * table row gives the current route, the answers, the expected next route and, where needed, the
 * flags. Rows that hold in both modes are shared, and each table adds those in which onboarding
 * and contract update differ. The last two tests cover the steps after the questions and the
 * progress numbers.
 */
import { runInAction } from 'mobx';
import { questionStore } from '@core/stores/questionStore';
import type { Answers } from './answers';
import { productKnowledgeTags } from './productKnowledge';
import {
  nextOnboardingRoute,
  nextQuestionOrContractRoute,
  onboardingPhase,
  questionPhase,
  questionPhaseCount,
  type RoutingFlags,
} from './questionRouting';

type Case = [route: string, answers: Answers, next: string, flags?: RoutingFlags];

/**
 * Replaces the whole `answers` object, so that no answer of an earlier row decides a later one.
 * The store is shared by all tests, and its changes are grouped in a MobX action.
 */
const ask = (questionMode: 'onboarding' | 'contract', answers: Answers = {}) =>
  runInAction(() => Object.assign(questionStore, { questionMode, answers }));

/**
 * Copies of the tags, with the selection they have in the catalogue; the shared tag objects stay
 * out of the store.
 */
const none = productKnowledgeTags.map((tag) => ({ ...tag }));
const all = productKnowledgeTags.map((tag) => ({ ...tag, selected: true }));

/**
 * The last row passes `showRisk` to show that a warning caused by the answer comes before any
 * flag. An empty text as the next route means that the screen stays.
 */
const inBoth: Case[] = [
  ['hasMonthlyMoneyTransfersWithinFinland', {}, 'monthlyIncomingMoneyTransfersWithinFinland'],
  [
    'hasMonthlyMoneyTransfersWithinFinland',
    { hasMonthlyMoneyTransfersWithinFinland: 'No' },
    'hasMonthlyForeignMoneyTransfers',
  ],
  [
    'hasMonthlyForeignMoneyTransfers',
    { hasMonthlyForeignMoneyTransfers: 'No' },
    'hasMonthlyCashTransactions',
  ],
  ['hasMonthlyCashTransactions', { hasMonthlyCashTransactions: 'No' }, 'QuestionFinance'],
  ['impactOnDailyLife', { impactOnDailyLife: 'VeryImportant' }, 'QuestionDailyImportanceInfo'],
  ['nonLiquidAssets', { nonLiquidAssets: 'None', portfolioType: 'impact' }, ''],
  ['nonLiquidAssets', { nonLiquidAssets: 'None', portfolioType: 'etf' }, 'esgStart'],
  ['esgStart', { esgStart: 'Yes' }, 'esgEnvironment'],
  ['esgSfdr', { esgSfdr: 'VeryImportant' }, 'EsgSuitabilityWarning'],
  [
    'esgHarmfulEmission',
    { esgHarmfulEmission: 'VeryImportant' },
    'EsgSuitabilityWarning',
    { showRisk: true },
  ],
];

// `proposalShow` replaces the step after the illiquid assets, but not the notice for an impact
// portfolio: with "None" the screen still stays.
test.each<Case>([
  ...inBoth,
  ['QuestionAge', {}, 'investmentGoals'],
  ['impactOnDailyLife', { impactOnDailyLife: 'SomewhatImportant' }, 'totalInvestmentAssetsManagedByVantrel'],
  ['discretionaryAssetManagementFamiliarity', { discretionaryAssetManagementFamiliarity: 'DoesNotKnow' }, ''],
  [
    'nonLiquidAssets',
    { nonLiquidAssets: 'SomeAllowed' },
    'QuestionInvestmentProposalShow',
    { proposalShow: true },
  ],
  ['nonLiquidAssets', { nonLiquidAssets: 'None', portfolioType: 'impact' }, '', { proposalShow: true }],
  ['esgStart', { esgStart: 'No' }, 'QuestionInvestmentProposal'],
  ['esgHarmfulEmission', { esgHarmfulEmission: 'Important' }, 'QuestionInvestmentProposal'],
])('a new customer goes from %s with %j to "%s"', (route, answers, next, flags = {}) => {
  ask('onboarding', answers);
  expect(nextQuestionOrContractRoute(route, flags)).toBe(next);
});

// The risk screen is next in the order after sustainability, yet it is entered only with
// `showRisk`; otherwise the plain confirmation follows. A first advisory contract outweighs
// `showRisk` and leads to the digital confirmation. The fund explanation needs both the flag and
// missing knowledge, so the row with all tags selected goes on to part two.
test.each<Case>([
  ...inBoth,
  ['impactOnDailyLife', { impactOnDailyLife: 'SomewhatImportant' }, 'investmentExperience'],
  ['productKnowledgePartOne', { productKnowledgePartOne: none }, 'productKnowledgePartTwo'],
  [
    'productKnowledgePartOne',
    { productKnowledgePartOne: none },
    'ContractFundExplanation',
    { consultativeOrOpening: true },
  ],
  [
    'productKnowledgePartOne',
    { productKnowledgePartOne: all },
    'productKnowledgePartTwo',
    { consultativeOrOpening: true },
  ],
  ['esgStart', { esgStart: 'No' }, 'ContractConfirm'],
  ['esgStart', { esgStart: 'No' }, 'ContractRisk', { showRisk: true }],
  [
    'esgStart',
    { esgStart: 'No' },
    'ContractConfirmDigi',
    { showRisk: true, consultativeWithoutContract: true },
  ],
  ['esgHarmfulEmission', { esgHarmfulEmission: 'Important' }, 'ContractConfirm'],
  ['esgHarmfulEmission', { esgHarmfulEmission: 'Important' }, 'ContractRisk', { showRisk: true }],
  ['ContractRisk', {}, 'ContractConfirmDigi'],
  ['ContractConfirm', {}, 'ContractVerification'],
])('an update of the contract goes from %s with %j to "%s"', (route, answers, next, flags = {}) => {
  ask('contract', answers);
  expect(nextQuestionOrContractRoute(route, flags)).toBe(next);
});

// Sets the e-mail itself before each expectation, because `ask` does not reset it.
test('the way of a new customer skips the registration of a known e-mail', () => {
  runInAction(() => (questionStore.email = undefined));
  expect(nextOnboardingRoute('QuestionInvestmentProposal')).toBe('OnboardingRegister');
  runInAction(() => (questionStore.email = 'aino@kovra.example'));
  expect(nextOnboardingRoute('QuestionInvestmentProposal')).toBe('OnboardingCustomerForm');
  expect(nextOnboardingRoute('OnboardingPaymentBank')).toBe('App');
  // The last entry has no successor, which gives the empty text.
  expect(nextOnboardingRoute('App')).toBe('');
});

test('the progress counts the steps of the order that is asked', () => {
  ask('onboarding');
  expect([questionPhase('QuestionInvestmentProposal'), questionPhaseCount()]).toEqual([35, 35]);
  expect(onboardingPhase('OnboardingRequlatoryQuestions')).toBe(4);
  ask('contract');
  // The verification is entry 36 of 36; the count adds one for the summary, so the progress is not
  // yet full here.
  expect([questionPhase('ContractVerification'), questionPhaseCount()]).toEqual([36, 37]);
  // Three contract steps and eleven entries on money traffic come before it.
  expect(questionPhase('QuestionFinance')).toBe(15);
  // The warning is in neither order: an index of -1 plus one gives 0.
  expect(questionPhase('EsgSuitabilityWarning')).toBe(0);
});
