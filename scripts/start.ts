import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';

/** The address under which a phone in the same network finds this computer. */
const networkAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((address) => address?.family === 'IPv4' && !address.internal)?.address ?? 'localhost';

const forBrowser = {
  command: ['expo', 'start', '--web'],
  // The browser preview behaves as a phone.
  settings: { EXPO_PUBLIC_PREVIEW_PLATFORM: 'android' },
};
const forPhone = {
  command: ['expo', 'start'],
  settings: { EXPO_PUBLIC_LOCAL_BACK_END: `http://${networkAddress()}:4400` },
};

const { command, settings } = process.argv[2] === 'phone' ? forPhone : forBrowser;
const env = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings, ...process.env };
const run = (...words: string[]) => spawn('npx', words, { stdio: 'inherit', env });

const processes = [run('tsx', 'demo-backend/main.ts'), run(...command)];
const stopAll = () => processes.forEach((each) => each.kill());
processes.forEach((each) => each.on('exit', stopAll));
process.on('SIGINT', stopAll);
