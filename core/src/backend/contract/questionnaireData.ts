import type { CustomerBasicInfo } from '@core/backend/customer/basicInfo';
import { toCountry } from '@core/constants/countries';
import { listOf } from '@core/http/lists';

/** The fields of the question store that a renewal of the contract starts from. */
export function toQuestionnaireData(info: CustomerBasicInfo) {
  const transactions = info.privateMonetaryTransactions;
  if (!transactions) throw new Error('The basic info has no monetary transactions.');
  return {
    customerMaybe: info.customer,
    loadedCustomer: info.customer,
    regulatoryQuestions: info.requlatoryQuestions,
    answers: info.answers,
    monthlyIncome: info.monthlyIncome,
    monthlyExpenses: info.monthlyExpenses,
    monthlyCapitalIncome: info.monthlyCapitalIncome,
    basicInfoLoaded: true,
    // A country that the table lacks keeps its code, which then goes back unchanged.
    monthlyForeignMoneyTransfersCountry: listOf(transactions.monthlyForeignMoneyTransfersCountries ?? []).map(
      toCountry,
    ),
    purposeOfForeignMoneyTransfers: listOf(transactions.purposeOfForeignMoneyTransfers ?? []),
    purposeOfForeignMoneyTransfersOther: transactions.purposeOfForeignMoneyTransfersOther ?? '',
    intendedUseOfCash: listOf(transactions.intendedUseOfCash ?? []),
    intendedUseOfCashOther: transactions.intendedUseOfCashOther,
  };
}
