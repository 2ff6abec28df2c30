/**
 * Stands in for the phone's biometrics in a browser: authentication fails at once, without a
 * prompt, and nothing throws.
 */
export interface BiometricResult {
  success: boolean;
  error?: string;
}

/** A browser offers the app no sensor. */
export const authenticateLocal = async (): Promise<BiometricResult> => ({
  success: false,
  error: 'not_available',
});
export const cancelLocal = async () => undefined;
export const hasFaceId = async () => false;
export const localAuthenticationPossible = async () => false;
