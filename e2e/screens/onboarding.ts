/*
 * Says how each screen on a new customer's way is opened. The plain steps share one opener: it
 * goes straight to the route if the nested stack is registered, and otherwise through the
 * questions route with the step as its inner screen. Two steps change a store in the page first,
 * because with the usual demo state the app would lead elsewhere.
 */
import type { Page } from '@playwright/test';
import { ROUTE_QUESTIONS } from '@core/constants/AppRoutes';
import {
  ROUTE_ONBOARDING_ACCOUNT_NUMBER,
  ROUTE_ONBOARDING_CAMERA,
  ROUTE_ONBOARDING_CONTRACTS,
  ROUTE_ONBOARDING_CONTRACTS_VERIFICATION,
  ROUTE_ONBOARDING_CREATING_CUSTOMER,
  ROUTE_ONBOARDING_CUSTOMER_FORM,
  ROUTE_ONBOARDING_IDENTITY_VALIDITY,
  ROUTE_ONBOARDING_PAYMENT_BANK,
  ROUTE_ONBOARDING_PAYMENT_SUM,
  ROUTE_ONBOARDING_PHOTO_ID,
  ROUTE_ONBOARDING_REGISTER,
  ROUTE_ONBOARDING_TRANSACTION,
} from '@core/constants/OnboardingRoutes';
import {
  ROUTE_QUESTION_AGE,
  ROUTE_QUESTION_AMOUNT,
  ROUTE_QUESTION_ETF_COMPARISON,
  ROUTE_QUESTION_EXISTING_AUTHORIZATION,
  ROUTE_QUESTION_EXISTING_CUSTOMER,
  ROUTE_QUESTION_FIRST_PROPOSAL,
  ROUTE_QUESTION_INTRO,
  ROUTE_QUESTION_INVESTMENT_PROPOSAL,
  ROUTE_QUESTION_START,
  ROUTE_QUESTION_PORTFOLIO_TYPE,
} from '@core/constants/QuestionRoutes';
import type { PlainRoute } from '@core/navigation/routeParams';
import { openRoute } from '../openRoute';
import type { Screens } from './screen';

/** Opens a step of a new customer's way, whose stack exists only once somebody is on it. */
export async function openStep(page: Page, name: PlainRoute) {
  // The callback runs in the browser and cannot see variables of the test, so the route is handed
  // over as an argument. The age question stands for its whole stack.
  const isUnderWay = await page.evaluate(
    (route) => window.testApp!.registeredRoutes().includes(route),
    ROUTE_QUESTION_AGE,
  );
  if (isUnderWay) await openRoute(page, name);
  else await openRoute(page, ROUTE_QUESTIONS, { screen: name });
}

const steps = [
  ROUTE_QUESTION_START,
  ROUTE_QUESTION_AGE,
  ROUTE_QUESTION_AMOUNT,
  ROUTE_QUESTION_PORTFOLIO_TYPE,
  ROUTE_QUESTION_ETF_COMPARISON,
  ROUTE_QUESTION_FIRST_PROPOSAL,
  ROUTE_QUESTION_INTRO,
  ROUTE_QUESTION_EXISTING_CUSTOMER,
  ROUTE_QUESTION_EXISTING_AUTHORIZATION,
  ROUTE_ONBOARDING_REGISTER,
  ROUTE_ONBOARDING_CUSTOMER_FORM,
  ROUTE_ONBOARDING_ACCOUNT_NUMBER,
  ROUTE_ONBOARDING_CONTRACTS,
  ROUTE_ONBOARDING_CONTRACTS_VERIFICATION,
  ROUTE_ONBOARDING_PHOTO_ID,
  ROUTE_ONBOARDING_CAMERA,
  ROUTE_ONBOARDING_IDENTITY_VALIDITY,
  ROUTE_ONBOARDING_PAYMENT_SUM,
  ROUTE_ONBOARDING_PAYMENT_BANK,
  ROUTE_ONBOARDING_TRANSACTION,
] as const;

/**
 * The type of Object.fromEntries has no exact keys, so the compiler does not notice a step that is
 * absent from the list.
 */
export const onboardingScreens: Screens = {
  ...Object.fromEntries(steps.map((name) => [name, { open: (page: Page) => openStep(page, name) }])),
  [ROUTE_QUESTION_INVESTMENT_PROPOSAL]: {
    async open(page) {
      // Others are asked first who they are.
      await page.evaluate(() => (window.testApp!.questionStore.tupasDone = true));
      await openStep(page, ROUTE_QUESTION_INVESTMENT_PROPOSAL);
    },
  },
  [ROUTE_ONBOARDING_CREATING_CUSTOMER]: {
    async open(page) {
      // Whoever has a record is led on, so this is somebody whom the back end does not know.
      await page.evaluate(() => {
        const { appStore, questionStore } = window.testApp!;
        // The spread makes a copy, so the signed-in customer in appStore keeps the real id. This
        // has to be in place before the step opens.
        questionStore.customerMaybe = { ...appStore.customer, customerId: 1 };
      });
      await openStep(page, ROUTE_ONBOARDING_CREATING_CUSTOMER);
    },
  },
};
