/*
 * Builds the web addresses at which a customer identifies with their bank. The exported getters
 * pair a back end address with an identification kind and hand both to doTupas, which adds the
 * query or, with the dev setting on, points to a test page instead. Only the test page is told
 * where to return, through a path chosen by the kind. The onboarding getter needs a stored process
 * id, and the two profile getters read the customer id from appStore when they are called.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { getConfig } from '@core/config/config';
import { isLocal } from '@core/config/buildFlags';
import { configStore } from '@core/config/configStore';
import { ROUTE_SIGN_IN_TUPAS_RETURN } from '@core/constants/AppRoutes';
import {
  ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER_DONE,
  ROUTE_PROFILE_CHANGE_PHONE_DONE,
} from '@core/constants/ProfileRoutes';
import { isWeb } from '@core/platform/platformFlags';
import { settings } from '@core/settings';
import { getOnboardingProcessId } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';

export type IdentificationKind = 'onboarding' | 'password' | 'phone' | 'accountNumber';

/**
 * The Record type makes a new kind fail to compile until it has a path here. returnAddress puts in
 * the slash after the host.
 */
const returnPaths: Readonly<Record<IdentificationKind, string>> = {
  onboarding: 'App/',
  password: ROUTE_SIGN_IN_TUPAS_RETURN,
  phone: `App/${ROUTE_PROFILE_CHANGE_PHONE_DONE}`,
  accountNumber: `App/${ROUTE_PROFILE_CHANGE_ACCOUNT_NUMBER_DONE}`,
};

function returnAddress(kind: IdentificationKind): string {
  // On the web the kind decides the page. In the app the same address serves all kinds.
  if (isWeb) return `${window.location.protocol}//${window.location.host}/${returnPaths[kind]}`;
  return isLocal ? settings.testIdentificationReturnUrl : 'vantrel://';
}

/**
 * The address at which a person proves who they are with their bank's codes.
 *
 * @param extraQuery already encoded
 */
export function doTupas(baseAddress: string, kind: IdentificationKind, extraQuery = ''): string {
  const { useDevTupas, environment } = getConfig();
  // This early return leaves out baseAddress and extraQuery, so a new phone or account number does
  // not reach the test page.
  if (useDevTupas) return `${settings.testIdentificationUrl}?returnUrl=${returnAddress(kind)}`;

  // In production the store's switch has no effect.
  const wantsActualResult = environment !== 'production' && configStore.useActualTupasResult;
  const members = [
    extraQuery,
    `clientType=${isWeb ? 'web' : 'mobile'}`,
    `debug=${isLocal}`,
    wantsActualResult ? 'useActualResult=true' : '',
  ];
  // Empty members are filtered out so that no stray "&" appears. On the web, "phoneNumber=1" gives
  // "?phoneNumber=1&clientType=web&debug=false".
  return `${baseAddress}?${members.filter(Boolean).join('&')}`;
}

export async function getTupasUrl(): Promise<string> {
  const processId = await getOnboardingProcessId();
  return doTupas(backendUrl`/Authentication/identification/onboarding/${processId}`, 'onboarding');
}

export const getTupasUrlPassword = async () =>
  doTupas(backendUrl`/Authentication/identification/resetornew`, 'password');

/**
 * Encoding matters for the leading "+" of an international number, which a query would otherwise
 * read as a space.
 */
export const getTupasUrlChangePhone = async (phoneNumber: string) =>
  doTupas(
    backendUrl`/User/phonenumber/${appStore.customerId}`,
    'phone',
    `phoneNumber=${encodeURIComponent(phoneNumber)}`,
  );

/**
 * Spaces go before encoding: "FI21 1234" is sent as "FI211234".
 */
export const getTupasUrlChangeAccountNumber = async (accountNumber: string) =>
  doTupas(
    backendUrl`/User/bankaccount/${appStore.customerId}`,
    'accountNumber',
    `bankAccountNumber=${encodeURIComponent(accountNumber.replace(/\s/g, ''))}`,
  );
