import {
  ROUTE_CONTRACT_CONFIRM,
  ROUTE_CONTRACT_CONFIRM_DIGI,
  ROUTE_CONTRACT_FUND_EXPLANATION,
  ROUTE_CONTRACT_RISK,
} from '@core/constants/ContractRoutes';
import { ROUTE_ONBOARDING_CUSTOMER_FORM } from '@core/constants/OnboardingRoutes';
import {
  ROUTE_QUESTION_DAILY_IMPORTANCE_INFO,
  ROUTE_QUESTION_ESG_SUITABILITY_WARNING,
  ROUTE_QUESTION_FINANCE,
  ROUTE_QUESTION_INVESTMENT_PROPOSAL,
  ROUTE_QUESTION_INVESTMENT_PROPOSAL_SHOW,
} from '@core/constants/QuestionRoutes';
import { questionStore } from '@core/stores/questionStore';
import {
  QUESTION_DAILY_IMPORTANCE,
  QUESTION_ESG_START,
  QUESTION_HAS_MONTHLY_CASH_TRANSACTIONS,
  QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS,
  QUESTION_HAS_MONTHLY_MONEY_TRANSFER_FINLAND,
  QUESTION_ILLIQUID_ASSETS_ALLOWED,
  QUESTION_PRODUCT_KNOWLEDGE_PART_ONE,
} from './questionIds';
import { DisplayEsgWarning, showAssetManagementInfo, showLiquidityInfo } from './questionNotices';
import { contractRoutes, onboardingRoutes, questionsRoutes } from './questionOrders';

/** What the customer's contracts say about the way. A flag that is left out is false. */
export interface RoutingFlags {
  /** The customer chooses a risk level. */
  showRisk?: boolean;
  /** The customer signs the contract of the advisory service for the first time. */
  consultativeWithoutContract?: boolean;
  /** The customer has the advisory service, or is opening it. */
  consultativeOrOpening?: boolean;
  /** The proposal is shown on a page of its own. */
  proposalShow?: boolean;
}

/** In place of a route: the screen stays and shows what the answer calls for. */
const STAY = '';

/** The first entry follows a route outside the order. */
const after = <Route extends string>(order: readonly Route[], route: string) =>
  order[order.findIndex((entry) => entry === route) + 1] ?? STAY;

const positionIn = (order: readonly string[], route: string) => order.indexOf(route) + 1;

/** The question that follows a "No", past those about the details. */
const afterNo = {
  [QUESTION_HAS_MONTHLY_MONEY_TRANSFER_FINLAND]: QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS,
  [QUESTION_HAS_MONTHLY_FOREIGN_MONEY_TRANSFERS]: QUESTION_HAS_MONTHLY_CASH_TRANSACTIONS,
  [QUESTION_HAS_MONTHLY_CASH_TRANSACTIONS]: ROUTE_QUESTION_FINANCE,
} as const;

const asksForDetails = (route: string): route is keyof typeof afterNo => route in afterNo;

/** Where an answer leads in both orders, if not on to the next question. */
function routeByAnswer(route: string) {
  const { answers } = questionStore;
  if (DisplayEsgWarning(route, answers)) return ROUTE_QUESTION_ESG_SUITABILITY_WARNING;
  if (asksForDetails(route) && answers[route] === 'No') return afterNo[route];
  if (route === QUESTION_DAILY_IMPORTANCE && answers[route] === 'VeryImportant') {
    return ROUTE_QUESTION_DAILY_IMPORTANCE_INFO;
  }
  return showLiquidityInfo(route, answers) ? STAY : undefined;
}

/** Without an interest in sustainability, its details are not asked. */
const endsSustainability = (route: string) =>
  route === QUESTION_ESG_START && questionStore.answers[route] === 'No';

/** Like every function here, gives an empty text where the screen stays. */
export function nextQuestionRoute(route: string, { proposalShow }: RoutingFlags = {}) {
  if (showAssetManagementInfo(route, questionStore.answers)) return STAY;
  const byAnswer = routeByAnswer(route);
  if (byAnswer !== undefined) return byAnswer;
  if (route === QUESTION_ILLIQUID_ASSETS_ALLOWED && proposalShow) {
    return ROUTE_QUESTION_INVESTMENT_PROPOSAL_SHOW;
  }
  return endsSustainability(route) ? ROUTE_QUESTION_INVESTMENT_PROPOSAL : after(questionsRoutes(), route);
}

export function nextContractRoute(route: string, flags: RoutingFlags = {}) {
  const byAnswer = routeByAnswer(route);
  if (byAnswer !== undefined) return byAnswer;
  if (route === ROUTE_CONTRACT_RISK) return ROUTE_CONTRACT_CONFIRM_DIGI;
  if (
    route === QUESTION_PRODUCT_KNOWLEDGE_PART_ONE &&
    flags.consultativeOrOpening &&
    questionStore.missingFundKnowledge()
  ) {
    return ROUTE_CONTRACT_FUND_EXPLANATION;
  }
  const next = endsSustainability(route) ? ROUTE_CONTRACT_RISK : after(contractRoutes, route);
  if (next !== ROUTE_CONTRACT_RISK) return next;
  if (flags.consultativeWithoutContract) return ROUTE_CONTRACT_CONFIRM_DIGI;
  return flags.showRisk ? ROUTE_CONTRACT_RISK : ROUTE_CONTRACT_CONFIRM;
}

export const nextQuestionOrContractRoute = (route: string, flags?: RoutingFlags) =>
  questionStore.isContractUpdate ? nextContractRoute(route, flags) : nextQuestionRoute(route, flags);

/** Whose e-mail is known has registered already. */
export const nextOnboardingRoute = (route: string) =>
  route === ROUTE_QUESTION_INVESTMENT_PROPOSAL && questionStore.email
    ? ROUTE_ONBOARDING_CUSTOMER_FORM
    : after(onboardingRoutes, route);

/** Positions count from 1; a route outside the order has 0. */
export const questionPhase = (route: string) =>
  positionIn(questionStore.isContractUpdate ? contractRoutes : questionsRoutes(), route);

/** The update of a contract is complete only with its summary, which is no step itself. */
export const questionPhaseCount = () =>
  questionStore.isContractUpdate ? contractRoutes.length + 1 : questionsRoutes().length;

export const onboardingPhase = (route: string) => positionIn(onboardingRoutes, route);
export const onboardingPhaseCount = () => onboardingRoutes.length;
