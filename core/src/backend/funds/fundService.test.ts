/*
 * Sends both kinds of preview through the service with requests caught, and compares the query
 * strings.
 */
import { catchRequests } from '@core/http/catchRequests';
import { appStore } from '@core/stores/appStore';
import { fundProposition } from './fundService';

// The service reads the identity from secure storage, so the web variant stands in for it.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

test('the preview of a purchase knows nothing of the last withdrawal', async () => {
  Object.assign(appStore, { fundId: 'KOVEUR', newInvestment: 300, newWithdrawal: 40 });
  // The flag stays set during both calls, yet only the sale may send it. The amount 12 appears in
  // neither query.
  appStore.withdrawal = { amount: 12, sellEverything: true, whytoRedeem: '' };
  const requests = catchRequests();
  await fundProposition('Buy');
  await fundProposition('Sell');
  expect(requests.map(({ url }) => url.split('?')[1])).toEqual([
    'ticker=KOVEUR&value=300&orderType=Buy&sellEverything=false',
    'ticker=KOVEUR&value=40&orderType=Sell&sellEverything=true',
  ]);
});
