import { execFileSync } from 'node:child_process';
import { APP_FOLDER, exportApp, exportEnvironment } from '../e2e/exportApp';
import { compareOpening } from './opening';
import { timePortfolio } from './portfolio';
import { timeSignIn } from './signingIn';
import { timeTransactions } from './transactions';

const EMPTY_APP_FOLDER = 'dist/empty';

function exportEmptyApp() {
  execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', EMPTY_APP_FOLDER], {
    stdio: 'inherit',
    env: { ...exportEnvironment, EXPO_OVERRIDE_METRO_CONFIG: 'bench/metro.config.js' },
  });
}

const ms = (value: number) => `${Math.round(value)} ms`;
const ratio = (value: number, reference: number) => (value / reference).toFixed(2);

async function run() {
  exportApp();
  exportEmptyApp();

  const opening = await compareOpening(APP_FOLDER, EMPTY_APP_FOLDER);
  console.log(`Opening to sign-in: ${ms(opening.app)}, an empty app ${ms(opening.empty)}`);
  console.log(`  ratio ${ratio(opening.app, opening.empty)}, wanted 1.5 or less`);

  const signIn = await timeSignIn(APP_FOLDER);
  console.log(
    `Sign-in to a filled home tab: ${ms(signIn.filled)}, its longest chain of replies ${ms(signIn.replies)}`,
  );
  console.log(`  ratio ${ratio(signIn.filled, signIn.replies)}, wanted 1.5 or less`);

  const portfolio = await timePortfolio(APP_FOLDER);
  console.log(`Portfolio tab of the largest customer: ${ms(portfolio.opening)}, wanted 300 ms or less`);
  console.log(`  longest frame while the period changes ${ms(portfolio.periodFrame)}, wanted 50 ms or less`);
  console.log(`  longest frame while the cursor moves ${ms(portfolio.cursorFrame)}, wanted 50 ms or less`);

  const transactions = await timeTransactions(APP_FOLDER);
  console.log(
    `First of ${transactions.rows} transactions after their reply: ${ms(transactions.firstRows)}, wanted 300 ms or less`,
  );
  console.log(
    `  new rows and sums after pressing a filter ${ms(transactions.filter)}, wanted 100 ms or less`,
  );
}

void run();
