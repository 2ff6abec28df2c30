import { runInAction } from 'mobx';
import { ErrorCode } from '@core/http/serviceResult';
import { logger } from '@core/logger';
import type { ReportStore } from './reportStore';

export type LoadingFlag = Exclude<Extract<keyof ReportStore, `loading${string}`>, 'loadingChartData'>;

interface Load<Reply> {
  flag?: LoadingFlag;
  /** Tells the load's runs from those of others, where it has no flag. */
  name?: string;
  /** For the log. */
  failure: string;
  request: () => Promise<Reply>;
  write: (reply: Reply) => void;
}

/** Only the newest run of a load writes, its flag included. A failure keeps what is shown. */
export async function runLoad<Reply>(
  store: ReportStore,
  { flag, name = flag ?? '', failure, request, write }: Load<Reply>,
) {
  const isNewest = store.runs.start(name);
  const finish = (writeReply?: () => void) => {
    if (!isNewest()) return;
    runInAction(() => {
      writeReply?.();
      if (flag) store[flag] = false;
    });
  };
  if (flag) runInAction(() => (store[flag] = true));
  try {
    const reply = await request();
    finish(() => write(reply));
  } catch (error) {
    logger.devInfo(failure);
    // The request that cancelled this one brings the flag down.
    if (error !== ErrorCode.ABORTERROR) finish();
  }
}
