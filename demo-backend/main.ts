/*
 * Starts the demo back end on a fixed port and prints its address and the accounts to sign in
 * with.
 */
import { PASSWORD } from './accounts';
import { startDemoBackend } from './server';

const PORT = 4400;

void startDemoBackend({ port: PORT }).then(({ backend, address }) => {
  console.log(`Local back end on ${address}. Sign in with the password ${PASSWORD} as`);
  backend.accounts.forEach(({ email, about }) => console.log(`  ${email.padEnd(26)} ${about}`));
});
