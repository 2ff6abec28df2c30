import { runInAction } from 'mobx';
import type { Customer } from '@core/backend/authentication/customer';
import { logger } from '@core/logger';
import type { AppStoreInternal } from './appStore';

/** The customer to load for. Without an id there is nothing to ask the back end for. */
export function viewedCustomer(store: AppStoreInternal, purpose: string): Customer | undefined {
  if (store.activeCustomer.customerId) return store.activeCustomer;
  logger.error(new Error('Customer id empty'), `Customer id empty when ${purpose}`);
  return undefined;
}

interface Load {
  name: string;
  /** For the log. */
  failure: string;
  flag?: 'loading' | 'loadingImpact';
  run(): Promise<() => void>;
}

/**
 * Runs one load: `run` fetches and returns what writes the result. Only the newest run of a load writes, flags
 * included. A failure sets `error` and keeps what is shown.
 */
export async function runLoad(store: AppStoreInternal, { name, failure, flag, run }: Load) {
  const isNewest = store.loadRuns.start(name);
  const finish = (write: () => void) => {
    if (!isNewest()) return;
    runInAction(() => {
      write();
      if (flag) store[flag] = false;
    });
  };
  runInAction(() => {
    if (flag) store[flag] = true;
    store.error = false;
  });
  try {
    finish(await run());
  } catch (error) {
    logger.error(error, `Failed to ${failure}: ${error}`);
    finish(() => (store.error = true));
  }
}
