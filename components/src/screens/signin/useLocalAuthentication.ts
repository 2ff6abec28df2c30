import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { authentication } from '@core/backend/authentication/authenticationService';
import {
  authenticateLocal,
  cancelLocal,
  hasFaceId,
  localAuthenticationPossible,
} from '@core/platform/biometrics';
import { isAndroid } from '@core/platform/platformFlags';
import { showToast } from '@core/platform/toast';
import { getLocalAuthentication, setFirstSignInDone } from '@core/storage/markers';

const MOST_ATTEMPTS = 3;

export interface LocalAuthenticationProps {
  /** A password sign-in has just succeeded: offer to set up the next ones. */
  askForLocalAuthenticationSetUp: boolean;
  navigateNext: () => void | Promise<void>;
  /** The phone has recognised its owner and the sign-in begins. */
  onAuthenticate?: () => void;
  setLoading?: (loading: boolean) => void;
  onError?: () => void;
}

/** Asks whether to sign in with face or fingerprint from now on, or signs in with it. */
export function useLocalAuthentication(props: LocalAuthenticationProps) {
  const { t } = useTranslation();
  // The sign-in screen takes this component away while an attempt runs; the attempt still calls back.
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const [state, setState] = useState({
    isPossible: false,
    isFace: false,
    isSwitchedOn: false,
    isAsking: false,
  });

  // The screen lives on under the signed-in part, where the settings may change.
  const { askForLocalAuthenticationSetUp: isAsking } = props;
  const readDevice = useCallback(() => {
    let isCurrent = true;
    const read = async () => {
      const isPossible = await localAuthenticationPossible();
      const isSwitchedOn = await getLocalAuthentication();
      const isFace = await hasFaceId();
      if (isCurrent) setState({ isPossible, isFace, isSwitchedOn, isAsking });
    };
    // Without a working sensor the password serves alone.
    read().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [isAsking]);
  useFocusEffect(readDevice);

  const moveOnFromSetUp = () => {
    const { askForLocalAuthenticationSetUp, navigateNext, setLoading } = latest.current;
    if (!askForLocalAuthenticationSetUp) return;
    navigateNext();
    setLoading?.(false);
  };

  const endPrompt = () => {
    if (isAndroid) {
      void cancelLocal();
      Analytics.event('Login', 'Local Auth Modal cancel');
    }
    moveOnFromSetUp();
  };

  const signIn = async () => {
    const { onAuthenticate, navigateNext, setLoading, onError } = latest.current;
    onAuthenticate?.();
    const result = await authentication.doLocalAuthentication().catch(() => ({ success: false }));
    if (!result.success) return onError?.();
    await navigateNext();
    setLoading?.(false);
  };

  /** A phone whose sensor fails at once must not be asked for ever. */
  const attempt = async (attemptsLeft = MOST_ATTEMPTS): Promise<void> => {
    const result = await authenticateLocal().catch(() => ({ success: false, error: 'unavailable' }));
    if (result.success) return signIn();
    if (result.error === 'lockout') showToast(t('validation.too-many-tries'), 'long');
    if (result.error === 'lockout' || result.error === 'user_cancel') return endPrompt();
    showToast(t('validation.login-failed'), 'short');
    // Android goes on to the next screen at once and asks again over it.
    if (isAndroid || attemptsLeft <= 1) endPrompt();
    if (attemptsLeft > 1) return attempt(attemptsLeft - 1);
  };

  const hideQuestion = () => setState((current) => ({ ...current, isAsking: false }));

  const acceptSetUp = () => {
    Analytics.event('Login', isAndroid ? 'Local Auth Modal Yes Android' : 'Local Auth Modal Yes Ios');
    hideQuestion();
    void attempt();
  };

  const declineSetUp = async () => {
    Analytics.event('Login', 'Local Auth Modal No');
    hideQuestion();
    await setFirstSignInDone();
    latest.current.navigateNext();
    latest.current.setLoading?.(false);
  };

  const pressButton = () => {
    Analytics.event('Login', 'Local Auth Click', `Auth Type: ${state.isFace ? 'Face' : 'Touch'}`);
    if (isAndroid) acceptSetUp();
    else void attempt();
  };

  return { ...state, acceptSetUp, declineSetUp, pressButton };
}
