/*
 * Checks how sign-in replies become logins and customer records, above all where members are
 * empty, null or of another type than expected.
 */
import { toCustomer } from '@core/backend/customer/customer';
import { cannedCustomers } from './cannedCustomers';
import { toLogin } from './login';

test('an empty sign-in reply gives a person whose onboarding is under way, without a token', () => {
  // The clock is frozen because an expiry of 0 is replaced by the present time plus 300 seconds:
  // 1,700,000,000 + 300 = 1,700,000,300.
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  expect(toLogin({ expiresOn: 0, lastUsedLanguage: null })).toEqual({
    identity: {
      accessToken: '',
      refreshToken: '',
      expiresOn: 1_700_000_300,
      tokenType: 'Bearer',
      customerId: 492967,
    },
    customer: { accountType: 'Person', isDigiCustomer: true, isCustomer: false, customerAuthorizations: [] },
    twoFactor: { isTwoFactor: false, twoFactorId: '' },
    isOnboardingInProgress: undefined,
    lastUsedLanguage: '',
  });
  jest.useRealTimers();
});

test('a customer record carries numbers and flags, and empties where the reply has none', () => {
  // The id comes as text and has to leave as a number, while the nulls become an empty string and
  // false.
  const reply = { ...cannedCustomers[125849], customerId: '125849', iban: null, incompetent: null };
  expect(toCustomer({ ...reply, representativeType: 'Representative' })).toMatchObject({
    customerId: 125849,
    bankAccountNumber: '',
    incompetent: false,
    isRepresentative: true,
    customerAuthorizations: [],
  });
  expect(toCustomer({ ...reply, representativeType: 'Other' }).isRepresentative).toBe(false);
});

test('an odd entry among the customers one may act for costs only itself', () => {
  // The null entry has to vanish without taking the valid one after it along.
  const customerAuthorizations = [null, { id: '700101', name: 'Greta Strandholm' }];
  const { customer } = toLogin({ customer: cannedCustomers[492967], customerAuthorizations });
  expect(customer.customerAuthorizations).toEqual([customerAuthorizations[1]]);
});
