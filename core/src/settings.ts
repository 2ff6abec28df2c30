import { Platform } from 'react-native';
import { isProd } from './config/buildFlags';
import { developmentHost } from './platform/developmentHost';

const LOCAL_BACK_END = `http://${developmentHost}:4400`;

const hasLocalBackEnd = __DEV__ || Platform.OS === 'web';

/** Development runs and the browser preview fall back to the local back end. A phone's build has none around it. */
function setting(name: string, value: string | undefined, localValue: string): string {
  if (value) return value;
  if (isProd || !hasLocalBackEnd) throw new Error(`The setting ${name} is missing from this build.`);
  return localValue;
}

/**
 * The deployment settings, read here and nowhere else. The bundler replaces each `process.env.EXPO_PUBLIC_…`
 * by its value at build time, so every name has to stand written out.
 */
export const settings = {
  apiUrl: setting('EXPO_PUBLIC_API_URL', process.env.EXPO_PUBLIC_API_URL, `${LOCAL_BACK_END}/api/mobile`),
  appUrl: setting('EXPO_PUBLIC_APP_URL', process.env.EXPO_PUBLIC_APP_URL, 'http://localhost:8081'),
  appStatusUrl: setting('EXPO_PUBLIC_APP_STATUS_URL', process.env.EXPO_PUBLIC_APP_STATUS_URL, LOCAL_BACK_END),
  appStatusKey: setting('EXPO_PUBLIC_APP_STATUS_KEY', process.env.EXPO_PUBLIC_APP_STATUS_KEY, 'local'),
  appStorePage: setting(
    'EXPO_PUBLIC_APP_STORE_PAGE',
    process.env.EXPO_PUBLIC_APP_STORE_PAGE,
    `${LOCAL_BACK_END}/pages/app-store`,
  ),
  playStorePage: setting(
    'EXPO_PUBLIC_PLAY_STORE_PAGE',
    process.env.EXPO_PUBLIC_PLAY_STORE_PAGE,
    `${LOCAL_BACK_END}/pages/play-store`,
  ),
  /** The service's public web site: news, documents and forms. */
  publicSiteUrl: setting('EXPO_PUBLIC_SITE_URL', process.env.EXPO_PUBLIC_SITE_URL, `${LOCAL_BACK_END}/pages`),
  customerServicePhone: setting(
    'EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE',
    process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_PHONE,
    '+358 00 000 0000',
  ),
  customerServiceEmail: setting(
    'EXPO_PUBLIC_CUSTOMER_SERVICE_EMAIL',
    process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_EMAIL,
    'asiakaspalvelu@kovra.example',
  ),
  customerServiceMessageUrl: setting(
    'EXPO_PUBLIC_CUSTOMER_SERVICE_MESSAGE_URL',
    process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_MESSAGE_URL,
    `${LOCAL_BACK_END}/pages/tunnistus/UI/Login?locale=fi`,
  ),
  /** Stands in for the bank identification pages while the mock back end is in use. */
  testIdentificationUrl:
    process.env.EXPO_PUBLIC_TEST_IDENTIFICATION_URL || `${LOCAL_BACK_END}/pages/identification`,
  /** Where that page returns to in a local development run. */
  testIdentificationReturnUrl: process.env.EXPO_PUBLIC_TEST_IDENTIFICATION_RETURN_URL || 'vantrel://',
  /** Fills the password field while the mock back end is in use. */
  mockPassword: process.env.EXPO_PUBLIC_MOCK_PASSWORD || 'mock-password',
  sampleDocumentUrl: process.env.EXPO_PUBLIC_SAMPLE_DOCUMENT_URL || `${LOCAL_BACK_END}/pages/sample.pdf`,
  /** Sign-in data that is refused without a request. Absent, they match nothing. */
  rejectedTestEmail: process.env.EXPO_PUBLIC_REJECTED_TEST_EMAIL || null,
  rejectedTestPassword: process.env.EXPO_PUBLIC_REJECTED_TEST_PASSWORD || null,
};
