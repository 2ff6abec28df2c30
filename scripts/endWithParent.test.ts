import { spawn } from 'node:child_process';
import { once } from 'node:events';

// Windows tells nobody that a parent is gone.
const testWithShell = process.platform === 'win32' ? test.skip : test;

testWithShell('a script ends with the shell that has started it', async () => {
  const script = `console.log('started'); setTimeout(() => {}, 100_000)`;
  // With something left to do, no shell puts the script in its own place.
  const command = `node --require ./scripts/endWithParent.js --eval "${script}"; true`;
  const shell = spawn('sh', ['-c', command]);
  await once(shell.stdout, 'data');
  shell.kill();
  // Comes once the script has let go of the output, too.
  await once(shell, 'close');
});
