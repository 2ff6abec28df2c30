/*
 * Checks that toFund drops distribution entries whose percentage is absent or null and keeps a
 * numeric one, 97.5, unchanged.
 */
import { type Fund, toFund } from './fund';

test('leaves out an asset class whose share the back end does not tell', () => {
  const [bonds, shares, cash] = [{ id: 'B' }, { id: 'A', percentage: 97.5 }, { id: 'C', percentage: null }];
  const fund = toFund({ ticker: 'KOVEUR', assetClassDistribution: [bonds, shares, cash] } as Fund);
  expect(fund.assetClassDistribution).toEqual([shares]);
});
