/*
 * Defines the questions on monthly money traffic in three groups: within Finland, abroad and in
 * cash. Each group opens with a yes-or-no question, followed by one question for each direction.
 */
import { YES_NO_OPTIONS } from '../answerOptions';
import { MONEY_TRANSFER_OPTIONS, MONEY_TRANSFER_WITHOUT_NONE_OPTIONS } from '../moneyTransferOptions';
import type { QuestionDefinition } from '../questionDefinition';
import {
  QUESTION_HAS_MONTHLY_CASH_TRANSACTIONS,
  QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS,
  QUESTION_HAS_MONTHLY_MONEY_TRANSFER_FINLAND,
  QUESTION_MONTHLY_CASH_DEPOSITS,
  QUESTION_MONTHLY_CASH_WITHDRAWALS,
  QUESTION_MONTHLY_INCOMING_FOREIGN_MONEY_TRANSFERS,
  QUESTION_MONTHLY_INCOMING_MONEY_WITHIN_FINLAND,
  QUESTION_MONTHLY_OUTGOING_FOREIGN_MONEY_TRANSFERS,
  QUESTION_MONTHLY_OUTGOING_MONEY_WITHIN_FINLAND,
} from '../questionIds';

/**
 * A "No" to an opening question skips the rest of its group: from Finland to foreign transfers,
 * from there to cash, and from cash to the finance screen. The routing compares with the exact
 * text `No`, so the shared yes-or-no options must keep that value. Deposits and withdrawals have
 * an option list of their own, as they are reached in order only when cash transactions were not
 * denied. A changed list therefore touches either the four transfer questions or the two cash
 * questions, not all six.
 */
export const moneyTransferQuestions: readonly QuestionDefinition[] = [
  {
    id: QUESTION_HAS_MONTHLY_MONEY_TRANSFER_FINLAND,
    question: 'questions.hasMonthlyMoneyTransfer.question',
    questionInfo: 'questions.hasMonthlyMoneyTransfer.question-info',
    options: YES_NO_OPTIONS,
  },
  {
    id: QUESTION_MONTHLY_INCOMING_MONEY_WITHIN_FINLAND,
    question: 'questions.monthlyIncomingoneyWithInFinland.question',
    questionInfo: 'questions.monthlyIncomingoneyWithInFinland.question-info',
    options: MONEY_TRANSFER_OPTIONS,
  },
  {
    id: QUESTION_MONTHLY_OUTGOING_MONEY_WITHIN_FINLAND,
    question: 'questions.monthlyOutgoingMoneyWithinFinland.question',
    questionInfo: 'questions.monthlyOutgoingMoneyWithinFinland.question-info',
    options: MONEY_TRANSFER_OPTIONS,
  },
  {
    id: QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS,
    question: 'questions.monthlyForeignMoneyTransfers.question',
    questionInfo: 'app.questions.step1.hasMonthlyForeignMoneyTransfers-tooltip',
    options: YES_NO_OPTIONS,
  },
  {
    id: QUESTION_MONTHLY_INCOMING_FOREIGN_MONEY_TRANSFERS,
    question: 'questions.monthlyIncomingForeignMoneyTransfers.question',
    options: MONEY_TRANSFER_OPTIONS,
  },
  {
    id: QUESTION_MONTHLY_OUTGOING_FOREIGN_MONEY_TRANSFERS,
    question: 'questions.monthlyOutgoingForeignMoneyTransfers.question',
    options: MONEY_TRANSFER_OPTIONS,
  },
  {
    id: QUESTION_HAS_MONTHLY_CASH_TRANSACTIONS,
    question: 'questions.monthlyCashTransactions.question',
    options: YES_NO_OPTIONS,
  },
  {
    id: QUESTION_MONTHLY_CASH_DEPOSITS,
    question: 'questions.cashDeposits.question',
    options: MONEY_TRANSFER_WITHOUT_NONE_OPTIONS,
  },
  {
    id: QUESTION_MONTHLY_CASH_WITHDRAWALS,
    question: 'questions.cashWithdrawals.question',
    options: MONEY_TRANSFER_WITHOUT_NONE_OPTIONS,
  },
];
