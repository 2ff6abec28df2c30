import { newestRun } from './newestRun';

/**
 * Keeps the runs of several loads apart. A run may write what it brings only while it is the newest of its
 * load and nobody has cancelled the loads, for example because another customer is viewed now.
 */
export function loadRuns() {
  const startOf = new Map<string, ReturnType<typeof newestRun>>();
  return {
    start(load: string) {
      const start = startOf.get(load) ?? newestRun();
      startOf.set(load, start);
      return start();
    },
    cancelAll() {
      startOf.forEach((start) => start());
    },
  };
}
