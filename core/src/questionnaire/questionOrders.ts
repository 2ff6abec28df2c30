/*
 * Lays down the sequences of screens for a new customer's questions, the update of a contract and
 * the steps after the questions. Question ids and screen routes stand side by side, since a
 * question's id serves as its route. The routing takes the entry after the current one as the next
 * screen and the index plus one as the progress, so moving an entry changes both. Each entry may
 * occur only once in an order, because the lookup stops at the first match.
 */
import { ROUTE_APP } from '@core/constants/AppRoutes';
import * as contract from '@core/constants/ContractRoutes';
import * as onboarding from '@core/constants/OnboardingRoutes';
import * as screens from '@core/constants/QuestionRoutes';
import * as questions from './questionIds';

/** What both orders ask between the customer's data and the finances, in one piece. */
const moneyTraffic = [
  questions.QUESTION_HAS_MONTHLY_MONEY_TRANSFER_FINLAND,
  questions.QUESTION_MONTHLY_INCOMING_MONEY_WITHIN_FINLAND,
  questions.QUESTION_MONTHLY_OUTGOING_MONEY_WITHIN_FINLAND,
  questions.QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS,
  questions.QUESTION_MONTHLY_INCOMING_FOREIGN_MONEY_TRANSFERS,
  questions.QUESTION_MONTHLY_OUTGOING_FOREIGN_MONEY_TRANSFERS,
  screens.ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER,
  questions.QUESTION_HAS_MONTHLY_CASH_TRANSACTIONS,
  questions.QUESTION_MONTHLY_CASH_DEPOSITS,
  questions.QUESTION_MONTHLY_CASH_WITHDRAWALS,
  screens.ROUTE_QUESTION_CASH_PURPOSE,
] as const;

/**
 * Has to follow the money traffic directly and begin with the finance screen: a "No" to cash
 * transactions jumps to that screen by name, while the last cash screen reaches it by position.
 */
const finances = [
  screens.ROUTE_QUESTION_FINANCE,
  screens.ROUTE_QUESTION_CAPITAL_INCOME,
  questions.QUESTION_INVESTMENT_ASSETS,
  questions.QUESTION_PHYSICAL_ASSETS,
  questions.QUESTION_DEBT,
  questions.QUESTION_DAILY_IMPORTANCE,
] as const;

/**
 * The start question must come first, as its "No" leaves out the other three. What follows this
 * piece in an order is where the last question leads.
 */
const sustainability = [
  questions.QUESTION_ESG_START,
  questions.QUESTION_ESG_ENVIRONMENT,
  questions.QUESTION_ESG_SFDR,
  questions.QUESTION_ESG_HARMFUL_EMISSION_EFFECTS,
] as const;

/**
 * Ends with the investment proposal, the entry that `onboardingRoutes` begins with, so the two
 * orders join there. A "No" to sustainability names the same screen. With the shared pieces spread
 * in, the order has 35 entries.
 */
const onboardingQuestions = [
  screens.ROUTE_QUESTION_START,
  screens.ROUTE_QUESTION_AGE,
  questions.QUESTION_INVESTMENT_GOAL,
  screens.ROUTE_QUESTION_PORTFOLIO_TYPE,
  screens.ROUTE_QUESTION_FIRST_PROPOSAL,
  screens.ROUTE_QUESTION_INTRO,
  questions.QUESTION_INVESTOR_EXPERIENCE,
  questions.QUESTION_INVESTMENT_HORIZONT,
  ...moneyTraffic,
  ...finances,
  questions.QUESTION_SHARE_TO_VANTREL,
  questions.QUESTION_LOSS_TOLERANCE,
  questions.QUESTION_LOSS_TOLERANCE_BEHAVIOR,
  questions.QUESTION_DISCRETIONARY_ASSET_MANAGEMENT_FAMILIARITY,
  questions.QUESTION_ILLIQUID_ASSETS_ALLOWED,
  ...sustainability,
  screens.ROUTE_QUESTION_INVESTMENT_PROPOSAL,
] as const;

/** What a new customer is asked. */
export const questionsRoutes = () => onboardingQuestions;

/** The update of a customer's contract, from their data to the signature. */
export const contractRoutes = [
  contract.ROUTE_CONTRACT_CUSTOMER_FORM,
  contract.ROUTE_CONTRACT_ACCOUNT_NUMBER,
  onboarding.ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
  ...moneyTraffic,
  ...finances,
  questions.QUESTION_INVESTOR_EXPERIENCE,
  questions.QUESTION_PRODUCT_KNOWLEDGE_PART_ONE,
  questions.QUESTION_PRODUCT_KNOWLEDGE_PART_TWO,
  questions.QUESTION_INVESTMENT_GOAL,
  questions.QUESTION_INVESTMENT_HORIZONT,
  questions.QUESTION_LOSS_TOLERANCE,
  questions.QUESTION_LOSS_TOLERANCE_BEHAVIOR,
  questions.QUESTION_SHARE_TO_VANTREL,
  questions.QUESTION_ILLIQUID_ASSETS_ALLOWED,
  ...sustainability,
  contract.ROUTE_CONTRACT_RISK,
  contract.ROUTE_CONTRACT_CONFIRM,
  contract.ROUTE_CONTRACT_VERIFICATION,
] as const;

/** The way of a new customer once the questions are answered. */
export const onboardingRoutes = [
  screens.ROUTE_QUESTION_INVESTMENT_PROPOSAL,
  onboarding.ROUTE_ONBOARDING_REGISTER,
  onboarding.ROUTE_ONBOARDING_CUSTOMER_FORM,
  onboarding.ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
  onboarding.ROUTE_ONBOARDING_ACCOUNT_NUMBER,
  onboarding.ROUTE_ONBOARDING_CONTRACTS,
  onboarding.ROUTE_ONBOARDING_CONTRACTS_VERIFICATION,
  onboarding.ROUTE_ONBOARDING_CREATING_CUSTOMER,
  onboarding.ROUTE_ONBOARDING_PHOTO_ID,
  onboarding.ROUTE_ONBOARDING_CAMERA,
  onboarding.ROUTE_ONBOARDING_IDENTITY_VALIDITY,
  onboarding.ROUTE_ONBOARDING_PAYMENT_SUM,
  onboarding.ROUTE_ONBOARDING_PAYMENT_BANK,
  ROUTE_APP,
] as const;
