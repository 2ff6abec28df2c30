import { execFileSync } from 'node:child_process';
import { EXPO_CLI } from '../scripts/expoCli';

export const APP_FOLDER = 'dist';
/** The same app, laid out as on an iPhone. */
export const IPHONE_APP_FOLDER = 'dist/iphone';

/** The app talks to whichever server it came from. */
const environment = {
  ...process.env,
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // Not the settings of whoever runs the tests.
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_PREVIEW_PLATFORM: 'android',
  EXPO_PUBLIC_RELEASE_CHANNEL: 'browser-tests',
  EXPO_PUBLIC_API_URL: '/api/mobile',
  EXPO_PUBLIC_APP_STATUS_URL: '.',
  EXPO_PUBLIC_SITE_URL: '/pages',
};

/** Builds the browser app, with other settings where they are given. */
export function exportApp(folder: string, settings: Record<string, string> = {}, ...options: string[]) {
  const command = [EXPO_CLI, 'export', '--platform', 'web', '--output-dir', folder, ...options];
  execFileSync(process.execPath, command, {
    // Errors alone: what else it prints is a list of all pictures.
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...environment, ...settings },
  });
}
