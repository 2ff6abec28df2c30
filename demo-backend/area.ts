import { Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Account } from './accounts';
import type { Backend } from './backend';

export interface AreaEnvironment {
  Variables: { account: Account };
}

/** Adds the routes of one area of the back end. */
export type Area = (routes: Hono<AreaEnvironment>, backend: Backend) => void;

/** Only a signed-in person comes past. Links that open in a browser carry their token in the address. */
export const signedIn = (backend: Backend) =>
  createMiddleware<AreaEnvironment>(async (context, next) => {
    const token = context.req.header('Authorization')?.replace('Bearer ', '') ?? context.req.query('token');
    const account = backend.sessions.accountOf(token);
    if (!account) return context.json({}, 401);
    context.set('account', account);
    await next();
  });

const CUSTOMER_IN_PATH = /\/(\d{6,})(?=\/|$)/g;

/** A person comes only to customers for whom they may act. */
export const onlyOwnCustomers = (backend: Backend) =>
  createMiddleware<AreaEnvironment>(async (context, next) => {
    const { customerId, authorizations } = context.get('account');
    const own = [customerId, ...authorizations.map(({ id }) => id)];
    const inPath = [...context.req.path.matchAll(CUSTOMER_IN_PATH)].map(([, id]) => id);
    const asked = [...inPath, context.req.query('customerId') ?? ''];
    const isForeign = asked.some((id) => backend.customers.has(id) && !own.includes(id));
    return isForeign ? context.json({}, 403) : next();
  });
