/*
 * Answers the version and maintenance queries with fixed values after a wait of 100 ms each: the
 * current and the required version are equal, and neither the maintenance nor its warning is
 * ongoing.
 */
import { wait } from '@core/helpers/wait';
import type { MaintenanceNotice } from './version';
import type { VersionApi } from './versionApi';

const paragraph =
  'Palvelumme ovat tilapäisesti poissa käytöstä huoltokatkon vuoksi. Pahoittelemme tästä aiheutuvaa haittaa.';

export const versionApiMock: VersionApi = {
  async appVersion() {
    await wait(100);
    return { currentVersion: '1.28.2', requiredVersion: '1.28.2' };
  },

  async maintenance() {
    await wait(100);
    const notice = {
      ongoing: false,
      header: 'Huoltokatko',
      paragraph,
      warning: { ongoing: false, header: 'Varoitus', paragraph },
    };
    return notice as MaintenanceNotice;
  },
};
