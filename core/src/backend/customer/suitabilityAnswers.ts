import type { Answers } from '@core/questionnaire/answers';
import { toProductKnowledge } from '@core/questionnaire/productKnowledge';
import type { QuestionStoreInternal } from '@core/stores/questionStore';
import { toMonthlyTransactions } from './monetaryTransactions';

const MONTHS = 12;

/** The class of a year's capital income. */
export function fillCapitalIncome(monthlyCapitalIncome: number) {
  const yearly = monthlyCapitalIncome * MONTHS;
  if (Number.isNaN(yearly)) return '';
  if (yearly === 0) return 'None';
  if (yearly < 10_000) return 'LessThan10000';
  if (yearly < 50_000) return 'LessThan50000';
  if (yearly < 100_000) return 'LessThan100000';
  return 'MoreThan100000';
}

export type MonthlySums = Pick<
  QuestionStoreInternal,
  'monthlyIncome' | 'monthlyExpenses' | 'monthlyCapitalIncome'
>;

/** The back end's names for the answers. */
export function toBasicQuestions(answers: Answers, sums: MonthlySums) {
  const esgStart = answers.esgStart === 'Yes';
  return {
    monthlyCapitalIncome: sums.monthlyCapitalIncome,
    illiquidOptions: answers.nonLiquidAssets ?? '',
    impactOnLife: answers.impactOnDailyLife ?? '',
    investmentGoal: answers.investmentGoals ?? '',
    investorExperience: answers.investmentExperience ?? '',
    investmentHorizon: answers.investmentHorizon ?? '',
    lossReaction: answers.negativeReturn ?? '',
    monthlyExpenditure: sums.monthlyExpenses,
    monthlyIncome: sums.monthlyIncome,
    negativeReaction: answers.negativePress ?? '',
    otherAssets: answers.otherAssets ?? '',
    savings: answers.investmentAssets ?? '',
    portfolioShare: answers.totalInvestmentAssetsManagedByVantrel ?? '',
    totalDebt: answers.totalDebts ?? '',
    ...toProductKnowledge(answers),
    esgStart,
    esgTaxonomy: esgStart ? (answers.esgEnvironment ?? '') : null,
    esgSfdr: esgStart ? (answers.esgSfdr ?? '') : null,
    esgHarmfulEmissionEffect: esgStart ? (answers.esgHarmfulEmission ?? '') : null,
    capitalIncome: fillCapitalIncome(sums.monthlyCapitalIncome),
    ...toMonthlyTransactions(answers),
  };
}
