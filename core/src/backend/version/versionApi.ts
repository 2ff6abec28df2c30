/*
 * Asks for the app's version and maintenance status, both without a token, since they are needed
 * whether or not anyone is logged in.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { getConfig } from '@core/config/config';
import { unauthenticatedGet } from '@core/http/http';
import {
  type AppVersionInfo,
  emptyMaintenanceNotice,
  emptyWarningNotice,
  type MaintenanceNotice,
} from './version';

const APP_STATUS_TIMEOUT_MS = 5000;

export interface VersionApi {
  appVersion(): Promise<AppVersionInfo>;
  /** Never fails: a broken status service must not block the app. */
  maintenance(): Promise<MaintenanceNotice>;
}

export const versionApi: VersionApi = {
  appVersion: () => unauthenticatedGet(backendUrl`/Version`),

  async maintenance() {
    try {
      // Inside the `try`, so a failure to read the configuration also gives the empty notice.
      const { azureFunctionUrl, functionKey } = getConfig();
      const notice = await unauthenticatedGet<Partial<MaintenanceNotice>>(
        `${azureFunctionUrl}/api/AppStatus?code=${functionKey}`,
        APP_STATUS_TIMEOUT_MS,
      );
      // Only a real `true` counts; a text such as "true" does not. A null reply throws here and
      // ends in the catch.
      if (notice.ongoing !== true && notice.warning?.ongoing !== true) return emptyMaintenanceNotice;
      // The defaults come first, so members missing from the reply become empty texts while those
      // present win.
      return { ...emptyWarningNotice, ...notice, warning: notice.warning ?? emptyWarningNotice };
    } catch {
      return emptyMaintenanceNotice;
    }
  },
};
