import * as LocalAuthentication from 'expo-local-authentication';
import { translation } from '@core/language/translation';

export interface BiometricResult {
  success: boolean;
  /** "user_cancel", "lockout" or another kind. */
  error?: string;
}

const PROMPT = 'Kirjaudu';

/** Asks the phone whether its owner is there. */
export async function authenticateLocal(): Promise<BiometricResult> {
  const result = await LocalAuthentication.authenticateAsync({
    promptMessage: PROMPT,
    cancelLabel: translation.t('button.cancel'),
  });
  return result.success ? { success: true } : { success: false, error: result.error };
}

export const cancelLocal = () => LocalAuthentication.cancelAuthenticate();

export async function hasFaceId(): Promise<boolean> {
  const types = await LocalAuthentication.supportedAuthenticationTypesAsync();
  return types.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION);
}

/** There is a sensor, and a face or finger is known to it. */
export const localAuthenticationPossible = async (): Promise<boolean> =>
  (await LocalAuthentication.hasHardwareAsync()) && (await LocalAuthentication.isEnrolledAsync());
