import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { AddressInfo } from 'node:net';
import { type AreaEnvironment, mayAct, signedIn } from './area';
import { appStatus, appStatusArea } from './areas/appStatus';
import { authenticationArea } from './areas/authentication';
import { customersArea } from './areas/customers';
import { ordersArea } from './areas/orders';
import { positionsArea } from './areas/positions';
import { reportEventsArea } from './areas/reportEvents';
import { servicesArea } from './areas/services';
import { Backend } from './backend';
import { pages } from './pages';

interface Options {
  /** A free one when absent. */
  port?: number;
  /** A folder with the exported browser app, served beside the API. */
  appFolder?: string;
}

const openAreas = [appStatusArea, authenticationArea];
const signedInAreas = [positionsArea, reportEventsArea, customersArea, ordersArea, servicesArea];

/** Requests that a person may send before anybody is signed in. */
const openPaths = [/\/InvestmentStrategies(\/simple|\/preliminary)?$/];

function createApi(backend: Backend) {
  const api = new Hono<AreaEnvironment>();
  openAreas.forEach((area) => area(api, backend));

  api.use(async (context, next) => {
    if (openPaths.some((path) => path.test(context.req.path))) return next();
    return signedIn(backend)(context, next);
  });
  api.use('/:area/*', async (context, next) => {
    const ids = context.req.path.match(/\/\d{6,}(?=\/|$)/g) ?? [];
    const account = context.get('account');
    const asked = [...ids.map((id) => id.slice(1)), context.req.query('customerId')].filter(
      Boolean,
    ) as string[];
    const isForeign = asked.some((id) => backend.customers.has(id) && account && !mayAct(account, id));
    return isForeign ? context.json({}, 403) : next();
  });
  signedInAreas.forEach((area) => area(api, backend));
  return api;
}

/** Starts a back end of its own, with its own memory. */
export async function startDemoBackend({ port = 0, appFolder }: Options = {}) {
  const backend = new Backend();
  const app = new Hono();
  app.use(cors({ origin: '*' }));
  app.use('/api/*', backend.misbehaviour.middleware);
  app.get('/api/AppStatus', (context) => context.json(appStatus()));
  app.route('/api/mobile', createApi(backend));
  app.route('/pages', pages(backend));
  if (appFolder) {
    app.use(serveStatic({ root: appFolder }));
    app.get('*', serveStatic({ root: appFolder, path: 'index.html' }));
  }

  const server = serve({ fetch: app.fetch, port });
  await new Promise((resolve) => server.once('listening', resolve));
  const address = `http://localhost:${(server.address() as AddressInfo).port}`;
  return { backend, address, stop: () => new Promise((resolve) => server.close(resolve)) };
}
