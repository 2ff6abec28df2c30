import { installSecureRandom } from '@core/platform/secureRandom';

installSecureRandom();

// Loaded after the line above, which an import would not wait for.
// eslint-disable-next-line @typescript-eslint/no-require-imports
require('./start');
