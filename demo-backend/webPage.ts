import type { Context } from 'hono';
import { html } from 'hono/html';

const PREVIEW_PORT = 8081;

export const webPage = (title: string, content: unknown) =>
  html`<!doctype html>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <body style="font-family: sans-serif; max-width: 32rem; margin: 3rem auto; padding: 0 1rem">
      <h1>${title}</h1>
      ${content}
    </body>`;

/** What the link back tells the app. */
type Result = Record<string, string>;

/** What a choice on a bank's page does before it leads back into the app. */
type Choice = () => Result;

/** The ways back into the app that the bank's pages have offered. */
export class WaysBack {
  private readonly choices: { choose: Choice; result?: Result }[] = [];

  /** A page of a bank, with a link for each way that it may end. */
  page(title: string, choices: Readonly<Record<string, Choice>>) {
    const items = Object.entries(choices).map(([label, choose]) => {
      const address = `/pages/back/${this.choices.push({ choose }) - 1}`;
      return html`<li><a href="${address}">${label}</a></li>`;
    });
    return webPage(
      title,
      html`<ul>
        ${items}
      </ul>`,
    );
  }

  /** However often it is followed, what it does happens once. */
  private follow(id: string): Result {
    const choice = this.choices[Number(id)];
    if (!choice) return {};
    choice.result ??= choice.choose();
    return choice.result;
  }

  /** A phone opens the app's own links; the browser preview has a page that takes them. */
  redirect(context: Context, servesApp: boolean) {
    const link = `vantrel://?${new URLSearchParams(this.follow(context.req.param('id') ?? ''))}`;
    const isPhone = /Android|iPhone|iPad/.test(context.req.header('User-Agent') ?? '');
    const preview = new URL('/back-to-app.html', context.req.url);
    if (!servesApp) preview.port = `${PREVIEW_PORT}`;
    preview.searchParams.set('link', link);
    return context.redirect(isPhone ? link : preview.href);
  }
}
