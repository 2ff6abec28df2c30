/*
 * Joins the functions of five modules into one object, so that screens need a single import. It
 * adds no logic of its own; signing out goes straight to the app store.
 */
import { appStore } from '@core/stores/appStore';
import {
  changePassword,
  changePasswordSimple,
  changeUsername,
  sendAuthenticationHint,
  setTwoFactorAuth,
} from './credentialChanges';
import {
  changeForgottenPassword,
  doRegistration,
  doRegistrationExisting,
  resetInfo,
  startOnboardingProcess,
} from './registration';
import { doLocalAuthentication, leaveSignIn, refresh, signIn, signInAdmin } from './signIn';
import { checkVerificationCode, sendVerificationSms } from './smsConfirmation';
import { refreshAccessToken } from './tokenRenewal';

/** The one way in which screens sign people in and out, confirm SMS codes and change credentials. */
export const authentication = {
  signIn,
  leaveSignIn,
  refresh,
  refreshAccessToken,
  checkVerificationCode,
  sendVerificationSms,
  startOnboardingProcess,
  doLocalAuthentication,
  doRegistration,
  doRegistrationExisting,
  resetInfo,
  changePassword,
  changeForgottenPassword,
  changePasswordSimple,
  changeUsername,
  setTwoFactorAuth,
  sendAuthenticationHint,
  signInAdmin,
  // The wrapper calls the method on the store itself, so it keeps its this, and touches the store
  // only when somebody signs out.
  signOut: () => appStore.signOut(),
};
