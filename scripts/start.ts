import { spawn } from 'node:child_process';

const environment = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // The browser preview behaves as a phone.
  EXPO_PUBLIC_PREVIEW_PLATFORM: process.env.EXPO_PUBLIC_PREVIEW_PLATFORM ?? 'android',
};

const run = (...command: string[]) => spawn('npx', command, { stdio: 'inherit', env: environment });

const processes = [run('tsx', 'demo-backend/main.ts'), run('expo', 'start', '--web')];
const stopAll = () => processes.forEach((each) => each.kill());
processes.forEach((each) => each.on('exit', stopAll));
process.on('SIGINT', stopAll);
