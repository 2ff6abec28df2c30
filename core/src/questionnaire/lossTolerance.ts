/*
 * Words the question about a loss with two sums, a value and what is left of it after a fall by a
 * fifth. In contract mode both sums come from the market value of the portfolio; otherwise the
 * initial investment picks one of three fixed pairs. Both ways end in the same translated text.
 */
import type { TFunction } from 'i18next';
import type { Portfolio } from '@core/backend/reports/portfolio';
import { formatNumber, nonBreakingSpaces } from '@core/helpers/formatNumbers';
import { roundToNearestHundredValue, roundToNearestThousandValue } from '@core/helpers/numbers';
import type { QuestionStoreInternal } from '@core/stores/questionStore';

type PortfolioValue = Pick<Portfolio, 'marketValue'>;

const WITHOUT_PORTFOLIO = 10_000;
const LOWEST_VALUE = 1_000;
const HUNDREDS_UP_TO = 5_000;
const AFTER_LOSS = 0.8;

function roundedMarketValue(portfolio: PortfolioValue | undefined, factor: number): number {
  // A missing portfolio and one worth 0 both count as 10,000. Smaller holdings are raised to
  // 1,000, so 300 asks about 1,000 and 800.
  const value = portfolio?.marketValue ? Math.max(portfolio.marketValue, LOWEST_VALUE) : WITHOUT_PORTFOLIO;
  // The value before the factor picks the step, so both sums are rounded alike: 12,400 gives
  // 12,000, and its drop of 9,920 gives 10,000.
  const round = value > HUNDREDS_UP_TO ? roundToNearestThousandValue : roundToNearestHundredValue;
  return round(value * factor);
}

export const portfolioToRoundedMarketValue = (portfolio?: PortfolioValue) => roundedMarketValue(portfolio, 1);
export const portfolioToRoundedMarketValueDrop = (portfolio?: PortfolioValue) =>
  roundedMarketValue(portfolio, AFTER_LOSS);

function lossToleranceText(t: TFunction, value: number, drop: number): string {
  const inText = (sum: number) => nonBreakingSpaces(formatNumber(sum));
  return t('questions.lossToleranceBehaviour.question', { value: inText(value), drop: inText(drop) });
}

/**
 * The limits belong to the lower band: exactly 5,000 still gets the smallest pair, and exactly
 * 50,000 the middle one.
 */
function lossToleranceQuestionOnboarding(t: TFunction, initialInvestment: number): string {
  if (initialInvestment > 50_000) return lossToleranceText(t, 100_000, 80_000);
  if (initialInvestment > 5_000) return lossToleranceText(t, 50_000, 40_000);
  return lossToleranceText(t, 5_000, 4_000);
}

const lossToleranceQuestionContractUpdate = (t: TFunction, portfolio?: PortfolioValue) =>
  lossToleranceText(
    t,
    portfolioToRoundedMarketValue(portfolio),
    portfolioToRoundedMarketValueDrop(portfolio),
  );

/** Asks how the person would take a loss, in sums that resemble their own. */
export const lossToleranceQuestion = (
  t: TFunction,
  { questionMode, initialInvestment }: Pick<QuestionStoreInternal, 'questionMode' | 'initialInvestment'>,
  portfolio?: PortfolioValue,
) =>
  questionMode === 'contract'
    ? lossToleranceQuestionContractUpdate(t, portfolio)
    : lossToleranceQuestionOnboarding(t, initialInvestment);
