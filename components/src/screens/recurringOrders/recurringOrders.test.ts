/*
 * Checks how totalSavings treats repeated and unknown tickers.
 */
import { appStore } from '@core/stores/appStore';
import { totalSavings } from './RecurringOrderList';

// 1000 + 50 = 1050: the second KOVEUR falls away, and UNKNOWN adds nothing.
test('two savings into one fund do not double what it is worth', () => {
  const items = [
    { ticker: 'KOVEUR', marketValue: 1000 },
    { ticker: 'KOVPOH', marketValue: 50 },
  ];
  Object.assign(appStore, { portfolioList: [{ portfolioType: 'consultative', assetClasses: [{ items }] }] });
  expect(totalSavings(['KOVEUR', 'KOVPOH', 'KOVEUR', 'UNKNOWN'])).toBe(1050);
});
