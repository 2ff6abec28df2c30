/*
 * Builds the question texts about payments, cash, income, assets and debts, with the answer
 * options written into the same string below each question. The option lists are first joined into
 * three shared strings, one for payments, one for cash and one for assets and debts. The returned
 * object then places these strings under the questions that use them. Because of this sharing, a
 * changed option shows up in several entries at once.
 */
import type { AppWording } from '../fi/app';
import type { Namespaces } from '../fi/namespaces';
import { blocks, lines } from './lines';

/** Payments, the use of cash, income and assets. */
export function moneyQuestions({ chooseCountry, no, questions, yes }: Namespaces, { screens }: AppWording) {
  const {
    capitalIncome,
    cashDeposits,
    cashPurpose,
    cashWithdrawals,
    dailyImportance,
    debt,
    debtOptions,
    finance,
    foreignMoneyTransfer,
    hasMonthlyMoneyTransfer,
    investmentAssets,
    monthlyCashTransactions,
    monthlyForeignMoneyTransfers,
    monthlyIncomingForeignMoneyTransfers,
    monthlyIncomingoneyWithInFinland,
    monthlyOutgoingForeignMoneyTransfers,
    monthlyOutgoingMoneyWithinFinland,
    physicalAssets,
  } = questions;
  // Splits off the options that are not common to both lists, and `above` collects whatever keys
  // remain. An option added to `moneyTransferOptions` therefore lands in `above` and shows up in
  // the payment and the cash questions without a change here. Renaming one of the three keys
  // picked out by name breaks the split.
  const {
    none,
    'between-0-1000': upToThousand,
    'between-1-1000': fromOne,
    ...above
  } = questions.moneyTransferOptions;
  // `Object.values` follows the order in which the keys were written, as long as they do not look
  // like integers, so the order in the wording file is the order on screen. With none "N",
  // `between-1-1000` "A", `between-0-1000` "B" and one further option "C", `payments` is "N\nA\nC"
  // and `cashSums` is "B\nC".
  const payments = lines(none, fromOne, ...Object.values(above));
  const cashSums = lines(upToThousand, ...Object.values(above));
  // Takes over all of `financeOptions`, unlike the two lists before it. The debt entry puts its
  // own "none" option in front of this string, while the two asset entries use it as it is.
  const assetSums = lines(...Object.values(questions.financeOptions));

  // Some pieces are borrowed from another question: the cash purposes end with the "other" option
  // of the foreign transfers, and the capital income text reuses the monthly income label.
  // `impactOnDailyLife` nests `lines` in `blocks`, so question and help stay on adjoining lines
  // while an empty line precedes each answer.
  return {
    'hasMonthlyMoneyTransfersWithinFinland-tooltip': hasMonthlyMoneyTransfer['question-info'],
    hasMonthlyMoneyTransfersWithinFinland: lines(screens.paymentsInFinland, yes, no),
    monthlyIncomingMoneyTransfersWithinFinland: lines(monthlyIncomingoneyWithInFinland.question, payments),
    'monthlyIncomingMoneyTransfersWithinFinland-tooltip': monthlyIncomingoneyWithInFinland['question-info'],
    monthlyOutgoingMoneyTransfersWithinFinland: lines(monthlyOutgoingMoneyWithinFinland.question, payments),
    'monthlyOutgoingMoneyTransfersWithinFinland-tooltip': lines(
      '',
      monthlyOutgoingMoneyWithinFinland['question-info'],
    ),
    hasMonthlyForeignMoneyTransfers: lines(monthlyForeignMoneyTransfers.question, yes, no),
    'hasMonthlyForeignMoneyTransfers-tooltip': screens.paymentsAbroad,
    monthlyIncomingForeignMoneyTransfers: lines(monthlyIncomingForeignMoneyTransfers.question, payments),
    monthlyOutgoingForeignMoneyTransfers: lines(monthlyOutgoingForeignMoneyTransfers.question, payments),
    ForeignMoneyTransfer: lines(
      foreignMoneyTransfer['which-country-question'],
      chooseCountry,
      foreignMoneyTransfer['purpose-question'],
      foreignMoneyTransfer['support-for-relatives'],
      foreignMoneyTransfer.donations,
      foreignMoneyTransfer.loan,
      foreignMoneyTransfer['salary-payments'],
      foreignMoneyTransfer['investment-abroad'],
      foreignMoneyTransfer['transfer-funds'],
      foreignMoneyTransfer.other,
    ),
    'ForeignMoneyTransfer-tooltip': foreignMoneyTransfer['question-info'],
    hasMonthlyCashTransactions: lines(monthlyCashTransactions.question, yes, no),
    monthlyCashDeposits: lines(cashDeposits.question, cashSums),
    monthlyCashWithdrawals: lines(cashWithdrawals.question, cashSums),
    CashPurpose: lines(
      cashPurpose.question,
      cashPurpose['gifts-donations'],
      cashPurpose.transfer,
      cashPurpose.salary,
      cashPurpose['sale-assets'],
      cashPurpose['large-acquisitions'],
      cashPurpose['daily-use-of-money'],
      foreignMoneyTransfer.other,
      '',
    ),
    QuestionFinance: lines(
      finance.question,
      finance['net-question'],
      finance['monthly-income'],
      finance['expenses-question'],
      finance['monthly-expense'],
      finance.capital,
    ),
    'QuestionFinance-tooltip': finance['net-question-info'],
    QuestionCapitalIncome: lines(
      capitalIncome.question,
      screens.capitalIncomeExamples,
      finance['monthly-income'],
    ),
    investmentAssets: lines(investmentAssets.question, investmentAssets.help, assetSums),
    otherAssets: lines(physicalAssets.question, physicalAssets.help, assetSums),
    totalDebts: lines(debt.question, debt.help, debtOptions.none, assetSums),
    impactOnDailyLife: blocks(
      lines(dailyImportance.question, dailyImportance.help),
      dailyImportance.unimportant,
      dailyImportance.somewhatImportant,
      dailyImportance.veryImportant,
    ),
  };
}
