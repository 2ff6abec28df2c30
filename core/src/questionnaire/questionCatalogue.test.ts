/*
 * Checks the joined question list, the rounded amounts of the loss question and the notices with
 * plain values, so no store has to be prepared.
 */
import { translation } from '@core/language/translation';
import {
  lossToleranceQuestion,
  portfolioToRoundedMarketValue,
  portfolioToRoundedMarketValueDrop,
} from './lossTolerance';
import { allQuestions, findQuestionById, isTagSelectQuestion } from './questionCatalogue';
import { DisplayEsgWarning, showLiquidityInfo } from './questionNotices';

test('every question has one definition, and only product knowledge is ticked as tags', () => {
  // The set drops repeated ids, so both a duplicate and a missing question change the 27: 4 on
  // finances, 4 on experience, 6 on goals, 4 on sustainability and 9 on money transfers.
  expect(new Set(allQuestions.map(({ id }) => id)).size).toBe(27);
  expect(allQuestions.filter(isTagSelectQuestion).map(({ id }) => id)).toEqual([
    'productKnowledgePartOne',
    'productKnowledgePartTwo',
  ]);
  // An answer can exist under this id without a definition in the catalogue.
  expect(() => findQuestionById('portfolioType')).toThrow('Invalid id: portfolioType');
});

// No portfolio and an empty one both count as 10000. The loss is rounded too: 80 % of 4400 is
// 3520, expected as 3500.
test.each([
  [undefined, 10000, 8000],
  [0, 10000, 8000],
  [500, 1000, 800],
  [4321, 4400, 3500],
  [5000, 5000, 4000],
  [6000, 6000, 5000],
  [12345, 13000, 10000],
])('a portfolio of %p counts as %p, and as %p after a loss', (marketValue, value, drop) => {
  const portfolio = marketValue === undefined ? undefined : { marketValue };
  expect(portfolioToRoundedMarketValue(portfolio)).toBe(value);
  expect(portfolioToRoundedMarketValueDrop(portfolio)).toBe(drop);
});

// The planned sum matters in onboarding only; the contract row takes its amounts from the
// portfolio of 12345.
test.each([
  ['onboarding', 5000, '5 000', '4 000'],
  ['onboarding', 5001, '50 000', '40 000'],
  ['onboarding', 50001, '100 000', '80 000'],
  ['contract', 5000, '13 000', '10 000'],
] as const)('%s with %p planned: the loss question names %s and %s', (questionMode, sum, value, drop) => {
  const questionnaire = { questionMode, initialInvestment: sum };
  const title = lossToleranceQuestion(translation.t, questionnaire, { marketValue: 12345 });
  expect(title.match(/\d+\u00a0\d+/g)).toEqual([value, drop].map((text) => text.replace(' ', '\u00a0')));
});

test('notices depend on the answers', () => {
  const noIlliquid = { nonLiquidAssets: 'None' };
  expect(showLiquidityInfo('nonLiquidAssets', { ...noIlliquid, portfolioType: 'impact' })).toBe(true);
  expect(showLiquidityInfo('nonLiquidAssets', { ...noIlliquid, portfolioType: 'etf' })).toBe(false);
  expect(DisplayEsgWarning('esgSfdr', { esgSfdr: 'VeryImportant' })).toBe(true);
  // Only the answer to the question on screen counts.
  expect(DisplayEsgWarning('esgSfdr', { esgEnvironment: 'VeryImportant' })).toBe(false);
});
