import { defineConfig } from '@playwright/test';

const PHONE = { width: 360, height: 740 };

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/prepare.ts',
  fullyParallel: true,
  workers: 4,
  retries: 0,
  reporter: [['list']],
  use: { viewport: PHONE, locale: 'fi-FI', timezoneId: 'Europe/Helsinki', trace: 'retain-on-failure' },
});
