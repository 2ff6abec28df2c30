/*
 * Turns the stored basic information of a customer into the answer record that the questionnaire
 * works with. Most fields are copied under another name, with '' for an absent choice and
 * undefined for an absent amount. Yes-or-no fields pass through booleanToYesNoAnswer, and the two
 * product parts are built by the helpers in productKnowledge.
 */
import type { BasicInfoReply } from '@core/backend/customer/basicInfoReply';
import type { Answers } from './answers';
import { toProductFamiliarity, toProductInvestments } from './productKnowledge';

/**
 * Only a real true gives 'Yes'. Null, undefined and the text 'true' all give 'No', so a question
 * never answered cannot be told from one answered with no.
 */
export const booleanToYesNoAnswer = (value: unknown) => (value === true ? 'Yes' : 'No');

/** The answers that a customer gave when the contract was last signed. */
export function toAnswers({ basicInfo }: BasicInfoReply): Answers {
  // Without this block the three yes-or-no answers become 'No' and the six amounts undefined. An
  // amount of 0 stays 0, because ?? replaces just null and undefined.
  const transactions = basicInfo.privateCustomerMonetaryTransactionsInKovra ?? {};
  return {
    otherAssets: basicInfo.otherAssets ?? '',
    investmentAssets: basicInfo.savings ?? '',
    impactOnDailyLife: basicInfo.impactOnLife ?? '',
    totalDebts: basicInfo.totalDebt ?? '',
    investmentExperience: basicInfo.investorExperience ?? '',
    investmentGoals: basicInfo.investmentGoal ?? '',
    investmentHorizon: basicInfo.investmentHorizon ?? '',
    negativePress: basicInfo.negativeReaction ?? '',
    negativeReturn: basicInfo.lossReaction ?? '',
    nonLiquidAssets: basicInfo.illiquidOptions ?? '',
    totalInvestmentAssetsManagedByVantrel: basicInfo.portfolioShare ?? '',
    esgStart: booleanToYesNoAnswer(basicInfo.esgStart),
    esgEnvironment: basicInfo.esgTaxonomy ?? '',
    esgHarmfulEmission: basicInfo.esgHarmfulEmissionEffect ?? '',
    esgSfdr: basicInfo.esgSfdr ?? '',
    productKnowledgePartOne: toProductFamiliarity(basicInfo),
    productKnowledgePartTwo: toProductInvestments(basicInfo),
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
