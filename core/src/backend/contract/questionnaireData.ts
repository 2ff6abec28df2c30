import type { CustomerBasicInfo } from '@core/backend/customer/basicInfo';
import { countries } from '@core/constants/countries';

/** A country that the table lacks keeps its code, which then goes back unchanged. */
const toCountry = (code: string) =>
  countries.find((country) => country.code === code) ?? { code, name: `countryCode.${code}` };

/** The fields of the question store that a renewal of the contract starts from. */
export function toQuestionnaireData(info: CustomerBasicInfo) {
  const transactions = info.privateMonetaryTransactions;
  if (!transactions) throw new Error('The basic info has no monetary transactions.');
  return {
    customerMaybe: info.customer,
    regulatoryQuestions: info.requlatoryQuestions,
    answers: info.answers,
    monthlyIncome: info.monthlyIncome,
    monthlyExpenses: info.monthlyExpenses,
    monthlyCapitalIncome: info.monthlyCapitalIncome,
    basicInfoLoaded: true,
    monthlyForeignMoneyTransfersCountry: (transactions.monthlyForeignMoneyTransfersCountries ?? []).map(
      toCountry,
    ),
    purposeOfForeignMoneyTransfers: transactions.purposeOfForeignMoneyTransfers ?? [],
    purposeOfForeignMoneyTransfersOther: transactions.purposeOfForeignMoneyTransfersOther ?? '',
    intendedUseOfCash: transactions.intendedUseOfCash ?? [],
    intendedUseOfCashOther: transactions.intendedUseOfCashOther,
  };
}
