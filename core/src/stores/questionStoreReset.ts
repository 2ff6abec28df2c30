import type { QuestionStoreInternal } from './questionStore';

/** All else outlives a reset: the mode, the fill date, the discount code and the clarification reason among it. */
const fieldsStartedAfresh = [
  'answers',
  'age',
  'email',
  'customerMaybe',
  'regulatoryQuestions',
  'monthlyInvestment',
  'initialInvestment',
  'monthlyIncome',
  'monthlyExpenses',
  'monthlyCapitalIncome',
  'riskLevel',
  'strategyIdentifier',
  'tupasDone',
  'preventRestart',
  'monthlyForeignMoneyTransfersCountry',
  'purposeOfForeignMoneyTransfers',
  'purposeOfForeignMoneyTransfersOther',
  'intendedUseOfCash',
  'intendedUseOfCashOther',
  'basicInfoLoaded',
  'proposalScreen',
] as const satisfies (keyof QuestionStoreInternal)[];

export function resetQuestionnaire(store: QuestionStoreInternal, fresh: QuestionStoreInternal) {
  Object.assign(store, Object.fromEntries(fieldsStartedAfresh.map((field) => [field, fresh[field]])));
}
