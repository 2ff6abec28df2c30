/*
 * Gathers questionnaire answers, customer data and regulatory answers into the body of a contract
 * or proposal request. The parts are converted elsewhere and merged here into flat objects.
 * Besides its arguments the code reads questionStore at the moment of the call, so the store must
 * already hold the customer's sums and transaction details. The request types are derived from the
 * functions that build them.
 */
import type { Portfolio } from '@core/backend/reports/portfolio';
import type { Answers } from '@core/questionnaire/answers';
import {
  portfolioToRoundedMarketValue,
  portfolioToRoundedMarketValueDrop,
} from '@core/questionnaire/lossTolerance';
import { questionStore } from '@core/stores/questionStore';
import { type BasicInfoCustomer, toBasicInfoCustomer } from './basicInfoCustomer';
import type { Customer } from './customer';
import { toPrivateMonetaryTransactions } from './monetaryTransactions';
import { toRegulatoryAnswers } from './regulatoryAnswers';
import type { RegulatoryQuestions } from './regulatoryQuestions';
import { toBasicQuestions } from './suitabilityAnswers';

/**
 * The members named here come after the two spreads and would win over a spread member of the same
 * name.
 */
const toBasicInfo = (
  answers: Answers,
  customer: Customer,
  regulatoryQuestions: RegulatoryQuestions,
  portfolio?: Portfolio,
) => ({
  ...toBasicQuestions(answers, questionStore),
  ...toRegulatoryAnswers(regulatoryQuestions),
  bankAccountNumber: customer.bankAccountNumber,
  calculatedPortfolioValue: portfolioToRoundedMarketValue(portfolio),
  calculatedPortfolioValueAfterLoss: portfolioToRoundedMarketValueDrop(portfolio),
  customerId: String(customer.customerId),
  levelOfEducation: customer.levelOfEducation,
  profession: customer.profession,
  socioeconomicStatus: customer.socioeconomicStatus,
  privateCustomerMonetaryTransactionsInKovra: toPrivateMonetaryTransactions(answers, questionStore),
});

/**
 * BasicInfoReply is built on this type as well, so a member added to toBasicInfo also becomes one
 * that a reply may carry.
 */
export type BasicInfo = ReturnType<typeof toBasicInfo>;

export interface BasicContract {
  basicInfo: BasicInfo;
  customer: BasicInfoCustomer;
  customerId: string;
  riskLevel?: number;
  strategyIdentifier?: string;
  discountCode?: string;
}

/**
 * The customer id goes out as text in three places: here, in basicInfo and in customer. The
 * optional arguments are positional, so a discount code without a strategy needs undefined before
 * it.
 */
export const toBasicContract = (
  answers: Answers,
  customer: Customer,
  regulatoryQuestions: RegulatoryQuestions,
  portfolio?: Portfolio,
  riskLevel?: number,
  strategyIdentifier?: string,
  discountCode?: string,
): BasicContract => ({
  basicInfo: toBasicInfo(answers, customer, regulatoryQuestions, portfolio),
  customer: toBasicInfoCustomer(customer),
  customerId: String(customer.customerId),
  riskLevel,
  strategyIdentifier,
  discountCode,
});

/** The answers alone, for a proposal. */
export const toBasicInfoOnboarding = (answers: Answers) => ({
  ...toBasicQuestions(answers, questionStore),
  age: questionStore.age,
  initialInvestment: questionStore.initialInvestment,
  monthlyInvestment: questionStore.monthlyInvestment,
  withImpact: questionStore.isImpact,
});

/**
 * Takes age, investments and the impact choice from the store, not from the answers.
 */
export type BasicInfoOnboarding = ReturnType<typeof toBasicInfoOnboarding>;
