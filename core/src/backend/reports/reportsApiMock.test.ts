/*
 * Checks that the mock's portfolio and yield history agree when both are fetched together, twice
 * in a row.
 */
import { TEST_CUSTOMER_ID } from '@core/backend/authentication/testCustomers';
import { reportsApiMock } from './reportsApiMock';

test('the gain in euros follows the history, which goes on with each refresh', async () => {
  const refresh = () =>
    Promise.all([
      reportsApiMock.fetchPortfolio(TEST_CUSTOMER_ID, ''),
      reportsApiMock.fetchYieldHistory(TEST_CUSTOMER_ID, ''),
    ]);
  // The first refresh adds no point to the series; the second adds one.
  await refresh();
  const [{ marketValue, marketValueChange }, { timeSerieItems }] = await refresh();
  const [first, last] = [timeSerieItems[0].value, timeSerieItems[timeSerieItems.length - 1].value];
  // With a market value of 300 and an index going from 100 to 150, the gain is 300 * 50 / 150 =
  // 100.
  expect(marketValueChange.total).toBeCloseTo((marketValue * (last - first)) / last);
});
