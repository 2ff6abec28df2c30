/*
 * Checks the figures, documents and report orders of the demo customers, partly on the back end's
 * data directly and partly through the app's services. The app is signed in once as Mikael, and
 * the tests up to the last one rely on that. The last one signs in as Kerttu, so a test that needs
 * Mikael has to stand before it.
 */
import { toPortfolioChartProps } from '@components/screens/portfolio/chart/yieldSeries';
import { openContract } from '@components/screens/reports/documents/openDocument';
import { authentication } from '@core/backend/authentication/authenticationService';
import {
  getFilteredPositions,
  getReportOrders,
  removeReportOrder,
} from '@core/backend/reports/reportsService';
import { FROM_BEGINNING, PAST_MONTH, PAST_YEAR, YEAR_TO_DATE } from '@core/helpers/dateRanges';
import { sum } from '@core/helpers/numbers';
import { openInAppBrowser } from '@core/platform/inAppBrowser';
import { getIdentity, setIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { wire } from '../src/wiring';
import { createCustomers, PASSWORD } from './accounts';
import { reportPackages } from './areas/reportPackages';
import { connectApp } from './connectApp';
import { archiveOf } from './data/archive';
import { startingContracts } from './data/contracts';
import { portfoliosOf, positionsOf, seriesOf } from './data/portfolios';
import { transactionsOf } from './data/transactions';

// The mock opens nothing but remembers the address it was called with.
jest.mock('@core/platform/inAppBrowser');
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  wire();
  demo = await connectApp();
  await authentication.signIn('mikael@kovra.example', PASSWORD);
});
afterAll(() => demo.stop());

test('nothing of the customers whom one person may view passes for anything of another', () => {
  const ids = appStore.customer.customerAuthorizations.map(({ id }) => id);
  expect(ids).toHaveLength(4);
  // Gathers values, ids and the whole archive as text from the four customers in one list. A set
  // drops duplicates, so the sizes agree only if no mark occurs twice.
  const marks = ids.flatMap((id) => [
    positionsOf(id).marketValue.value,
    ...portfoliosOf(id).map((portfolio) => portfolio.id),
    ...transactionsOf(id).map(({ transactionId }) => transactionId),
    ...startingContracts(id).map((contract) => contract.id),
    JSON.stringify(archiveOf(id)),
  ]);
  expect(new Set(marks).size).toBe(marks.length);
});

test.each([...createCustomers()].map(([id, { fullName }]) => [fullName, id]))(
  'each gain of %s in euros is what the percentage beside it has brought',
  (_, id) => {
    const { marketValue, marketValueChange } = positionsOf(id);
    const gainOver = (scale: string) => {
      const { marketValueChangePercent: percent } = toPortfolioChartProps(seriesOf(id), scale);
      // Works back from the value now to the gain: 110 after a rise of 10 percent gives 110 × 10 /
      // 110, which is 10. The percentage comes from the same function that feeds the chart.
      return expect.closeTo((marketValue.value * percent) / (100 + percent));
    };
    expect(marketValueChange).toEqual({
      oneMonth: gainOver(PAST_MONTH),
      oneYear: gainOver(PAST_YEAR),
      yearToDate: gainOver(YEAR_TO_DATE),
      total: gainOver(FROM_BEGINNING),
    });
  },
);

test('a report order belongs to the customer it is about, and goes under the name of who ordered it', async () => {
  const greta = 700101;
  const { response: [order] = [] } = await getReportOrders(greta);
  expect(order).toMatchObject({ customerId: '492967', targetCustomerId: String(greta) });
  // The customer whom the order is about cannot remove it, while the one who ordered it can. The
  // refusal is tried first, as the order is gone after the success.
  expect(await removeReportOrder(greta, order.id!)).toMatchObject({ success: false });
  expect(await removeReportOrder(Number(order.customerId), order.id!)).toMatchObject({ success: true });
  expect(reportPackages(demo.backend).some(({ id }) => id === order.id)).toBe(false);
});

test('a document opens also from a screen that has outlasted the access token', async () => {
  const identity = await getIdentity();
  // An expiry of 1 lies far in the past, so the app has to renew the token before it builds the
  // address.
  await setIdentity({ ...identity, accessToken: 'expired', expiresOn: 1 } as never);
  await openContract(1, appStore.customerId);
  const [[address]] = jest.mocked(openInAppBrowser).mock.calls;
  const token = new URL(address).searchParams.get('token')!;
  // Finds an account only for a token that is known and still lasts, so the one in the address
  // cannot be the expired one.
  expect(demo.backend.sessions.accountOf(token)?.email).toBe('mikael@kovra.example');
});

test('the portfolios of a customer can be looked at one by one', async () => {
  await authentication.signIn('kerttu@kovra.example', PASSWORD);
  // Without ids it gives the value of the whole, against which the sum of the parts is checked.
  const valueOf = async (...portfolioIds: string[]) =>
    (await getFilteredPositions(appStore.customerId, portfolioIds, '', '', '', '', '')).marketValue;
  const values = await Promise.all(portfoliosOf('613745').map(({ id }) => valueOf(id)));
  // Three different values show that the filter tells the portfolios apart.
  expect(new Set(values).size).toBe(3);
  expect(sum(values)).toBeCloseTo(await valueOf());
  expect(appStore.portfolioList.map(({ portfolioType }) => portfolioType)).toEqual([
    'discretionary',
    'consultative',
  ]);
});
