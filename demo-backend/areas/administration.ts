import type { Area } from '../area';

/** Tools of the service's own staff. They answer, and that is all. */
export const administrationArea: Area = (routes) => {
  routes.on('GET', ['/Search', '/Messages', '/customers'], (context) => context.json([]));
  routes.get('/Notifications/push/:customerId', (context) => context.json({ value: '' }));
  routes.on('POST', ['/Customers/clearCache', '/update', '/add'], (context) => context.json({}));
};
