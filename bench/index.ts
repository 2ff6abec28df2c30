/*
 * Exports the app and an empty one, then measures the start, the opening, the sign-in and the
 * heavier screens, and prints each timing beside its target. The exports come first because the
 * measurements read their folders. The measurements are awaited one by one, so that they do not
 * compete for the machine. The targets are only printed: a figure that misses one does not stop
 * the run.
 */
import { exportApp } from '../e2e/exportApp';
import { timeForecast } from './forecast';
import { compareOpening } from './opening';
import { timePortfolio } from './portfolio';
import { timeSignIn, TWO_REPLIES_MS } from './signingIn';
import { readStart } from './start';
import { timeTransactions } from './transactions';

const APP_FOLDER = 'dist/measured';
const EMPTY_APP_FOLDER = 'dist/empty';

/**
 * Rounds to whole milliseconds, so 50.4 is printed as `50 ms`.
 */
const ms = (value: number) => `${Math.round(value)} ms`;
const ratio = (value: number, reference: number) => (value / reference).toFixed(2);

async function run() {
  // `readStart` finds the modules in the `.map` file beside each script, so it would fail without
  // the source maps.
  exportApp(APP_FOLDER, {}, '--source-maps');
  // The override swaps in the Metro configuration of the empty app, the yardstick for opening.
  exportApp(EMPTY_APP_FOLDER, { EXPO_OVERRIDE_METRO_CONFIG: 'bench/metro.config.js' });

  const start = readStart(APP_FOLDER);
  console.log(`The start loads ${Math.round(start.bytes / 1024)} kB of code`);
  start.strayAreas.forEach(({ area, modules }) => {
    console.log(`  ${area} has crept into it, with ${modules.length} modules such as ${modules[0]}`);
  });

  const opening = await compareOpening(APP_FOLDER, EMPTY_APP_FOLDER);
  console.log(`Opening to sign-in: ${ms(opening.app)}, an empty app ${ms(opening.empty)}`);
  console.log(`  ratio ${ratio(opening.app, opening.empty)}, wanted 2.3 or less`);

  const signIn = await timeSignIn(APP_FOLDER);
  console.log(`Sign-in to a filled home tab: ${ms(signIn)}, two replies ${ms(TWO_REPLIES_MS)}`);
  // The reference is 200 ms, so 2.7 allows 540 ms.
  console.log(`  ratio ${ratio(signIn, TWO_REPLIES_MS)}, wanted 2.7 or less`);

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

  const forecastFrame = await timeForecast(APP_FOLDER);
  console.log(
    `Forecast of a proposal: longest frame while its sliders move ${ms(forecastFrame)}, wanted 50 ms or less`,
  );
}

void run();
