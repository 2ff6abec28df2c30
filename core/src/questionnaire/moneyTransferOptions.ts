/*
 * Holds the choices for questions about money transfers and cash: bands for amounts, and purposes.
 * Two lists of bands share their upper part and differ only in how they begin. Labels are
 * translation keys, while the values go to the back end.
 */
import type { AnswerOption } from './answerOptions';

/**
 * Both lists of bands spread this in, so a change here reaches both. The bands are in whole euros
 * and do not overlap: 5,000 falls in the first, 5,001 in the second.
 */
const overOneThousand: readonly AnswerOption[] = [
  { label: 'questions.moneyTransferOptions.between-1001-5000', value: 'Between1001And5000Eur' },
  { label: 'questions.moneyTransferOptions.between-5001-10000', value: 'Between5001And10000Eur' },
  { label: 'questions.moneyTransferOptions.between-10001-50000', value: 'Between10001And50000Eur' },
  { label: 'questions.moneyTransferOptions.between-50001-100000', value: 'Between50001And100000Eur' },
  { label: 'questions.moneyTransferOptions.over-100000', value: 'Over100000Eur' },
];

export const MONEY_TRANSFER_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.moneyTransferOptions.none', value: 'None' },
  { label: 'questions.moneyTransferOptions.between-1-1000', value: 'Between1And1000Eur' },
  ...overOneThousand,
];

/**
 * Without a "None" the lowest band has to take in zero. It starts at 0 instead of 1 and has a
 * value of its own, "Between0And1000Eur".
 */
export const MONEY_TRANSFER_WITHOUT_NONE_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.moneyTransferOptions.between-0-1000', value: 'Between0And1000Eur' },
  ...overOneThousand,
];

export const PURPOSE_OF_FOREIGN_MONEY_TRANSFERS_OPTIONS: readonly AnswerOption[] = [
  {
    label: 'questions.foreignMoneyTransfer.support-for-relatives',
    value: 'ReceivingOrGivingSupportForRelatives',
  },
  { label: 'questions.foreignMoneyTransfer.donations', value: 'DonationsToPublicBenefitOrganizations' },
  { label: 'questions.foreignMoneyTransfer.loan', value: 'PaymentOrGrantingOfLoan' },
  { label: 'questions.foreignMoneyTransfer.salary-payments', value: 'SalaryPaymentsFromAbroad' },
  { label: 'questions.foreignMoneyTransfer.investment-abroad', value: 'InvestmentsAbroad' },
  {
    label: 'questions.foreignMoneyTransfer.transfer-funds',
    value: 'TransferOfOwnFundsBetweenFinancialInstitutions',
  },
  { label: 'questions.foreignMoneyTransfer.other', value: 'Other' },
];

/**
 * The last label is borrowed from the purposes of foreign transfers, so a new wording of that text
 * shows in both lists.
 */
export const INTENDED_USE_OF_CASH_OPTIONS: readonly AnswerOption[] = [
  { label: 'questions.cashPurpose.gifts-donations', value: 'GiftsAndDonations' },
  { label: 'questions.cashPurpose.transfer', value: 'TransfersBetweenOwnBankAccounts' },
  { label: 'questions.cashPurpose.salary', value: 'SalaryPaymentInCash' },
  { label: 'questions.cashPurpose.sale-assets', value: 'SaleOfAssets' },
  { label: 'questions.cashPurpose.large-acquisitions', value: 'LargerAcquisitions' },
  { label: 'questions.cashPurpose.daily-use-of-money', value: 'DailyUseOfMoney' },
  { label: 'questions.foreignMoneyTransfer.other', value: 'Other' },
];
