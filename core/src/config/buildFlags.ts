import { releaseChannel } from '@core/platform/releaseChannel';

/** A local development run. */
export const isLocal = releaseChannel === null;
export const isProd = releaseChannel?.includes('prod') ?? false;
export const isStg = false;
/** Hands the stores to the page, which no build for people may do. */
export const isBrowserTest = releaseChannel === 'browser-tests';

export function getEnvironment(): string {
  if (releaseChannel === null) return 'development';
  return isProd ? 'production' : releaseChannel;
}
