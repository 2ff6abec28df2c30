/*
 * Lists the store fields to save and gives a view of the live store that blanks the identity
 * number on reading.
 */
import type { QuestionStoreInternal } from './questionStore';

export const savedFields = [
  'questionMode',
  'answers',
  'age',
  'email',
  'customerMaybe',
  'furtherClarificationReason',
  'regulatoryQuestions',
  'monthlyInvestment',
  'initialInvestment',
  'monthlyIncome',
  'monthlyExpenses',
  'monthlyCapitalIncome',
  'riskLevel',
  'discountCode',
  'strategyIdentifier',
  'tupasDone',
  'preventRestart',
  'fillDate',
  'monthlyForeignMoneyTransfersCountry',
  'purposeOfForeignMoneyTransfers',
  'purposeOfForeignMoneyTransfersOther',
  'intendedUseOfCash',
  'intendedUseOfCashOther',
] as const;

/** The store as it is saved: the personal identity number stays in memory, and every renewal loads it anew. */
export const savedView = (questionStore: QuestionStoreInternal) =>
  new Proxy(questionStore, {
    // The customer is spread into a new object, so the store's own customer keeps its number. A
    // customer not yet loaded passes through as undefined.
    get(store, field) {
      const value: unknown = Reflect.get(store, field);
      return field === 'customerMaybe' && value ? { ...value, identityNumber: '' } : value;
    },
    // Writing through the view changes the store itself.
    set: (store, field, value) => Reflect.set(store, field, value),
  });
