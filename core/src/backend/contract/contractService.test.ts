import { catchRequests } from '@core/http/catchRequests';
import { contractPdfList } from './contractService';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

const states = ['review', 'waiting', 'sent_for_banker_approval', 'rejected', 'signed'];
const contracts = states.map((state, id) => ({ id, state, contractName: '', creationDate: '' }));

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
