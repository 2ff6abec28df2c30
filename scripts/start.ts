/*
 * Starts Expo for the app or, with the argument gallery, for the gallery, once its port has proved
 * free. The app also gets the demo back end, which runs inside this process and so ends with it.
 * Expo runs as a child process.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { PASSWORD } from '../demo-backend/accounts';
import { startDemoBackend } from '../demo-backend/server';
import { EXPO_CLI } from './expoCli';

const BACK_END_PORT = 4400;

/** In a browser the app behaves as on a phone. */
const app = { port: 8081, settings: { EXPO_PUBLIC_PREVIEW_PLATFORM: 'android' } };
const gallery = { port: 8090, settings: { EXPO_OVERRIDE_METRO_CONFIG: 'gallery/metro.config.js' } };

async function serveBackend() {
  const { backend, address } = await startDemoBackend({ port: BACK_END_PORT });
  backend.smsCodes.print = (code) => console.log(`SMS code: ${code}`);
  console.log(`Local back end on ${address}. Sign in with the password ${PASSWORD} as`);
  backend.accounts.forEach(({ email, about }) => console.log(`  ${email.padEnd(26)} ${about}`));
}

/** Expo would offer another port, to which the bank's pages don't lead back. */
async function ensureFree(port: number) {
  // A taken port makes the server emit an error, which once turns into a rejection, so start()
  // stops before anything is served.
  const server = createServer().listen(port);
  await once(server, 'listening');
  server.close();
}

/** Serves browsers and phones. Whatever ends this process or Expo's ends both. */
function serveExpo({ port, settings }: typeof app | typeof gallery) {
  // The shell's variables come last in env and so win over these settings.
  const expo = spawn(process.execPath, [EXPO_CLI, 'start', '--port', `${port}`], {
    stdio: 'inherit',
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...settings, ...process.env },
  });
  // An Expo ended by a signal has no exit code; that counts as 0.
  expo.on('exit', (code) => process.exit(code ?? 0));
  // Listening for a signal takes away Node's own exit on it, so this process stays until Expo has
  // ended.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => expo.kill(signal));
}

async function start() {
  const served = process.argv[2] === 'gallery' ? gallery : app;
  await ensureFree(served.port);
  if (served === app) await serveBackend();
  serveExpo(served);
}

start().catch((error) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${error.port} is taken.` : error);
  process.exit(1);
});
