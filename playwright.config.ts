import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

const PHONE = { width: 360, height: 740 };
const TIME_ZONE = 'Europe/Helsinki';

// The tests and their back end count the same days as the pages, wherever the machine stands.
process.env.TZ = TIME_ZONE;

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/prepare.ts',
  fullyParallel: true,
  // A browser and its back end keep two cores busy.
  workers: Math.ceil(availableParallelism() / 2),
  // Small machines need the time. Only a test that fails takes it all.
  timeout: 180_000,
  expect: { timeout: 20_000 },
  retries: 0,
  reporter: [['list']],
  use: {
    viewport: PHONE,
    locale: 'fi-FI',
    timezoneId: TIME_ZONE,
    trace: 'retain-on-failure',
    actionTimeout: 30_000,
  },
});
