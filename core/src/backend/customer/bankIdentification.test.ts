/*
 * Checks the addresses that start a bank identification and how the configuration changes them.
 * The tests write to the shared `configStore` without setting it back, so their order counts: the
 * table has to run before `useActualTupasResult` is switched on.
 */
import * as buildFlags from '@core/config/buildFlags';
import { configStore } from '@core/config/configStore';
import { settings } from '@core/settings';
import { setOnboardingProcessIdentity } from '@core/storage/secureItems';
import {
  getTupasUrl,
  getTupasUrlChangeAccountNumber,
  getTupasUrlChangePhone,
  getTupasUrlPassword,
} from './bankIdentification';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));
jest.mock('@core/platform/releaseChannel', () => ({ releaseChannel: 'staging' }));

const START = 'clientType=mobile&debug=false';

// In the phone number "+" becomes %2B, the space %20 and "&" %26, so the number can't begin a
// parameter of its own. The account number loses its spaces, both inside and at the ends.
test.each([
  ['a new customer', getTupasUrl, `/Authentication/identification/onboarding/p1?${START}`],
  ['a forgotten password', getTupasUrlPassword, `/Authentication/identification/resetornew?${START}`],
  [
    'a new phone number',
    () => getTupasUrlChangePhone('+358 40&1'),
    `/User/phonenumber/0?phoneNumber=%2B358%2040%261&${START}`,
  ],
  [
    'a new account',
    () => getTupasUrlChangeAccountNumber(' FI21 1234 '),
    `/User/bankaccount/0?bankAccountNumber=FI211234&${START}`,
  ],
])('the address for %s', async (_, getAddress, expected) => {
  await setOnboardingProcessIdentity('p1');
  expect(await getAddress()).toBe(settings.apiUrl + expected);
});

test('a test build may ask for the real result, the mock configuration has a page of its own', async () => {
  configStore.useActualTupasResult = true;
  expect(await getTupasUrlPassword()).toMatch(/&debug=false&useActualResult=true$/);
  // The flag from above is still on, yet it leaves no trace in the mock address.
  configStore.environment = 'Mock';
  expect(await getTupasUrlPassword()).toBe(`${settings.testIdentificationUrl}?returnUrl=vantrel://`);
});

test('a local run says so, and comes back to the local app', async () => {
  // The flag is replaced on the module itself, which works because it is read anew for each
  // address.
  jest.replaceProperty(buildFlags, 'isLocal', true);
  configStore.environment = 'Test';
  expect(await getTupasUrlPassword()).toContain('&debug=true');
  configStore.environment = 'Mock';
  // Given a string, `toMatch` looks for it as plain text, so the question mark needs no escaping.
  expect(await getTupasUrlPassword()).toMatch(`?returnUrl=${settings.testIdentificationReturnUrl}`);
});
