import { Hono } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { Account } from './accounts';
import type { Backend } from './backend';

export interface AreaEnvironment {
  Variables: { account: Account };
}

/** Adds the routes of one area of the back end. */
export type Area = (routes: Hono<AreaEnvironment>, backend: Backend) => void;

/** Only a signed-in person comes past, and only to customers they may act for. */
export const signedIn = (backend: Backend) =>
  createMiddleware<AreaEnvironment>(async (context, next) => {
    const account = backend.accountOf(context.req.header('Authorization'));
    if (!account) return context.json({}, 401);
    context.set('account', account);
    await next();
  });

export const mayAct = ({ customerId, authorizations }: Account, id: string) =>
  id === customerId || authorizations.some((authorization) => authorization.id === id);
