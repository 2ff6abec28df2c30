/*
 * Plays the authentication back end from canned customers, with short waits in place of the
 * network. A sign-in picks a customer by e-mail address and notes the id in the app store, from
 * where a later refresh without an address finds the same person. Certain addresses and one code
 * bring about failures on purpose. Replies go through the same toLogin and toIdentity as real
 * ones, so the screens get the same shapes.
 */
import { TeapotError } from '@core/http/errors';
import { wait } from '@core/helpers/wait';
import { appStore } from '@core/stores/appStore';
import type { AuthenticationApi, CodeCheck } from './authenticationApi';
import { cannedAuthorizations, cannedCustomers } from './cannedCustomers';
import type { CustomerReply } from '@core/backend/customer/customer';
import { type Login, type LoginReply, toIdentity, toLogin } from './login';
import { TEST_CUSTOMER_ID } from './testCustomers';

/**
 * No canned customer has this address, so an administrator's sign-in falls back to the default
 * customer.
 */
const ADMINISTRATOR_EMAIL = 'admin@kovra.example';
const TEAPOT_EMAIL = 'teapot@kovra.example';
const FAILING_EMAIL = 'virhe@kovra.example';
const SAMPLE_EMAIL = 'aino@kovra.example';
const WRONG_CODE = '4713';

/**
 * A copy, so that clearing the contract date in registrationExisting leaves the shared table as it
 * was.
 */
const cannedCustomer: CustomerReply = { ...cannedCustomers[TEST_CUSTOMER_ID] };

/**
 * Expires 86,400 seconds, one day, after this module was loaded, in epoch seconds like a real
 * reply.
 */
const cannedLogin: LoginReply = {
  token: 'mock-token',
  refreshToken: 'mock-refresh-token',
  expiresOn: Math.round(Date.now() / 1000) + 24 * 60 * 60,
  customerId: TEST_CUSTOMER_ID,
  customer: cannedCustomer,
  isTwoFactor: false,
  isOnboardingInProgress: false,
  isSuccess: true,
};

/** A sign-in by e-mail is remembered, so that a later one without it gives the same customer. */
function findCustomer(email?: string): CustomerReply | undefined {
  if (email) {
    const found = Object.values(cannedCustomers).find(({ emailAddress }) => emailAddress === email);
    if (!found) return cannedCustomer;
    appStore.defaultCustomerId = Number(found.customerId);
    return (cannedLogin.customer = found);
  }
  if (!appStore.defaultCustomerId) return cannedCustomer;
  const found = cannedCustomers[appStore.defaultCustomerId];
  cannedLogin.customer = found;
  return found;
}

function mockLogin(email?: string): Login {
  const customer = findCustomer(email);
  const customerAuthorizations = customer && cannedAuthorizations(customer.customerId);
  return toLogin({ ...cannedLogin, customer, customerAuthorizations, isOnboardingInProgress: false });
}

async function checkCode(code: string): Promise<CodeCheck> {
  await wait(500);
  // Any code but the wrong one is accepted, so both outcomes can be tried by hand.
  const success = code !== WRONG_CODE;
  return { success, status: success ? 'Success' : 'WrongPin' };
}

export const authenticationApiMock: AuthenticationApi = {
  login: async (email) => mockLogin(email),
  loginAdmin: async () => mockLogin(ADMINISTRATOR_EMAIL),
  refresh: async () => mockLogin(),

  refreshAccessToken: async () => ({
    accessToken: '',
    refreshToken: '',
    expiresOn: 10,
    tokenType: '',
    customerId: 12345,
  }),

  checkVerificationCode: (_identity, _requestId, code) => checkCode(code),
  checkVerificationCode2FA: (_requestId, code) => checkCode(code),

  async sendVerificationsCode() {
    await wait(500);
    return true;
  },

  async getOnboardingProcess() {
    await wait(500);
    return 'mock-api-customer-id';
  },

  async registration(_processId, { email }) {
    await wait(1000);
    if (email === TEAPOT_EMAIL) throw new TeapotError('Teapot');
    // Null is how the real client reports a refusal; the teapot address above rejects instead.
    return email === FAILING_EMAIL ? null : toIdentity(cannedLogin);
  },

  async registrationExisting(_token, { email }) {
    await wait(500);
    // A newly registered customer has not signed the basic contract yet. The change stays in the
    // copy, so later replies that use it show the same.
    cannedCustomer.basicContractSigned = null;
    return email === FAILING_EMAIL ? null : toLogin({ ...cannedLogin, customer: cannedCustomer });
  },

  async changePassword() {
    await wait(500);
    return toLogin({ ...cannedLogin, customer: cannedCustomer });
  },

  async resetInfo() {
    await wait(500);
    return SAMPLE_EMAIL;
  },

  async sendAuthenticationHint() {
    await wait(500);
    return true;
  },

  async changeUsername() {
    await wait(500);
    return { smsConfirmationId: '123456489', validationErrors: [] };
  },

  async changePasswordSimple() {
    await wait(500);
    return '123456';
  },

  setTwoFactorAuth: async () => ({ validationErrors: [], smsConfirmationId: '' }),
};
