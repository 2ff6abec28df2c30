/*
 * Checks the report pages against rows that the tests take straight from the demo back end's own
 * data, so the expected counts and sums are calculated and not written out. The first two tests
 * reach their page through `openReport`, narrow the list with `choose` and compare the shown count
 * after a choice before going on. The last test tells the back end to fail or hold its replies
 * while the viewed customer changes, and checks whose figures appeared and in what order.
 */
import type { Page } from '@playwright/test';
import { dateRangeToDates, PAST_YEAR } from '@core/helpers/dateRanges';
import { formatDateDash, formatDateFull } from '@core/helpers/formatDates';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { sum } from '@core/helpers/numbers';
import { capitalGainsOf, feesOf, incomesOf } from '../demo-backend/data/profits';
import { transactionsOf } from '../demo-backend/data/transactions';
import { within } from '../demo-backend/period';
import { switchCustomer, watchOwners } from './customerSwitch';
import { inView, seen } from './inView';
import { openRoute } from './openRoute';
import { whenSettled } from './screens/whenSettled';
import { expect, signIn, test } from './test';

/**
 * Uses the app's own currency helper, so the expected text follows any change in how the app
 * writes sums.
 */
const euros = (amounts: number[]) => formatCurrency(sum(amounts), true);
/**
 * The list shows at most 20 rows at first: 45 rows give "Näytetään 20/45" and 7 rows give
 * "Näytetään 7/7".
 */
const countOf = (rows: unknown[]) => `Näytetään ${Math.min(20, rows.length)}/${rows.length}`;
const paidBy = (customerId: string) =>
  transactionsOf(customerId).filter(({ transactionSource }) => transactionSource === 'Paid');

/**
 * Expects nobody to be signed in yet. `button` is the visible name in the customer's own language,
 * and `nth(2)` is the third tab, as counting starts from zero.
 */
async function openReport(page: Page, email: string, button: string) {
  await page.goto('/');
  await signIn(page, email);
  await page.getByRole('tab').nth(2).click();
  await inView(page.getByRole('button', { name: button })).click();
}

/** Opens the panel of a filter and takes one of its choices. */
async function choose(page: Page, filter: string, choice: string, role: 'checkbox' | 'radio' = 'checkbox') {
  // Without `exact`, a name would also match longer names that contain it. The locator is looked
  // up anew at each use, so after a checkbox is ticked the button must still bear the name
  // `filter`.
  const selector = inView(page.getByRole('button', { name: filter, exact: true }));
  await selector.click();
  await inView(page.getByRole(role, { name: choice, exact: true })).click();
  // Beside the chip, which would take the choice back.
  if (role === 'checkbox') await selector.click({ position: { x: 3, y: 3 } });
}

test('filters transactions by period, portfolio, type and instrument, and opens one with its document', async ({
  page,
}) => {
  const paid = paidBy('613745');
  // No shorter period has it.
  const [wanted] = paid.slice(-1);
  // The lists below narrow one another in the same order as the filters are chosen on the page.
  // The wanted row passes each of them, so `left` holds at least that row.
  const portfolioName = wanted.portfolio?.portfolioNameForCustomer ?? '';
  const ofPortfolio = paid.filter(
    ({ portfolio }) => portfolio?.portfolioId === wanted.portfolio?.portfolioId,
  );
  const ofType = ofPortfolio.filter((row) => row.transactionTypeName === wanted.transactionTypeName);
  const left = ofType.filter(({ securityId }) => securityId === wanted.securityId);

  const settled = whenSettled(page);
  await openReport(page, 'kerttu@kovra.example', 'Näytä kaikki tapahtumat');
  await choose(page, '1 vuosi', 'Alusta asti', 'radio');
  // Waiting for each count keeps the next choice from being made on a list that hasn't changed
  // yet.
  await expect(seen(page, countOf(paid))).toBeVisible();
  await choose(page, 'Kaikki salkut', portfolioName);
  await expect(seen(page, countOf(ofPortfolio))).toBeVisible();
  await choose(page, 'Etsi tapahtumatyypin mukaan', wanted.transactionTypeName);
  await expect(seen(page, countOf(ofType))).toBeVisible();
  await choose(page, 'Etsi arvopaperin nimen mukaan', wanted.securityNameFinnish);
  await expect(seen(page, countOf(left))).toBeVisible();
  // The same sum may stand in several places, and an assertion on a locator fails when it matches
  // more than one element.
  await expect(seen(page, euros(left.map(({ value }) => value))).first()).toBeVisible();

  const [newest] = left;
  await inView(page.getByRole('button', { name: formatDateFull(newest.paymentDate) })).click();
  await expect(seen(page, formatCurrency(newest.totalValue)).first()).toBeVisible();
  // The token of the document comes by itself.
  await settled();
  // The wait starts before the press, or a quick request could be missed. It listens on the
  // context and not on the page, so it also hears a request from a new tab.
  const document = page.context().waitForEvent('request', (request) => /Confirmations/.test(request.url()));
  await inView(page.getByRole('link', { name: 'PDF-RAPORTTI' })).click();
  const { searchParams } = new URL((await document).url());
  expect(searchParams.get('transactionId')).toBe(String(newest.transactionId));
  expect(searchParams.get('token')).toBeTruthy();
});

test('shows gains, income and fees of the period that is chosen', async ({ page }) => {
  const gains = capitalGainsOf('125849');
  const [sold] = gains;
  await openReport(page, 'aino@kovra.example', 'Näytä lisää');
  // The name of the preset period moves with the calendar: during 2030 it reads "Vuosi 2029".
  await choose(page, `Vuosi ${new Date().getFullYear() - 1}`, 'Alusta asti', 'radio');
  await expect(seen(page, countOf(gains))).toBeVisible();
  await expect(seen(page, euros(gains.map(({ profit }) => profit)))).toBeVisible();
  await choose(page, 'Etsi arvopaperin nimen mukaan', sold.securityNameFinnish);
  await expect(
    seen(page, countOf(gains.filter(({ securityId }) => securityId === sold.securityId))),
  ).toBeVisible();
  await expect(seen(page, 'Keskihinta (Hank./Luov.)')).toBeVisible();

  // The instrument chosen among the gains is still chosen on this tab. Pressing its checkbox takes
  // it back, which is why the count below is that of all incomes.
  await inView(page.getByRole('tab', { name: 'Kertyneet tuotot' })).click();
  await inView(page.getByRole('checkbox', { name: sold.securityNameFinnish })).click();
  // Taking a choice back opens no panel.
  await expect(inView(page.getByRole('button', { expanded: true }))).toHaveCount(0);
  const incomes = incomesOf('125849');
  await expect(seen(page, countOf(incomes))).toBeVisible();
  await seen(page, incomes[0].securityNameFinnish).first().click();
  await expect(seen(page, 'Ennakonpidätys')).toBeVisible();

  await openRoute(page, 'ReportFee');
  await choose(page, 'Vuoden alusta', 'Alusta asti', 'radio');
  const fees = feesOf('125849');
  await expect(seen(page, countOf(fees))).toBeVisible();
  await expect(seen(page, euros(fees.map(({ fee }) => fee)))).toBeVisible();
});

/** What the report begins with: the sum of the past year. */
function yearlySumOf(customerId: string) {
  // The period is worked out at the time of the run, so the sum follows the current date.
  const [startDate, endDate] = dateRangeToDates(PAST_YEAR).map(formatDateDash);
  const rows = paidBy(customerId).filter((row) => within({ startDate, endDate })(row.transactionDate));
  // Formatted sums can hold non-breaking spaces. `\s` matches those too, so the marks end up with
  // plain spaces only.
  return euros(rows.map(({ value }) => value)).replace(/\s/g, ' ');
}

test('shows no transaction under another customer, whatever fails or comes late', async ({ page, demo }) => {
  const { misbehaviour } = demo.backend;
  const [newest] = paidBy('492967');
  // Texts by which a customer's figures are recognised. They must differ between the customers, or
  // a figure couldn't be traced to its owner.
  const marks = {
    Mikael: [yearlySumOf('492967'), formatCurrency(newest.totalValue).replace(/\s/g, ' ')],
    Greta: [yearlySumOf('700101')],
    Oskar: [yearlySumOf('700103')],
  };
  await page.goto('/');
  await signIn(page, 'mikael@kovra.example');
  await page.getByRole('button', { name: 'Mikael Strandholm' }).click();
  await page.getByRole('tab').nth(2).click();
  await inView(page.getByRole('button', { name: 'Visa alla händelser' })).click();
  await expect(seen(page, marks.Mikael[0])).toBeVisible();
  await inView(page.getByRole('button', { name: formatDateFull(newest.paymentDate) }))
    .first()
    .click();
  await expect(seen(page, marks.Mikael[1]).first()).toBeVisible();
  // Watching starts with the first customer's figures already in view, so the record begins with
  // that name.
  const owners = await watchOwners(page, marks);

  misbehaviour.rules = [{ match: 'transactions/700101/Paid', status: 500 }];
  await switchCustomer(page, 'Mikael Strandholm', 'Greta Strandholm', 2);
  await inView(page.getByRole('button', { name: 'Visa alla händelser' })).click();
  const retry = inView(page.getByRole('button', { name: 'Försök på nytt' }));
  await expect(retry).toBeVisible();

  // Greta's transactions come once Oskar is viewed.
  misbehaviour.rules = [{ match: 'transactions/700101/Paid', held: true }];
  // Set before the retry, so the end of the held request can't slip by. The dot in the pattern
  // stands for the slash in the address.
  const late = page.waitForEvent('requestfailed', (request) => /700101.Paid/.test(request.url()));
  await retry.click();
  await switchCustomer(page, 'Greta Strandholm', 'Oskar Strandholm', 2);
  await expect(seen(page, marks.Oskar[0])).toBeVisible();
  // The held request must have ended before the record is read, or the check could pass too early.
  await late;
  // The empty entry is the time when no mark was in view. Greta's name must not appear at all,
  // neither after the failure nor after the held request.
  expect(await owners.jsonValue()).toEqual(['Mikael', '', 'Oskar']);
});
