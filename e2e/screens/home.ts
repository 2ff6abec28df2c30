import { cannedArticles } from '@core/backend/newsfeed/cannedArticles';
import { ROUTE_CALCULATOR } from '@core/constants/AppRoutes';
import {
  ROUTE_FEED_DETAIL,
  ROUTE_FEEDBACK,
  ROUTE_FEEDBACK_DONE,
  ROUTE_HOME,
} from '@core/constants/HomeRoutes';
import type { Screens } from './screen';

export const homeScreens: Screens = {
  [ROUTE_HOME]: {},
  [ROUTE_FEED_DETAIL]: {
    params: { message: { ...cannedArticles.yearEndReview, publishDate: '2026-03-02T00:00:00' } },
  },
  [ROUTE_CALCULATOR]: {},
  [ROUTE_FEEDBACK]: {},
  [ROUTE_FEEDBACK_DONE]: {},
};

/** Whoever has come often is asked for feedback at the lower end of the home tab. */
export const feedbackScreens: Screens = {
  [ROUTE_HOME]: { params: ({ appStore }) => void (appStore.showFeedbackModal = true) },
};
