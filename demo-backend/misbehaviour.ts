import type { MiddlewareHandler } from 'hono';
import { wait } from '@core/helpers/wait';

/** How the back end is told to answer the requests whose method and path contain `match`. */
export interface Rule {
  match: string;
  status?: number;
  delayMs?: number;
  /** Takes the place of the real answer. */
  body?: unknown;
  /** How many requests it holds for; all of them when absent. */
  times?: number;
}

/** Lets tests see the app on a slow, failing or refusing back end. */
export class Misbehaviour {
  rules: Rule[] = [];

  private next(request: string): Rule | undefined {
    const rule = this.rules.find(({ match, times }) => request.includes(match) && times !== 0);
    if (rule?.times) rule.times -= 1;
    return rule;
  }

  readonly middleware: MiddlewareHandler = async (context, next) => {
    const { search } = new URL(context.req.url);
    const rule = this.next(`${context.req.method} ${context.req.path}${search}`);
    if (rule?.delayMs) await wait(rule.delayMs);
    if (rule?.status === undefined && rule?.body === undefined) return next();
    return Response.json(rule.body ?? {}, { status: rule.status ?? 200 });
  };
}
