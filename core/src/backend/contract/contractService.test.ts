/*
 * Tests the contract service against caught requests: which contract states are listed for whom,
 * and that loaded data are dropped once another customer is being viewed.
 */
import type { Customer } from '@core/backend/customer/customer';
import { catchRequests } from '@core/http/catchRequests';
import { appStore } from '@core/stores/appStore';
import { contractPdfList, loadBasicInfo, loadForcedKnowledge } from './contractService';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

const states = ['review', 'waiting', 'sent_for_banker_approval', 'rejected', 'signed'];
const contracts = states.map((state, id) => ({ id, state, contractName: '', creationDate: '' }));

// The state "waiting" tells the two rules apart. It is not among the hidden states, so a private
// customer sees it, and not among the shown ones, so others don't.
test.each([
  ['a private customer', true, contracts, ['review', 'waiting', 'signed']],
  ['anybody else', false, contracts, ['review', 'signed']],
  ['a customer without any', true, '', []],
])('the contracts shown to %s', async (_, isPrivate, body, expected) => {
  catchRequests(() => ({ body }));
  const { success, response } = await contractPdfList(1, isPrivate);
  expect(success).toBe(true);
  expect(response?.map(({ state }) => state)).toEqual(expected);
});

test.each(Object.entries({ loadBasicInfo, loadForcedKnowledge }))(
  'what %s brings after a switch of customers is dropped',
  async (_, load) => {
    appStore.setCustomer({ customerId: 1 } as Customer);
    // The switch happens while the reply is being made: after the service has noted customer 1,
    // and before it compares that number with the store.
    catchRequests(() => {
      appStore.setCustomerId(2);
      return { body: { customer: {}, basicInfo: { privateCustomerMonetaryTransactionsInKovra: {} } } };
    });
    expect(await load()).toEqual({ success: false, error: 'CONFLICT' });
  },
);
