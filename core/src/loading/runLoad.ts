import { runInAction } from 'mobx';

/** A store's flags for loads under way begin with "loading". */
type LoadingFlag<Store> = keyof Store & `loading${string}`;

/** Tells the runs of one load from those of others: by the flag that is up meanwhile, or by a name. */
type Identified<Store> =
  { flag: LoadingFlag<Store>; name?: string } | { flag?: LoadingFlag<Store>; name: string };

type Load<Store, Reply> = Identified<Store> & {
  request: () => Promise<Reply>;
  write: (reply: Reply) => void;
  /** What is shown stays after a failure, unless this drops it. What it raises reaches the caller. */
  fail?: (reason: unknown) => void;
};

/** The newest run of each load under way, by the load's name. */
type RunningLoads = Map<string, { flag?: string }>;

const loadsOfStores = new WeakMap<object, RunningLoads>();

function loadsOf(store: object): RunningLoads {
  const loads = loadsOfStores.get(store) ?? new Map();
  loadsOfStores.set(store, loads);
  return loads;
}

const setFlag = (store: object, flag: string | undefined, isUp: boolean) =>
  flag && Object.assign(store, { [flag]: isUp });

/**
 * Runs one load of a store, and resolves when it has ended. Only the newest run of a load writes, its flag included;
 * one that has been replaced or outdated ends without a trace.
 *
 *     fetchReport = () =>
 *       runLoad(this, {
 *         flag: 'loadingReport',
 *         request: () => getReport(appStore.customerId, this.endDate),
 *         write: (report) => (this.report = report),
 *         fail: () => (this.error = true),
 *       });
 */
export async function runLoad<Store extends object, Reply>(
  store: Store,
  { flag, name = String(flag), request, write, fail }: Load<Store, Reply>,
): Promise<void> {
  const loads = loadsOf(store);
  const run = { flag };
  const isNewest = () => loads.get(name) === run;
  const end = () => {
    loads.delete(name);
    setFlag(store, flag, false);
  };

  loads.set(name, run);
  runInAction(() => setFlag(store, flag, true));
  try {
    const reply = await request();
    if (!isNewest()) return;
    runInAction(() => {
      write(reply);
      end();
    });
  } catch (reason) {
    if (!isNewest()) return;
    runInAction(() => {
      end();
      fail?.(reason);
    });
  }
}

/** Ends all loads of a store: whatever is still on its way is no longer wanted, and no longer awaited. */
export function outdateLoads(store: object) {
  const loads = loadsOf(store);
  runInAction(() => loads.forEach(({ flag }) => setFlag(store, flag, false)));
  loads.clear();
}
