import type { MiddlewareHandler } from 'hono';
import { wait } from '@core/helpers/wait';

/** How the back end is told to answer the requests whose method and path contain `match`. */
export interface Rule {
  match: string;
  status?: number;
  /** For measuring. A test holds the answer back instead, so that it fits machines of any speed. */
  delayMs?: number;
  /** The answer waits for `letGo`. */
  held?: boolean;
  /** Takes the place of the real answer. */
  body?: unknown;
  /** How many requests it holds for; all of them when absent. */
  times?: number;
}

/** Lets tests see the app on a slow, failing or refusing back end. */
export class Misbehaviour {
  rules: Rule[] = [];
  private readonly heldBack: (() => void)[] = [];

  get isHolding() {
    return this.heldBack.length > 0;
  }

  /** Sends the answers that are held back. Whatever else these rules meet is held back no more. */
  letGo() {
    this.rules.forEach((rule) => (rule.held = false));
    this.heldBack.splice(0).forEach((answer) => answer());
  }

  private next(request: string): Rule | undefined {
    const rule = this.rules.find(({ match, times }) => request.includes(match) && times !== 0);
    if (rule?.times) rule.times -= 1;
    return rule;
  }

  readonly middleware: MiddlewareHandler = async (context, next) => {
    const { search } = new URL(context.req.url);
    const rule = this.next(`${context.req.method} ${context.req.path}${search}`);
    if (rule?.delayMs) await wait(rule.delayMs);
    if (rule?.held) await new Promise<void>((answer) => this.heldBack.push(answer));
    if (rule?.status === undefined && rule?.body === undefined) return next();
    return Response.json(rule.body ?? {}, { status: rule.status ?? 200 });
  };
}
