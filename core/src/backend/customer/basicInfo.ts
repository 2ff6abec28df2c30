/*
 * Turns the back end's reply about a customer into the record shown at contract renewal. The
 * customer, the regulatory questions and the suitability answers each come from their own
 * converter, and the sums are copied here with a default.
 */
import type { Answers } from '@core/questionnaire/answers';
import type { BasicInfoReply } from './basicInfoReply';
import type { Customer } from './customer';
import { toCustomerContractUpdate } from './editableCustomer';
import { type RegulatoryQuestions, toRequlatoryQuestions } from './regulatoryQuestions';
import { toAnswers } from './suitabilityAnswers';

/** What a customer reviews when renewing the contract. Sums are in euros a month. */
export interface CustomerBasicInfo {
  customer: Customer;
  requlatoryQuestions: RegulatoryQuestions;
  answers: Answers;
  monthlyExpenses: number;
  monthlyIncome: number;
  monthlyCapitalIncome: number;
  /**
   * Passed on as received, so it may be null or undefined, as may its members.
   */
  privateMonetaryTransactions: BasicInfoReply['basicInfo']['privateCustomerMonetaryTransactionsInKovra'];
}

export function toCustomerBasicInfo(reply: BasicInfoReply): CustomerBasicInfo {
  const { basicInfo } = reply;
  return {
    customer: toCustomerContractUpdate(reply),
    requlatoryQuestions: toRequlatoryQuestions(basicInfo),
    answers: toAnswers(reply),
    monthlyExpenses: basicInfo.monthlyExpenditure ?? 0,
    monthlyIncome: basicInfo.monthlyIncome ?? 0,
    monthlyCapitalIncome: basicInfo.monthlyCapitalIncome ?? 0,
    privateMonetaryTransactions: basicInfo.privateCustomerMonetaryTransactionsInKovra,
  };
}
