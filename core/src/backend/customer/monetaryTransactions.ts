/*
 * Turns questionnaire answers about money movements into the members that the back end expects.
 * The monthly part stands on its own because the suitability answers spread it too, while the
 * private customer's version adds countries, purposes and cash uses from the question store. Both
 * build new objects and leave their inputs as they were.
 */
import type { Answers } from '@core/questionnaire/answers';
import type { QuestionStoreInternal } from '@core/stores/questionStore';

/**
 * Yes/no answers become booleans, so an unanswered question counts as false, just like "No". Sums
 * stay as answered, with an empty text for a missing one; they are passed on whatever the yes/no
 * answer beside them says.
 */
export const toMonthlyTransactions = (answers: Answers) => ({
  hasMonthlyMoneyTransfersWithinFinland: answers.hasMonthlyMoneyTransfersWithinFinland === 'Yes',
  monthlyIncomingMoneyTransfersWithinFinland: answers.monthlyIncomingMoneyTransfersWithinFinland ?? '',
  monthlyOutgoingMoneyTransfersWithinFinland: answers.monthlyOutgoingMoneyTransfersWithinFinland ?? '',
  hasMonthlyForeignMoneyTransfers: answers.hasMonthlyForeignMoneyTransfers === 'Yes',
  monthlyIncomingForeignMoneyTransfers: answers.monthlyIncomingForeignMoneyTransfers ?? '',
  monthlyOutgoingForeignMoneyTransfers: answers.monthlyOutgoingForeignMoneyTransfers ?? '',
  hasMonthlyCashTransactions: answers.hasMonthlyCashTransactions === 'Yes',
  monthlyCashDeposits: answers.monthlyCashDeposits ?? '',
  monthlyCashWithdrawals: answers.monthlyCashWithdrawals ?? '',
});

export type TransactionDetails = Pick<
  QuestionStoreInternal,
  | 'monthlyForeignMoneyTransfersCountry'
  | 'purposeOfForeignMoneyTransfers'
  | 'purposeOfForeignMoneyTransfersOther'
  | 'intendedUseOfCash'
  | 'intendedUseOfCashOther'
>;

/** The free texts count only while their "Other" is chosen. */
export function toPrivateMonetaryTransactions(answers: Answers, details: TransactionDetails) {
  // Saved stores of earlier versions may hold null in place of a list.
  const countries = details.monthlyForeignMoneyTransfersCountry ?? [];
  // Falling back to a list here also keeps the later `includes` from failing on null.
  const purposes = details.purposeOfForeignMoneyTransfers ?? [];
  const cashUses = details.intendedUseOfCash ?? [];
  return {
    ...toMonthlyTransactions(answers),
    monthlyForeignMoneyTransfersCountries: countries.map(({ code }) => code),
    purposeOfForeignMoneyTransfers: purposes,
    purposeOfForeignMoneyTransfersOther: purposes.includes('Other')
      ? details.purposeOfForeignMoneyTransfersOther
      : '',
    intendedUseOfCash: cashUses,
    intendedUseOfCashOther: cashUses.includes('Other') ? details.intendedUseOfCashOther : '',
  };
}

/**
 * Derived from the function, so a member added there shows up here by itself.
 */
export type PrivateMonetaryTransactions = ReturnType<typeof toPrivateMonetaryTransactions>;
