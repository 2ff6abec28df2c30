/*
 * Translates the suitability questionnaire between the app's question ids and the back end's
 * names, in both directions. `toBasicQuestions` prepares a record for sending and adds the income
 * class, while `toAnswers` restores answers from a stored record. The two must be changed
 * together, since a name altered on one side only would lose its answer on the way back. Monthly
 * transactions are sent flat among the other members but read from an object of their own.
 */
import type { Answers, QuestionId } from '@core/questionnaire/answers';
import {
  toProductFamiliarity,
  toProductInvestments,
  toProductKnowledge,
} from '@core/questionnaire/productKnowledge';
import type { QuestionStoreInternal } from '@core/stores/questionStore';
import type { BasicInfoReply } from './basicInfoReply';
import { toMonthlyTransactions } from './monetaryTransactions';

const MONTHS = 12;

/** The class of a year's capital income. */
export function fillCapitalIncome(monthlyCapitalIncome: number) {
  // A monthly 800 makes 9,600 and so "LessThan10000"; 2,500 makes 30,000 and so "LessThan50000".
  const yearly = monthlyCapitalIncome * MONTHS;
  // Must come first: NaN fails each comparison below and would end up as "MoreThan100000".
  if (Number.isNaN(yearly)) return '';
  // Needs its place before the next test, as zero is below 10,000 too.
  if (yearly === 0) return 'None';
  // The limits are exclusive, so exactly 10,000 a year belongs to the next class. Each test relies
  // on the ones above it having failed.
  if (yearly < 10_000) return 'LessThan10000';
  if (yearly < 50_000) return 'LessThan50000';
  if (yearly < 100_000) return 'LessThan100000';
  return 'MoreThan100000';
}

/**
 * Sums come from the store as numbers, apart from the answers, which hold the chosen options.
 */
export type MonthlySums = Pick<
  QuestionStoreInternal,
  'monthlyIncome' | 'monthlyExpenses' | 'monthlyCapitalIncome'
>;

/** The back end's names for the answers. */
export function toBasicQuestions(answers: Answers, sums: MonthlySums) {
  // Without a "Yes" the three ESG details are sent as null, even if they were answered earlier.
  // After a "Yes", an empty text marks a detail that is still unanswered.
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

/** The portfolio type isn't kept, and familiarity with asset management comes back as product knowledge. */
type KeptQuestionId = Exclude<QuestionId, 'portfolioType' | 'discretionaryAssetManagementFamiliarity'>;

/**
 * Strict on purpose of type: null, undefined and even the text "true" give "No".
 */
export const booleanToYesNoAnswer = (value: unknown) => (value === true ? 'Yes' : 'No');

/** The way back: the answers that a customer gave when the contract was last signed. */
export function toAnswers({ basicInfo }: BasicInfoReply): { [Id in KeptQuestionId]: Answers[Id] } {
  // With the empty object a record without transactions still converts: the yes/no questions
  // become "No" and the sums undefined.
  const transactions = basicInfo.privateCustomerMonetaryTransactionsInKovra ?? {};
  // The return type demands a key for each kept question, so a missing sum is written out as
  // undefined. `?? undefined` is there for null, which the record may hold;
  // `toMonthlyTransactions` later makes an empty text of it.
  return {
    nonLiquidAssets: basicInfo.illiquidOptions ?? '',
    impactOnDailyLife: basicInfo.impactOnLife ?? '',
    investmentGoals: basicInfo.investmentGoal ?? '',
    investmentExperience: basicInfo.investorExperience ?? '',
    investmentHorizon: basicInfo.investmentHorizon ?? '',
    negativeReturn: basicInfo.lossReaction ?? '',
    negativePress: basicInfo.negativeReaction ?? '',
    otherAssets: basicInfo.otherAssets ?? '',
    investmentAssets: basicInfo.savings ?? '',
    totalInvestmentAssetsManagedByVantrel: basicInfo.portfolioShare ?? '',
    totalDebts: basicInfo.totalDebt ?? '',
    productKnowledgePartOne: toProductFamiliarity(basicInfo),
    productKnowledgePartTwo: toProductInvestments(basicInfo),
    esgStart: booleanToYesNoAnswer(basicInfo.esgStart),
    esgEnvironment: basicInfo.esgTaxonomy ?? '',
    esgSfdr: basicInfo.esgSfdr ?? '',
    esgHarmfulEmission: basicInfo.esgHarmfulEmissionEffect ?? '',
    hasMonthlyMoneyTransfersWithinFinland: booleanToYesNoAnswer(
      transactions.hasMonthlyMoneyTransfersWithinFinland,
    ),
    monthlyIncomingMoneyTransfersWithinFinland:
      transactions.monthlyIncomingMoneyTransfersWithinFinland ?? undefined,
    monthlyOutgoingMoneyTransfersWithinFinland:
      transactions.monthlyOutgoingMoneyTransfersWithinFinland ?? undefined,
    hasMonthlyForeignMoneyTransfers: booleanToYesNoAnswer(transactions.hasMonthlyForeignMoneyTransfers),
    monthlyIncomingForeignMoneyTransfers: transactions.monthlyIncomingForeignMoneyTransfers ?? undefined,
    monthlyOutgoingForeignMoneyTransfers: transactions.monthlyOutgoingForeignMoneyTransfers ?? undefined,
    hasMonthlyCashTransactions: booleanToYesNoAnswer(transactions.hasMonthlyCashTransactions),
    monthlyCashDeposits: transactions.monthlyCashDeposits ?? undefined,
    monthlyCashWithdrawals: transactions.monthlyCashWithdrawals ?? undefined,
  };
}
