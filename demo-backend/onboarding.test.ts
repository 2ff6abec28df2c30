/*
 * Takes a new customer from registration to the first full sign-in, with the app's own services
 * talking to a demo back end. The one test is a single long path: its steps lean on what earlier
 * ones have left in the stores and in the back end, so their order matters.
 */
import { authentication } from '@core/backend/authentication/authenticationService';
import { createContract } from '@core/backend/contract/contractService';
import { customers } from '@core/backend/customer/customerService';
import { questionStore } from '@core/stores/questionStore';
import { wire } from '../src/wiring';
import { connectApp } from './connectApp';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

let demo: Awaited<ReturnType<typeof connectApp>>;

beforeAll(async () => {
  wire();
  demo = await connectApp();
});
afterAll(() => demo.stop());

test('whoever registers becomes a customer of their own, some time after the signing', async () => {
  const credentials = { email: 'ilona@uusi.example', password: 'uusi-salasana' };
  await authentication.startOnboardingProcess();
  expect(await authentication.doRegistration(credentials)).toEqual({ success: true });
  // The password is right already, but until the contract is signed the answer is EXPIRED.
  expect(await authentication.signIn(credentials.email, credentials.password)).toMatchObject({
    error: 'EXPIRED',
  });

  const person = await customers.getTupasCustomer();
  expect(person?.fullName).toBe('Ilona Vastamaa');
  questionStore.customer.phone = '+358000000077';
  const { response } = await createContract();
  // Has to come before the check, which reads the code that was sent last.
  await authentication.sendVerificationSms(response!.smsConfirmationId!);
  await authentication.checkVerificationCode(
    response!.smsConfirmationId!,
    demo.backend.smsCodes.lastCode,
    false,
  );

  // The customer is not there at once: two polls meet a CONFLICT and the third succeeds, so an
  // extra poll would upset the count.
  const poll = () => customers.pollCustomer(person!.customerId);
  expect(await poll()).toMatchObject({ error: 'CONFLICT' });
  expect(await poll()).toMatchObject({ error: 'CONFLICT' });
  const customer = { fullName: 'Ilona Vastamaa', phone: '+358000000077' };
  expect(await poll()).toMatchObject({ success: true, response: customer });
  expect(await authentication.signIn(credentials.email, credentials.password)).toEqual({ success: true });
});
