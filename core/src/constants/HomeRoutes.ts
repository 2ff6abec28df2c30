/**
 * Names the routes of the home, feed detail and feedback screens.
 */
export const ROUTE_HOME = 'Home';
export const ROUTE_FEED_DETAIL = 'FeedDetail';
export const ROUTE_FEEDBACK = 'Feedback';
export const ROUTE_FEEDBACK_DONE = 'FeedbackDone';
