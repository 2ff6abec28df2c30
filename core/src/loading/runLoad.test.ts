/*
 * Exercises the load runner on a small MobX store, with promises that each test settles in the
 * order it needs. The cases cover a replaced run, loads outdated before their replies arrive, and
 * a reply that the store cannot write.
 */
import { makeAutoObservable } from 'mobx';
import { outdateLoads, runLoad } from './runLoad';

class Reports {
  loadingReport = false;
  report = '';
  error = false;

  constructor() {
    makeAutoObservable(this);
  }

  fetchReport = (request: Promise<string>) =>
    runLoad(this, {
      flag: 'loadingReport',
      request: () => request,
      // Trimming null throws, which is how the last test makes the write itself fail.
      write: (report) => (this.report = report.trim()),
      fail: () => (this.error = true),
    });
}

const late = () => {
  let answer!: (report: string) => void;
  const reply = new Promise<string>((resolve) => (answer = resolve));
  return { reply, answer };
};

test('only the newest run writes, whatever comes first', async () => {
  const store = new Reports();
  const [older, newer] = [late(), late()];
  // Both runs share the name "loadingReport", so the second takes the first one's place before any
  // reply arrives.
  const runs = [store.fetchReport(older.reply), store.fetchReport(newer.reply)];
  older.answer('older');
  await runs[0];
  expect(store).toMatchObject({ report: '', loadingReport: true });
  newer.answer('newer');
  await runs[1];
  expect(store).toMatchObject({ report: 'newer', loadingReport: false });
});

test('an outdated load lowers its flag at once and leaves no trace', async () => {
  const store = new Reports();
  const { reply, answer } = late();
  const run = store.fetchReport(reply);
  const failing = store.fetchReport(Promise.reject(new Error('offline')));
  // Even the rejected load is still pending here, since its catch runs only in a later microtask.
  outdateLoads(store);
  expect(store.loadingReport).toBe(false);
  answer('of another customer');
  await Promise.all([run, failing]);
  expect(store).toMatchObject({ report: '', error: false });
});

test('a reply that cannot be written is a failed load, and keeps what is shown', async () => {
  const store = new Reports();
  await store.fetchReport(Promise.resolve('shown'));
  await store.fetchReport(Promise.resolve(null as unknown as string));
  expect(store).toMatchObject({ report: 'shown', error: true, loadingReport: false });
});
