import { isBefore } from 'date-fns/isBefore';
import { parseISO } from 'date-fns/parseISO';
import { subWeeks } from 'date-fns/subWeeks';
import { makeAutoObservable, observableRef } from 'mobx';
import type { Customer } from '@core/backend/customer/customer';
import type { IdentityCardData } from '@core/backend/customer/identityCardData';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import type { Country } from '@core/constants/countries';
import { formatDateDash } from '@core/helpers/formatDates';
import type { Answers, QuestionId } from '@core/questionnaire/answers';
import type { ProductKnowledge } from '@core/questionnaire/productKnowledge';
import type { PlainRoute } from '@core/navigation/routeParams';
import { isImpactChosen } from '@core/questionnaire/questionNotices';
import { requlatoryQuestionsDefault } from '@core/questionnaire/requlatoryQuestionsDefault';
import { persist } from '@core/storage/persistedStore';
import { dropWithCustomer } from './customerData';
import * as forecast from './questionStoreForecast';
import * as knowledge from './questionStoreKnowledge';
import { dropForeignAnswers, resetQuestionnaire } from './questionStoreReset';
import { savedFields, savedView } from './questionStoreSaving';

const DEFAULT_AGE = 35;
const RETIREMENT_AGE = 65;
const SHORTEST_INVESTMENT_YEARS = 10;

/** What the suitability questionnaire gathers, for a new customer's contract or the renewal of one. */
export class QuestionStoreInternal {
  questionMode: 'onboarding' | 'contract' = 'onboarding';
  answers: Answers = {};
  age = DEFAULT_AGE;
  email?: string = undefined;
  /** The record that the customer forms edit. */
  customerMaybe?: Customer = undefined;
  /** The same record as the back end last gave it. */
  loadedCustomer?: Customer = undefined;
  furtherClarificationReason = '';
  regulatoryQuestions = requlatoryQuestionsDefault();
  monthlyInvestment = 100;
  initialInvestment = 5000;
  monthlyIncome = 0;
  monthlyExpenses = 0;
  monthlyCapitalIncome = 0;
  /** 0 until one is proposed or chosen. */
  riskLevel = 0;
  discountCode = '';
  strategyIdentifier = '';
  /** The identity document sent last. */
  validityDate: IdentityCardData = { day: '', month: '', year: '', identityIssuer: '', identityNumber: '' };
  /** The bank has identified the person. */
  tupasDone = false;
  /** The customer has been created: the next questionnaire starts afresh. */
  preventRestart = false;
  /** The day of the latest answer. */
  fillDate = formatDateDash(new Date());
  monthlyForeignMoneyTransfersCountry: Country[] = [];
  purposeOfForeignMoneyTransfers: string[] = [];
  purposeOfForeignMoneyTransfersOther = '';
  intendedUseOfCash: string[] = [];
  intendedUseOfCashOther = '';
  investmentProposal?: InvestmentProposal = undefined;
  /** Opened after an identity document is sent; empty for the usual next screen. */
  nextRouteIdentityUpdate: PlainRoute | '' = '';
  basicInfoLoaded = false;
  /** The route to return to when the portfolio type has changed. */
  proposalScreen?: PlainRoute = undefined;

  constructor() {
    makeAutoObservable(this, {
      investmentProposal: observableRef,
      // Depends on the clock too, so every read works it out.
      isOldFillDate: false,
    });
  }

  get customer(): Customer {
    if (!this.customerMaybe) throw new Error('Question Customer missing');
    return this.customerMaybe;
  }
  /** Else the questions are those of a new customer. */
  get isContractUpdate() {
    return this.questionMode === 'contract';
  }
  get investmentTime() {
    return Math.max(RETIREMENT_AGE - this.age, SHORTEST_INVESTMENT_YEARS);
  }
  get endAge() {
    return this.age + this.investmentTime;
  }
  get allowRestart() {
    return Object.keys(this.answers).length > 0 || this.age !== DEFAULT_AGE;
  }
  get impactShare() {
    return forecast.impactShare(this);
  }
  get isOldFillDate() {
    return isBefore(parseISO(this.fillDate), subWeeks(new Date(), 1));
  }
  get isImpact() {
    return isImpactChosen(this.answers);
  }
  get portfolioType() {
    return this.isImpact ? 'impact' : 'etf';
  }

  getAnswer<Id extends QuestionId>(id: Id): Answers[Id] {
    return this.answers[id];
  }
  setAnswer<Id extends QuestionId>(id: Id, answer: Answers[Id]) {
    this.answers[id] = answer;
    this.fillDate = formatDateDash(new Date());
  }
  deleteAnswer(id: QuestionId) {
    delete this.answers[id];
  }
  resetEsgQuestions() {
    this.deleteAnswer('esgStart');
    this.deleteAnswer('esgEnvironment');
    this.deleteAnswer('esgSfdr');
    this.deleteAnswer('esgHarmfulEmission');
  }
  setAge(age: number) {
    this.age = age;
  }
  setFurtherClarificationReason(reason: string) {
    this.furtherClarificationReason = reason;
  }
  setDiscountCode(discountCode: string) {
    this.discountCode = discountCode.trim();
  }

  knowsEquities = () => knowledge.knows(this, 'knowledgeEquities');
  knowsFixedIncome = () => knowledge.knows(this, 'knowledgeFixedIncome');
  knowsCombinationFunds = () => knowledge.knows(this, 'knowledgeCombinationFunds');
  missingFundKnowledge = () => knowledge.missingFundKnowledge(this);
  setFundKnowledge = () => knowledge.setFundKnowledge(this);
  updateForcedKnowledge = (forced: ProductKnowledge) => knowledge.updateForcedKnowledge(this, forced);

  getCo2Compensation = (expectedReturn: number, impactShare: number) =>
    forecast.co2Compensation(this, expectedReturn, impactShare, this.investmentTime);
  getCo2Compensation20Years = (expectedReturn: number, impactShare: number) =>
    forecast.co2Compensation(this, expectedReturn, impactShare, 20);

  reset = () => resetQuestionnaire(this, new QuestionStoreInternal());
}

export const questionStore = new QuestionStoreInternal();

// Not in the constructor: `reset` makes further stores, for their defaults alone.
dropWithCustomer((nextCustomerId) => dropForeignAnswers(questionStore, nextCustomerId));

const persisted = persist(savedView(questionStore), 'questionStore', savedFields);

export const questionStoreLoaded = persisted.loaded;
export const rehydrateQuestionStore = persisted.reload;
