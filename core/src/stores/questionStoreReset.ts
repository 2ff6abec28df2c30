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

/**
 * A renewal asks about the customer in view, so another's answers go. An onboarding belongs to the person who becomes
 * a customer through it, and brings its answers and proposal along.
 */
export function dropForeignAnswers(store: QuestionStoreInternal, nextCustomerId?: number) {
  store.basicInfoLoaded = false;
  store.loadedCustomer = undefined;
  if (!store.isContractUpdate) return;
  store.investmentProposal = undefined;
  const answersOf = store.customerMaybe?.customerId;
  if (!nextCustomerId || !answersOf || answersOf === nextCustomerId) return;
  store.reset();
  store.furtherClarificationReason = '';
}
