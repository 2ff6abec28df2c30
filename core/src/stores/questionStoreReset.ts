import { requlatoryQuestionsDefault } from '@core/questionnaire/requlatoryQuestionsDefault';
import type { QuestionStoreInternal } from './questionStore';

export const DEFAULT_AGE = 35;

/** The mode, the fill date, the discount code and the clarification reason stay. */
export function resetQuestionnaire(store: QuestionStoreInternal) {
  store.answers = {};
  store.age = DEFAULT_AGE;
  store.email = undefined;
  store.customerMaybe = undefined;
  store.regulatoryQuestions = requlatoryQuestionsDefault();
  store.monthlyInvestment = 100;
  store.initialInvestment = 5000;
  store.monthlyIncome = 0;
  store.monthlyExpenses = 0;
  store.monthlyCapitalIncome = 0;
  store.riskLevel = 0;
  store.strategyIdentifier = '';
  store.tupasDone = false;
  store.preventRestart = false;
  store.monthlyForeignMoneyTransfersCountry = [];
  store.purposeOfForeignMoneyTransfers = [];
  store.purposeOfForeignMoneyTransfersOther = '';
  store.intendedUseOfCash = [];
  store.intendedUseOfCashOther = '';
  store.basicInfoLoaded = false;
  store.proposalScreen = undefined;
}
