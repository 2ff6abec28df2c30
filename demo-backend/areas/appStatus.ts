/*
 * Reports one constant as both the current and the required version, and hands out an empty
 * maintenance notice.
 */
import { emptyMaintenanceNotice } from '@core/backend/version/version';
import type { Area } from '../area';

const VERSION = '1.60.5';

export const appStatusArea: Area = (routes) => {
  routes.get('/Version', (context) => context.json({ currentVersion: VERSION, requiredVersion: VERSION }));
};

/** Lies outside the API's own path. */
export const appStatus = () => emptyMaintenanceNotice;
