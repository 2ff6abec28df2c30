/*
 * Checks the forecast in two ways: the numbers from toFinanceChartProps and getCone directly, and
 * the sentences of FinanceChart on screen. The component tests render first and change
 * questionStore afterwards, so they also prove that the chart follows the store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { cannedOnboardingProposal } from '@core/backend/customer/cannedProposals';
import { toInvestmentProposal } from '@core/backend/customer/investmentProposal';
import { setLanguage } from '@core/language/language';
import { questionStore } from '@core/stores/questionStore';
import { FinanceChart } from './FinanceChart';
import { getCone, toFinanceChartProps } from './financeForecast';

const proposal = toInvestmentProposal(cannedOnboardingProposal);
/**
 * Leaves a single distribution, so the plan uses it whatever level it is for, and the expected
 * return is known.
 */
const returning = (expectedReturn: number) => ({
  ...proposal,
  portfolioDistributions: [{ ...proposal.portfolioDistributions[0], expectedReturn }],
});
const plan = {
  initialInvestment: 1000,
  monthlyInvestment: 0,
  age: 60,
  investmentTime: 10,
  endAge: 70,
  riskLevel: 5,
};

test('a plan grows by the return of its distribution', () => {
  const forecast = toFinanceChartProps(returning(0.05), plan);
  // Ten years give eleven points, as the starting age of 60 counts too.
  expect(forecast.data).toHaveLength(11);
  // The return is spread over the months: 1000 × (1 + 0.05 / 12)^12 is about 1051.16, where adding
  // it once a year would give 1050.
  expect(forecast.data[1]).toEqual({ x: 61, y: 1051.16 });
  expect(forecast.finalBalance).toBeCloseTo(1647, 2);
  expect(forecast).toMatchObject({ investedCapital: 1000, revenue: forecast.finalBalance - 1000 });
});

test('the cone opens with the root of the years, and closes where nothing deviates', () => {
  // The balance stays at 100 so that the width depends on the years alone. getCone counts years by
  // position in the series, not by x.
  const series = [0, 1, 2, 3, 4].map((x) => ({ x, y: 100 }));
  const widths = getCone(series, 0.1, 0.8, 0.2).map(({ y, y0 }) => y - y0);
  expect(widths[0]).toBe(0);
  // The spread after one year is 100 × 0.1 × 1 = 10, and the quantiles for 0.8 and 0.2 lie about
  // 0.8416 spreads to either side: 2 × 8.416 is about 16.83.
  expect(widths[1]).toBeCloseTo(16.83, 2);
  // The root of 4 is 2, hence twice the width of the first year.
  expect(widths[4]).toBeCloseTo(2 * widths[1], 6);
  expect(getCone(series, 0, 0.8, 0.2)).toEqual(series.map(({ x }) => ({ x, y: 100, y0: 100 })));
});

describe('the sentence above the forecast', () => {
  // The language is shared by the whole test file, so Finnish is put back for the tests that
  // follow.
  afterEach(() => act(() => setLanguage('fi')));

  test.each([
    ['fi', 5000, 100, '5 000 € alkusijoituksella sekä sijoittamalla 100 € kuukaudessa sinulla'],
    ['fi', 5000, 0, '5 000 € alkusijoituksella sinulla'],
    ['fi', 0, 0, 'Sijoittamalla 0 € kuukaudessa sinulla'],
    [
      'sv',
      5000,
      100,
      'Med en första placering på 5 000 € och med regelbundna placeringar på 100 € i månaden kan',
    ],
    ['sv', 5000, 0, 'Med en första placering på 5 000 € kan'],
    ['sv', 0, 100, 'Genom att placera 100 € i månaden kan'],
  ] as const)(
    '%s, %p € at once and %p € a month',
    (language, initialInvestment, monthlyInvestment, words) => {
      act(() => setLanguage(language));
      render(<FinanceChart investmentProposal={proposal} />);
      // Wrapped in act so that the render caused by the store is done before the text is looked
      // up.
      act(() => runInAction(() => Object.assign(questionStore, { initialInvestment, monthlyInvestment })));
      // Each space becomes \s, which also matches the non-breaking spaces found in formatted sums.
      // The anchor ties the words to the start of the sentence, and the rest of it is left open.
      expect(screen.getByText(new RegExp(`^${words}`.replaceAll(' ', '\\s')))).toBeTruthy();
    },
  );
});

test('a sum too small to be invested is remarked on', () => {
  render(<FinanceChart investmentProposal={proposal} />);
  // The remark is recognised by the sum it names, which neither 900 nor 2000 would match.
  const remark = /1\s000 €/;
  act(() => runInAction(() => (questionStore.initialInvestment = 900)));
  expect(screen.getByText(remark)).toBeTruthy();
  act(() => runInAction(() => (questionStore.initialInvestment = 2000)));
  expect(screen.queryByText(remark)).toBeNull();
});
