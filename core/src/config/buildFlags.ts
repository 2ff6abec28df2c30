import { releaseChannel } from '@core/platform/releaseChannel';

/** A local development run. */
export const isLocal = releaseChannel === null;
export const isProd = releaseChannel?.includes('prod') ?? false;
export const isStg = false;

export function getEnvironment(): string {
  if (releaseChannel === null) return 'development';
  return isProd ? 'production' : releaseChannel;
}
