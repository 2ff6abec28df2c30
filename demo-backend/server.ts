/*
 * Puts the demo back end together: the API, the web pages that the app opens and, if asked, the
 * exported browser app, all on one server. A request to the API is first kept for the tests, then
 * may meet a misbehaviour rule, and only then reaches its area. Hono runs handlers in the order in
 * which they were added, so the order of registration decides what is guarded and what answers
 * first.
 */
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type MiddlewareHandler } from 'hono';
import { cors } from 'hono/cors';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { emptyMaintenanceNotice } from '@core/backend/version/version';
import { type AreaEnvironment, onlyOwnCustomers, signedIn } from './area';
import { administrationArea } from './areas/administration';
import { authenticationArea } from './areas/authentication';
import { contractsArea } from './areas/contracts';
import { credentialsArea } from './areas/credentials';
import { customersArea } from './areas/customers';
import { discountsArea } from './areas/discounts';
import { fundsArea } from './areas/funds';
import { documentsArea, identificationArea } from './areas/links';
import { onboardingArea, openOnboardingArea } from './areas/onboarding';
import { ordersArea } from './areas/orders';
import { bankPaymentArea, paymentsArea } from './areas/payments';
import { positionsArea } from './areas/positions';
import { reportEventsArea } from './areas/reportEvents';
import { reportPackagesArea } from './areas/reportPackages';
import { servicesArea } from './areas/services';
import { openStrategiesArea, strategiesArea } from './areas/strategies';
import { Backend } from './backend';
import { sendPdf } from './samplePdf';
import { webPage } from './webPage';

const VERSION = '1.60.5';
const ARTICLE_FONT = 'node_modules/@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf';

/**
 * These are added before the sign-in check and answer without a token.
 */
const openAreas = [
  authenticationArea,
  credentialsArea,
  identificationArea,
  bankPaymentArea,
  openOnboardingArea,
  openStrategiesArea,
];
const signedInAreas = [
  documentsArea,
  positionsArea,
  reportEventsArea,
  reportPackagesArea,
  customersArea,
  contractsArea,
  strategiesArea,
  ordersArea,
  fundsArea,
  paymentsArea,
  servicesArea,
  discountsArea,
  administrationArea,
  onboardingArea,
];

const PORTRAIT = 'demo-backend/portrait.png';
const API_PATH = '/api/mobile';

const keepRequests = ({ received }: Backend): MiddlewareHandler =>
  async function keep(context, next) {
    const { method, url } = context.req;
    if (method !== 'GET') {
      const { pathname, search } = new URL(url);
      // A body that is missing or is no JSON is kept as undefined. Hono remembers the parsed body,
      // so the handler can read it again.
      const body = await context.req.json().catch(() => undefined);
      received.push({ request: `${method} ${pathname.replace(API_PATH, '')}${search}`, body });
    }
    return next();
  };

/** What replies call "/pages/…" lies on this server, under whichever address it was asked. */
const pagesWithOrigin: MiddlewareHandler = async (context, next) => {
  await next();
  if (!context.res.headers.get('Content-Type')?.includes('json')) return;
  const text = await context.res.text();
  const { origin } = new URL(context.req.url);
  context.res = new Response(text.replaceAll('"/pages/', `"${origin}/pages/`), context.res);
};

function createApi(backend: Backend) {
  const api = new Hono<AreaEnvironment>();
  api.use(pagesWithOrigin);
  api.get('/Version', (context) => context.json({ currentVersion: VERSION, requiredVersion: VERSION }));
  openAreas.forEach((area) => area(api, backend));
  // Guards only what is added after it. An open area that moved below this line would ask for a
  // token.
  api.use(signedIn(backend), onlyOwnCustomers(backend));
  signedInAreas.forEach((area) => area(api, backend));
  return api;
}

/** Stand-ins for the public web pages that the app opens. */
function createPages(backend: Backend, servesApp: boolean) {
  const pages = new Hono();
  pages.get('/back/:id', (context) => backend.waysBack.redirect(context, servesApp));
  pages.get('/sample.pdf', (context) => sendPdf(context, 'Kovra'));
  pages.get('/identification', (context) =>
    context.html(
      backend.waysBack.page('Tunnistautuminen', {
        Tunnistettu: () => ({ result: 'forgotpassword', token: 'mock' }),
        Tuntematon: () => ({ result: 'notfound' }),
      }),
    ),
  );
  // This path and the next are relative, so the server has to be started from the project's root.
  pages.get('/portrait.png', serveStatic({ path: PORTRAIT }));
  pages.get('/css/calibre-2', serveStatic({ path: ARTICLE_FONT }));
  // Matches any path, and therefore stands after the pages that have their own.
  pages.get('/*', (context) => context.html(webPage('Kovra', 'Tämä sivu korvaa oikean verkkosivun.')));
  return pages;
}

interface Options {
  /** A free one when absent. */
  port?: number;
  /** A folder with the exported browser app, served beside the API. */
  appFolder?: string;
}

/** Starts a back end of its own, with its own memory. */
export async function startDemoBackend({ port = 0, appFolder }: Options = {}) {
  const backend = new Backend();
  const app = new Hono();
  // Stands first, so that it answers preflight requests itself, and they are neither kept nor held
  // back.
  app.use(cors({ origin: '*' }));
  // Comes before the misbehaviour, so that requests which a rule answers are kept too.
  app.use(`${API_PATH}/*`, keepRequests(backend));
  app.use('/api/*', backend.misbehaviour.middleware);
  app.get('/api/AppStatus', (context) => context.json(emptyMaintenanceNotice));
  app.route(API_PATH, createApi(backend));
  app.route('/pages', createPages(backend, Boolean(appFolder)));
  // Added last, so that the API and the pages win. A path that is no file gets index.html, which
  // lets the browser app open at an inner address.
  if (appFolder) {
    app.use(serveStatic({ root: appFolder }));
    app.get('*', serveStatic({ root: appFolder, path: 'index.html' }));
  }

  // Left open, as a busy app may write into an idle connection at the very moment when it is closed.
  const server = serve({ fetch: app.fetch, port, serverOptions: { keepAliveTimeout: 0 } });
  // With port 0 the system picks a port, which is known only once the server listens.
  await once(server, 'listening');
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  const stop = () =>
    new Promise((resolve) => {
      // Closing waits for open connections, and idle ones are never timed out here, so they are
      // ended as well.
      server.close(resolve);
      if ('closeAllConnections' in server) server.closeAllConnections();
    });
  return { backend, address, stop };
}
