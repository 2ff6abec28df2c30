import { settings } from '@core/settings';
import { getEnvironment, isLocal, isProd, isStg } from './buildFlags';
import { configStore } from './configStore';

const LOCAL_APP_URL = 'http://localhost:8081';

export interface AppConfig {
  /** The web version of the app, for referral links. */
  appUrl: string;
  /** Ends in "/api/mobile", without a trailing slash. */
  apiUrl: string;
  environment: string;
  testMode: boolean;
  useDevTupas: boolean;
  useMockAPI: boolean;
  useActualTupasResult: boolean;
  azureFunctionUrl: string;
  functionKey: string;
  adminGroup: string;
}

const productionConfig: AppConfig = {
  appUrl: settings.appUrl,
  apiUrl: settings.apiUrl,
  environment: getEnvironment(),
  testMode: false,
  useDevTupas: false,
  useMockAPI: false,
  useActualTupasResult: isProd,
  azureFunctionUrl: settings.appStatusUrl,
  functionKey: settings.appStatusKey,
  adminGroup: isProd ? '' : 'pm-user-dev',
};

/** Read anew for each request, so that a change of the saved environment takes effect with the next one. */
export function getConfig(): AppConfig {
  if ((isProd || configStore.environment === 'Prod') && !isStg) return productionConfig;
  const useMockAPI = configStore.environment === 'Mock';
  return {
    ...productionConfig,
    appUrl: isLocal ? LOCAL_APP_URL : settings.appUrl,
    testMode: true,
    useDevTupas: useMockAPI,
    useMockAPI,
    useActualTupasResult: false,
  };
}

export const isLocalMock = () => isLocal && getConfig().useMockAPI;
