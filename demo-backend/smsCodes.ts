import { randomInt, randomUUID } from 'node:crypto';

const MOST_WRONG_CODES = 10;
const LIFETIME_MS = 5 * 60_000;

interface Confirmation {
  code: string;
  wrongCodes: number;
  startedAt: number;
  /** What the code confirms. Returns a value that the reply hands on. */
  confirm: () => string | void;
}

export interface CodeReply {
  isSuccess: boolean;
  status: 'Success' | 'WrongPin' | 'Expired';
  value?: string;
}

/** The SMS confirmations under way. Ten wrong codes or five minutes end one. */
export class SmsCodes {
  private readonly confirmations = new Map<string, Confirmation>();
  /** The code sent last, for tests. */
  lastCode = '';
  /** Who tries the app by hand has no phone for the codes. */
  print = (_code: string) => {};

  request(confirm: Confirmation['confirm']): string {
    const requestId = randomUUID();
    this.confirmations.set(requestId, { code: '', wrongCodes: 0, startedAt: Date.now(), confirm });
    return requestId;
  }

  send(requestId: string): boolean {
    const confirmation = this.confirmations.get(requestId);
    if (!confirmation) return false;
    confirmation.code = String(randomInt(10_000)).padStart(4, '0');
    this.lastCode = confirmation.code;
    this.print(confirmation.code);
    return true;
  }

  check(requestId: string, code: string): CodeReply {
    const confirmation = this.confirmations.get(requestId);
    if (!confirmation || Date.now() - confirmation.startedAt > LIFETIME_MS) return this.expire(requestId);
    if (confirmation.code && confirmation.code === code) {
      this.confirmations.delete(requestId);
      return { isSuccess: true, status: 'Success', value: confirmation.confirm() || undefined };
    }
    confirmation.wrongCodes += 1;
    if (confirmation.wrongCodes >= MOST_WRONG_CODES) return this.expire(requestId);
    return { isSuccess: false, status: 'WrongPin' };
  }

  /** For what the bank confirms in place of a code. */
  confirmUnasked(requestId: string) {
    const confirmation = this.confirmations.get(requestId);
    this.confirmations.delete(requestId);
    confirmation?.confirm();
  }

  expireAll() {
    this.confirmations.clear();
  }

  private expire(requestId: string): CodeReply {
    this.confirmations.delete(requestId);
    return { isSuccess: false, status: 'Expired' };
  }
}
