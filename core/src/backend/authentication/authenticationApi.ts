/*
 * Sends the sign-in, registration and credential requests and turns the replies into the app's own
 * shapes. Requests made before anybody is signed in go without a token; the others carry the one
 * the caller hands in, and a final true keeps that token from being renewed on the way. Replies
 * with tokens pass through toLogin or toIdentity, which fill gaps with defaults, so the methods
 * that can be refused look at isSuccess first and give null. Nothing is caught here: a failed
 * request rejects to the caller.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { get, post, put, type Token, unauthenticatedPost } from '@core/http/http';
import { DEFAULT_TIMEOUT_MS } from '@core/http/request';
import { logger } from '@core/logger';
import { appStore } from '@core/stores/appStore';
import {
  type Credentials,
  type Identity,
  type IdentityReply,
  type Login,
  type LoginReply,
  type StoredIdentity,
  toIdentity,
  toLogin,
} from './login';

/** The answer to an SMS code. */
export interface CodeCheck {
  success: boolean;
  /** "Expired" after ten wrong codes or five minutes. */
  status: string;
  /** Completes a two-factor sign-in. */
  refreshToken?: string;
}

/** The answer to a change that an SMS code has to confirm. */
export interface PendingConfirmation {
  smsConfirmationId: string;
  validationErrors: string[];
}

/**
 * Both passwords go to the back end under these names, as the object is sent unchanged.
 */
export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

export interface AuthenticationApi {
  getOnboardingProcess(identity: StoredIdentity): Promise<string>;
  checkVerificationCode(identity: StoredIdentity, requestId: string, pin: string): Promise<CodeCheck>;
  checkVerificationCode2FA(requestId: string, pin: string): Promise<CodeCheck>;
  login(username: string, password: string): Promise<Login>;
  loginAdmin(customerId: number, adminToken: string): Promise<Login>;
  setTwoFactorAuth(identity: StoredIdentity, preference: boolean): Promise<PendingConfirmation>;
  refresh(refreshToken: string): Promise<Login>;
  refreshAccessToken(refreshToken: string): Promise<Identity>;
  sendVerificationsCode(identity: StoredIdentity, requestId: string): Promise<boolean>;
  /**
   * Null means that the back end refused, while a request that fails rejects.
   */
  registration(processId: string, credentials: Credentials, accessToken?: string): Promise<Identity | null>;
  registrationExisting(token: string, credentials: Credentials): Promise<Login | null>;
  resetInfo(token: string): Promise<string>;
  changePassword(token: Token, credentials: Credentials): Promise<Login | null>;
  sendAuthenticationHint(email: string): Promise<boolean>;
  changeUsername(accessToken: Token, customerId: number, username: string): Promise<PendingConfirmation>;
  changePasswordSimple(accessToken: Token, customerId: number, passwords: PasswordChange): Promise<unknown>;
}

interface CodeReply {
  isSuccess: boolean;
  status: string;
  /**
   * Holds the refresh token under a general name; toCodeCheck gives it its proper one.
   */
  value?: string;
}

const toCodeCheck = (reply: CodeReply): CodeCheck => ({
  success: reply.isSuccess,
  status: reply.status,
  refreshToken: reply.value,
});

/** Names the operation and its outcome: the reply itself holds tokens. */
const logOutcome = (label: string, reply: { isSuccess?: boolean }) =>
  logger.devInfo(label, reply.isSuccess ? 'succeeded' : 'refused');

export const authenticationApi: AuthenticationApi = {
  async getOnboardingProcess({ accessToken }) {
    const address = backendUrl`/Customers/initonboarding`;
    // Before the first sign-in the stored identity has no token, and the process then starts
    // unauthenticated. An empty token counts as none.
    const reply = await (accessToken
      ? post<{ processId: string }>(address, accessToken, {}, true)
      : unauthenticatedPost<{ processId: string }>(address, {}));
    return reply.processId;
  },

  checkVerificationCode: async ({ accessToken }, requestId, pin) =>
    toCodeCheck(await post(backendUrl`/Authentication/smsconfirmation`, accessToken, { requestId, pin })),

  // Goes without a token, because the sign-in that this code confirms is not complete yet.
  checkVerificationCode2FA: async (requestId, pin) =>
    toCodeCheck(await unauthenticatedPost(backendUrl`/Authentication/smsconfirmation`, { requestId, pin })),

  // A reply without a customer still gives a login, with the minimal record of a person whose
  // onboarding is under way.
  login: async (username, password) =>
    toLogin(
      await unauthenticatedPost(backendUrl`/Authentication/login`, {
        username,
        password,
        language: appStore.currentLanguage,
      }),
    ),

  // The administrator's token has to go as it is: a renewal would work on the stored identity
  // instead.
  loginAdmin: async (customerId, adminToken) =>
    toLogin(await post(backendUrl`/Authentication/adminlogin/${customerId}`, adminToken, {}, true)),

  // A stored identity may lack its customer id; the path then ends in 0 instead of the word
  // undefined.
  setTwoFactorAuth: ({ accessToken, customerId }, preference) =>
    post(backendUrl`/CustomerPreferences/twofactor/${customerId ?? 0}`, accessToken, { preference }),

  refresh: async (refreshToken) =>
    toLogin(await unauthenticatedPost(backendUrl`/Authentication/refresh`, { value: refreshToken })),

  // Unlike refresh, this gives the tokens alone, without a customer record, and tells the back end
  // the current language.
  refreshAccessToken: async (refreshToken) =>
    toIdentity(
      await unauthenticatedPost<IdentityReply>(backendUrl`/Authentication/refresh/token`, {
        value: refreshToken,
        language: appStore.currentLanguage,
      }),
    ),

  async sendVerificationsCode({ accessToken }, requestId) {
    const address = backendUrl`/Authentication/sendsms/${requestId}`;
    const reply = await post<{ isSuccess?: boolean }>(address, accessToken);
    // The flag may be absent from the reply; the comparison turns that into false, as the promised
    // boolean requires.
    return reply.isSuccess === true;
  },

  async registration(processId, { email, password }, accessToken) {
    const address = backendUrl`/Authentication/newlogin/${processId}`;
    const body = { username: email, password, processId };
    // The token comes from the bank identification: renewing the stored one would put somebody else's in its place.
    const reply = await (accessToken === undefined
      ? unauthenticatedPost<LoginReply>(address, body)
      : post<LoginReply>(address, accessToken, body, true));
    logOutcome('identity', reply);
    // The flag has to be tested before the conversion. From a refusal without tokens, toIdentity
    // would still build an identity, with an empty access token and a lifetime of 300 seconds, and
    // the caller would take it for a success.
    return reply.isSuccess === true ? toIdentity(reply) : null;
  },

  async registrationExisting(token, { email, password, customerid }) {
    const body = { username: email, password, customerId: customerid };
    const reply = await post<LoginReply>(backendUrl`/Authentication/CreateNewLogin`, token, body, true);
    logOutcome('login', reply);
    return reply.isSuccess ? toLogin(reply) : null;
  },

  // The token alone says whose address is wanted. The null and the default timeout only fill the
  // places before the last argument, which sends the token as given.
  async resetInfo(token) {
    const address = backendUrl`/Authentication/resetinfo`;
    return (await get<{ value: string }>(address, token, null, DEFAULT_TIMEOUT_MS, true)).value;
  },

  // Only the new password is sent, since the token identifies the account. The old one is not
  // asked for, in contrast to changePasswordSimple.
  async changePassword(token, { password }) {
    const address = backendUrl`/Authentication/changepassword`;
    const reply = await post<LoginReply>(address, token, { value: password }, true);
    logOutcome('login', reply);
    return reply.isSuccess ? toLogin(reply) : null;
  },

  async sendAuthenticationHint(email) {
    const reply = await unauthenticatedPost<{ isSuccess?: boolean }>(backendUrl`/Authentication/hint`, {
      value: email,
    });
    return reply.isSuccess === true;
  },

  changeUsername: (accessToken, customerId, username) =>
    put(backendUrl`/User/username/${customerId}`, accessToken, { value: username }),

  changePasswordSimple: (accessToken, customerId, passwords) =>
    put(backendUrl`/User/password/${customerId}`, accessToken, passwords),
};
