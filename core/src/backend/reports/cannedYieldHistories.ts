import { indexSeries, yieldHistoryReply } from './cannedSeries';
import type { YieldHistoryReply } from './yieldHistory';

const calm = { drift: 0.0002, swing: 0.006 };

/** The return histories of the canned customers; for any other id that of the test customer stands in. */
export const cannedYieldHistories: Readonly<Record<string, YieldHistoryReply>> = {
  125849: yieldHistoryReply(indexSeries({ days: 1500, seed: 125849, ...calm })),
  492967: yieldHistoryReply(indexSeries({ days: 2400, seed: 492967, drift: 0.0003, swing: 0.011 })),
  613745: yieldHistoryReply(indexSeries({ days: 900, seed: 613745, ...calm })),
  647123: yieldHistoryReply(indexSeries({ days: 70, seed: 647123, drift: -0.0004, swing: 0.012 })),
  1078286: yieldHistoryReply([]),
  700101: yieldHistoryReply(indexSeries({ days: 2000, seed: 700101, ...calm })),
  700102: yieldHistoryReply(indexSeries({ days: 1200, seed: 700102, drift: 0.0003, swing: 0.011 })),
  700103: yieldHistoryReply(indexSeries({ days: 400, seed: 700103, ...calm })),
};
