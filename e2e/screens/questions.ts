/*
 * Lists the regulatory form, some further screens around the questions, and one screen for each
 * entry of the question catalogue, so that a question added there is covered without a change
 * here.
 */
import {
  ROUTE_ONBOARDING_FURTHER_CLARIFICATION,
  ROUTE_ONBOARDING_REQULATORY_QUESTIONS,
  ROUTE_ONBOARDING_SELECT_COUNTRY,
} from '@core/constants/OnboardingRoutes';
import {
  ROUTE_QUESTION_CAPITAL_INCOME,
  ROUTE_QUESTION_CASH_PURPOSE,
  ROUTE_QUESTION_DAILY_IMPORTANCE_INFO,
  ROUTE_QUESTION_ESG_SUITABILITY_WARNING,
  ROUTE_QUESTION_FINANCE,
  ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER,
} from '@core/constants/QuestionRoutes';
import { allQuestions } from '@core/questionnaire/questionCatalogue';
import { openRoute } from '../openRoute';
import type { Screens } from './screen';

/**
 * The catalogue is spread last: a question whose id equalled a route above would replace that
 * entry with an empty one.
 */
export const questionScreens: Screens = {
  [ROUTE_ONBOARDING_REQULATORY_QUESTIONS]: {
    async open(page) {
      // Most of the form shows only to whom it concerns.
      await page.evaluate(() => {
        const { regulatoryQuestions } = window.testApp!.questionStore;
        // Writes into the existing object, so the other answers keep their values. Both flags are
        // set before the route opens.
        Object.assign(regulatoryQuestions, { isPep: true, hasDualCitizenship: true });
      });
      await openRoute(page, ROUTE_ONBOARDING_REQULATORY_QUESTIONS);
    },
  },
  [ROUTE_ONBOARDING_SELECT_COUNTRY]: { params: () => ({ country: 'SE', onSelect: () => undefined }) },
  [ROUTE_ONBOARDING_FURTHER_CLARIFICATION]: {},
  [ROUTE_QUESTION_FINANCE]: {},
  [ROUTE_QUESTION_CAPITAL_INCOME]: {},
  [ROUTE_QUESTION_FOREIGN_MONEY_TRANSFER]: {},
  [ROUTE_QUESTION_CASH_PURPOSE]: {},
  [ROUTE_QUESTION_DAILY_IMPORTANCE_INFO]: {},
  [ROUTE_QUESTION_ESG_SUITABILITY_WARNING]: {},
  ...Object.fromEntries(allQuestions.map(({ id }) => [id, {}])),
};
