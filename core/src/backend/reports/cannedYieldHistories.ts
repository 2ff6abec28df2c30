/*
 * Works out a canned customer's yield history from a few course settings, by way of indexSeries
 * and yieldHistoryReply. The seed is fixed for each customer, so the swings come in the same order
 * each time.
 */
import { formatDateDash } from '@core/helpers/formatDates';
import { type Course, indexSeries, yieldHistoryReply } from './cannedSeries';
import type { YieldHistoryReply } from './yieldHistory';

const calm = { drift: 0.0002, swing: 0.006 };
const lively = { drift: 0.0003, swing: 0.011 };

const courses: Readonly<Record<string, Course | undefined>> = {
  125849: { days: 1500, seed: 125849, ...calm },
  492967: { days: 2400, seed: 492967, ...lively },
  613745: { days: 900, seed: 613745, ...calm },
  647123: { days: 70, seed: 647123, drift: -0.0004, swing: 0.012 },
  1078286: { days: 0, seed: 1, ...calm },
  700101: { days: 2000, seed: 700101, ...calm },
  700102: { days: 1200, seed: 700102, ...lively },
  700103: { days: 400, seed: 700103, ...calm },
};

/** The return history of a canned customer, worked out when it is asked for: the app starts without it. */
export function cannedYieldHistory(customerId: number | string): YieldHistoryReply | undefined {
  // An unknown customer gives undefined, whereas 1078286, with 0 days, gives a reply that has an
  // end date but no series.
  const course = courses[customerId];
  if (!course) return undefined;
  // The end date comes after the spread to replace that of the last point, which is yesterday at
  // the latest.
  return { ...yieldHistoryReply(indexSeries(course)), endDate: `${formatDateDash(new Date())}T00:00:00` };
}
