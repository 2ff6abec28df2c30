import { isWithinLast } from '@core/helpers/dates';
import { dismissInAppBrowser, openInAppBrowser } from '@core/platform/inAppBrowser';
import { onIncomingLink } from '@core/platform/incomingLinks';
import { keyValueStorage } from '@core/platform/keyValueStorage';
import { getInsecureObject, setInsecureObject } from '@core/storage/markers';

/** What the customer is at the bank's pages for. */
export type BankFlow = 'password' | 'phone' | 'account' | 'registration' | 'payment';

/** The values of the link that led back into the app. */
export type BankReturn = Readonly<Record<string, string | undefined>>;

/** Gets nothing when the customer has closed the bank's page. */
type OnReturn = (values?: BankReturn) => void;

/** Kept on the phone, which may end an app in the background while its customer is at the bank. */
interface Mark {
  flow: BankFlow;
  begun: number;
}

const MARK = 'bankVisit';
const LIMIT_MS = 3_600_000;
/** The second of two quick presses is to open no second page: what happens on the first would be lost. */
const DOUBLE_PRESS_MS = 500;

let openedAt = 0;

/** Whoever waits for a return now: one at most in the whole app. */
let waiting: { flow: BankFlow; onReturn: OnReturn; stop: () => void } | undefined;

const valuesOf = (link: string): BankReturn =>
  Object.fromEntries(new URLSearchParams(link.split('#')[0].split('?')[1]));

async function isUnderWay(flow: BankFlow) {
  const mark = await getInsecureObject<Mark>(MARK).catch(() => undefined);
  // Where the phone's clock has been set back, the mark lies ahead.
  return mark?.flow === flow && Math.abs(Date.now() - mark.begun) < LIMIT_MS;
}

/** Anybody can open a link into the app, so one counts only while the customer is at the bank for this flow. */
async function receive(link: string) {
  const receiver = waiting;
  if (!receiver || !(await isUnderWay(receiver.flow)) || receiver !== waiting) return;
  // Whoever is back may try another bank at once.
  openedAt = 0;
  // A payment may return several times before it is confirmed.
  if (receiver.flow !== 'payment') await endBankVisit();
  await dismissInAppBrowser();
  receiver.onReturn(valuesOf(link));
}

/**
 * Hears the return of a visit that began before the phone ended the app; the link may have opened it again. Returns what
 * ends the wait. `visitBank` waits by itself.
 */
export function awaitBankReturn(flow: BankFlow, onReturn: OnReturn): () => void {
  waiting?.stop();
  const receiver = { flow, onReturn, stop: () => {} };
  waiting = receiver;
  const unsubscribe = onIncomingLink(receive);
  receiver.stop = () => {
    unsubscribe();
    if (waiting === receiver) waiting = undefined;
  };
  return receiver.stop;
}

/**
 * Opens a page of the bank and hands over what it returns with: once, or for a payment each time until `endBankVisit`.
 * Resolves once the page is open (on iOS, once it is closed), and fails when it cannot be opened.
 *
 * Android does not tell that the customer has closed the page. There a visit lasts until another one begins or its
 * screen goes, which has to say so: `useEffect(() => () => void endBankVisit('phone'), [])`.
 */
export async function visitBank(flow: BankFlow, address: string, onReturn: OnReturn) {
  if (isWithinLast(DOUBLE_PRESS_MS, openedAt)) return;
  openedAt = Date.now();
  await setInsecureObject(MARK, { flow, begun: Date.now() } satisfies Mark);
  awaitBankReturn(flow, onReturn);
  try {
    const result = await openInAppBrowser(address);
    if (result === 'refused') throw new Error('The address of the bank is none that may be opened.');
    // Whoever pays may close the page and still come back from the bank's own app.
    if (result !== 'cancel' || flow === 'payment' || waiting?.flow !== flow) return;
  } catch (error) {
    await endBankVisit(flow);
    throw error;
  }
  await endBankVisit();
  onReturn();
}

/** From now on no return counts. With a flow, only a visit for that one ends, not one that has begun since. */
export async function endBankVisit(flow?: BankFlow) {
  if (flow && waiting && waiting.flow !== flow) return;
  waiting?.stop();
  openedAt = 0;
  // A mark that stays ends by itself.
  await keyValueStorage.remove(MARK).catch(() => undefined);
}
