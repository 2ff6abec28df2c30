/*
 * Serves a page for choosing who has been identified, and a plain page for any other path. A
 * choice leads back into the app through a link that carries the result.
 */
import { Hono } from 'hono';
import type { Backend } from './backend';

const page = (title: string, content: string) =>
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><body style="font-family:sans-serif;max-width:32rem;margin:3rem auto;padding:0 1rem">
<h1>${title}</h1>${content}`;

/** Stand-ins for the web pages that the app opens. */
export function pages(backend: Backend) {
  const routes = new Hono();

  /** Whoever is chosen here counts as identified by their bank. */
  routes.get('/identification', (context) => {
    const people = backend.accounts.map(({ email, customerId }) => {
      // Each load opens a fresh session for every account, as its link has to carry a token.
      const { token } = backend.sessions.open(email);
      const result = new URLSearchParams({ result: 'ok', token, username: email, customerid: customerId });
      return `<li><a href="vantrel://?${result}">${email}</a>`;
    });
    return context.html(
      page(
        'Tunnistautuminen',
        `<ul>${people.join('')}<li><a href="vantrel://?result=notfound">Tuntematon</a></ul>`,
      ),
    );
  });

  // Comes last, since it matches the path above as well.
  routes.get('/*', (context) => context.html(page('Kovra', '<p>Tämä sivu korvaa oikean verkkosivun.</p>')));
  return routes;
}
