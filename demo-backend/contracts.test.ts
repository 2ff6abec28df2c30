/*
 * Drives the app's services and stores against a demo back end and checks contracts, fund orders
 * and the questionnaire as a customer meets them. Set-up wires the app, connects it and signs in
 * one customer, whose session the first three tests share together with the stores. The last group
 * signs in other customers, so it belongs at the end. Renewing a contract and ordering a fund both
 * end in the same confirmation by SMS code.
 */
import { authentication } from '@core/backend/authentication/authenticationService';
import {
  contractPdfList,
  loadBasicInfo,
  loadForcedKnowledge,
  updateContract,
} from '@core/backend/contract/contractService';
import { createFundOrder } from '@core/backend/funds/fundService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { wire } from '../src/wiring';
import { PASSWORD } from './accounts';
import { connectApp } from './connectApp';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  wire();
  demo = await connectApp();
  await authentication.signIn('aino@kovra.example', PASSWORD);
});
afterAll(() => demo.stop());

/**
 * The code is read from the back end after the sending has been awaited, so it belongs to this
 * request and not to an earlier one.
 */
async function confirm(requestId: string | null | undefined) {
  await authentication.sendVerificationSms(requestId!);
  return authentication.checkVerificationCode(requestId!, demo.backend.smsCodes.lastCode, false);
}

const contractNames = async () =>
  (await contractPdfList(appStore.customerId, true)).response?.map(({ contractName }) => contractName);

test('a renewed contract holds once its code is confirmed', async () => {
  expect(await loadBasicInfo()).toEqual({ success: true });
  expect(await loadForcedKnowledge()).toEqual({ success: true });
  expect(questionStore.monthlyForeignMoneyTransfersCountry.map(({ code }) => code)).toEqual(['SE', 'EE']);
  questionStore.customer.profession = 'Muusikko';
  const before = await contractNames();

  const { response } = await updateContract();
  // The update alone must not change the list; the new contract appears only after the
  // confirmation below.
  expect(await contractNames()).toEqual(before);
  expect(await confirm(response?.smsConfirmationId)).toEqual({ success: true });
  expect(await contractNames()).toEqual(['Perustietolomake', ...(before ?? [])]);
  // Loading again replaces what the test itself wrote into the store, so the profession must have
  // come back from the back end.
  await loadBasicInfo();
  expect(questionStore.customer).toMatchObject({ profession: 'Muusikko', lastName: 'Saarivirta' });
});

test('a load that fails half-way leaves the questionnaire as it was', async () => {
  // Kept by reference: toBe below would fail even for an equal copy.
  const { customer } = questionStore;
  const body = { customer: { firstName: 'Joku' }, basicInfo: {} };
  demo.backend.misbehaviour.rules.push({ match: '/V2/basicInfo/', body, times: 1 });
  expect(await loadBasicInfo()).toEqual({ success: false, error: 'NETWORK' });
  expect(questionStore.customer).toBe(customer);
});

test('a fund order is open once its code is confirmed', async () => {
  await appStore.fetchOrders();
  const before = appStore.openOrders.length;
  // The same fields serve as the order sent; the type goes out as BUY and is listed as Buy.
  const order = { securityId: 'KOVEUR', amount: 500, isRecurring: false, customerId: appStore.customerId };
  const { response } = await createFundOrder({ ...order, orderType: 'BUY' });
  await confirm(response?.smsConfirmationId);
  await appStore.fetchOrders();
  expect(appStore.openOrders).toHaveLength(before + 1);
  expect(appStore.openOrders.at(-1)).toMatchObject({
    amount: 500,
    securityName: 'Kovra Eurooppa',
    orderType: 'Buy',
  });
});

test.each([
  ['raakel', '', ''],
  ['konsta', 'SomeExperience', ''],
  ['kerttu', 'SomeExperience', 'StableReturns'],
])('%s opens the questionnaire with what was answered before', async (name, experience, goal) => {
  await authentication.signIn(`${name}@kovra.example`, PASSWORD);
  expect(await loadBasicInfo()).toEqual({ success: true });
  expect(questionStore.answers).toMatchObject({
    investmentExperience: experience,
    investmentGoals: goal,
  });
});
