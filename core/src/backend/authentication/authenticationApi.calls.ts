/*
 * Pairs calls of the authentication client with the request that each should send: method and
 * path, how the token travels, and the body where one matters. "no token" stands for an
 * unauthenticated request, and "as given" for one whose token the client passes on without
 * renewal. A line with neither uses the ordinary authenticated request. The renewal calls form a
 * table of their own.
 */
import { type ClientCall, CUSTOMER, IDENTITY, TOKEN } from '@core/backend/clientCall';
import { authenticationApi } from './authenticationApi';

/**
 * The customer id is a string here, as in the form data. Only the registration of an existing
 * customer sends it on; the other calls leave it out of the body.
 */
const credentials = { email: 'uusi@kovra.example', password: 'salasana', customerid: '125849' };
/**
 * The client sends the e-mail address under the name username, so the expected bodies spell it
 * that way and add processId or customerId where the call does.
 */
const login = { username: credentials.email, password: credentials.password };
/**
 * Both SMS checks send this same body; they differ only in whether a token goes with it.
 */
const code = { requestId: 'r1', pin: '1234' };

/**
 * Each call is wrapped in a function, so loading the table sends nothing. The request id "r/1"
 * shows the escaping of path values: its slash has to arrive as %2F, or it would split the path.
 */
export const authenticationCalls: readonly ClientCall[] = [
  [() => authenticationApi.getOnboardingProcess({}), 'POST /Customers/initonboarding no token'],
  [() => authenticationApi.getOnboardingProcess(IDENTITY), 'POST /Customers/initonboarding as given'],
  [
    () => authenticationApi.checkVerificationCode(IDENTITY, 'r1', '1234'),
    'POST /Authentication/smsconfirmation',
    code,
  ],
  [
    () => authenticationApi.checkVerificationCode2FA('r1', '1234'),
    'POST /Authentication/smsconfirmation no token',
    code,
  ],
  [
    () => authenticationApi.login('aino@kovra.example', 'kovra-2026'),
    'POST /Authentication/login no token',
    { username: 'aino@kovra.example', password: 'kovra-2026', language: 'fi' },
  ],
  [() => authenticationApi.loginAdmin(CUSTOMER, TOKEN), 'POST /Authentication/adminlogin/125849 as given'],
  [
    () => authenticationApi.setTwoFactorAuth(IDENTITY, true),
    'POST /CustomerPreferences/twofactor/125849',
    { preference: true },
  ],
  [() => authenticationApi.sendVerificationsCode(IDENTITY, 'r/1'), 'POST /Authentication/sendsms/r%2F1'],
  [
    () => authenticationApi.registration('p1', credentials),
    'POST /Authentication/newlogin/p1 no token',
    { ...login, processId: 'p1' },
  ],
  [
    () => authenticationApi.registration('p1', { ...credentials, email: 'toinen@kovra.example' }, TOKEN),
    'POST /Authentication/newlogin/p1 as given',
    { ...login, username: 'toinen@kovra.example', processId: 'p1' },
  ],
  [
    () => authenticationApi.registrationExisting(TOKEN, { ...credentials, email: 'kolmas@kovra.example' }),
    'POST /Authentication/CreateNewLogin as given',
    { ...login, username: 'kolmas@kovra.example', customerId: '125849' },
  ],
  [() => authenticationApi.resetInfo(TOKEN), 'GET /Authentication/resetinfo as given'],
  [
    () => authenticationApi.changePassword(TOKEN, credentials),
    'POST /Authentication/changepassword as given',
    { value: 'salasana' },
  ],
  [
    () => authenticationApi.sendAuthenticationHint('aino@kovra.example'),
    'POST /Authentication/hint no token',
    { value: 'aino@kovra.example' },
  ],
  [
    () => authenticationApi.changeUsername(TOKEN, CUSTOMER, 'neljas@kovra.example'),
    'PUT /User/username/125849',
    { value: 'neljas@kovra.example' },
  ],
  [
    () =>
      authenticationApi.changePasswordSimple(TOKEN, CUSTOMER, { oldPassword: 'salasana', newPassword: 'b' }),
    'PUT /User/password/125849',
    { oldPassword: 'salasana', newPassword: 'b' },
  ],
];

/** Their refresh tokens serve once, so the local back end has its own tests for them. */
export const renewalCalls: readonly ClientCall[] = [
  [() => authenticationApi.refresh('r'), 'POST /Authentication/refresh no token', { value: 'r' }],
  [
    () => authenticationApi.refreshAccessToken('r'),
    'POST /Authentication/refresh/token no token',
    { value: 'r', language: 'fi' },
  ],
];
