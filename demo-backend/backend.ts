import { createAccounts, createCustomers } from './accounts';
import { Misbehaviour } from './misbehaviour';
import { Sessions } from './session';
import { SmsCodes } from './smsCodes';
import { WaysBack } from './webPage';

interface ReceivedRequest {
  /** "POST /Feedback": the method, and the path with its query. */
  request: string;
  body: unknown;
}

/** Everything the local back end remembers. It lives in memory and ends with the process. */
export class Backend {
  readonly accounts = createAccounts();
  readonly customers = createCustomers();
  readonly sessions = new Sessions(this.accounts);
  readonly smsCodes = new SmsCodes();
  readonly misbehaviour = new Misbehaviour();
  readonly waysBack = new WaysBack();
  /** Every request that may have changed something, refused ones too, in order. */
  readonly received: ReceivedRequest[] = [];
  private readonly saved = new Map<string, unknown>();
  private lastId = 10_000;

  accountByEmail(email: string) {
    const wanted = email.trim().toLowerCase();
    return this.accounts.find((account) => account.email.trim().toLowerCase() === wanted);
  }

  /** For records that are made while the back end runs. */
  nextId() {
    this.lastId += 1;
    return this.lastId;
  }

  /** What was saved under a name, or what it starts as. */
  recall<Value>(name: string, initial: () => Value): Value {
    if (!this.saved.has(name)) this.saved.set(name, initial());
    return this.saved.get(name) as Value;
  }

  save(name: string, value: unknown) {
    this.saved.set(name, value);
  }
}
