import type { Context } from 'hono';
import { html } from 'hono/html';

const PREVIEW_ADDRESS = 'http://localhost:8081';

export const webPage = (title: string, content: unknown) =>
  html`<!doctype html>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <body style="font-family: sans-serif; max-width: 32rem; margin: 3rem auto; padding: 0 1rem">
      <h1>${title}</h1>
      ${content}
    </body>`;

/** A phone opens the app's own links; the browser preview takes them from its address. */
function linkToApp(context: Context, members: Record<string, string>): string {
  const link = `vantrel://?${new URLSearchParams(members)}`;
  const isPhone = /Android|iPhone|iPad/.test(context.req.header('User-Agent') ?? '');
  return isPhone ? link : `${PREVIEW_ADDRESS}/?link=${encodeURIComponent(link)}`;
}

/** The ways back into the app that a page offers. */
export const waysBack = (context: Context, ways: Readonly<Record<string, Record<string, string>>>) =>
  html`<ul>
    ${Object.entries(ways).map(
      ([label, members]) => html`<li><a href="${linkToApp(context, members)}">${label}</a></li>`,
    )}
  </ul>`;
