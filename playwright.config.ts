import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

const PHONE = { width: 360, height: 740 };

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
    timezoneId: 'Europe/Helsinki',
    trace: 'retain-on-failure',
    actionTimeout: 30_000,
  },
});
