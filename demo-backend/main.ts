import { PASSWORD } from './accounts';
import { startDemoBackend } from './server';

const PORT = 4400;

const { backend, address } = await startDemoBackend({ port: PORT });
console.log(`Local back end on ${address}. Sign in with the password ${PASSWORD} as`);
backend.accounts.forEach(({ email, about }) => console.log(`  ${email.padEnd(26)} ${about}`));
