import { useFocusEffect } from '@react-navigation/native';
import type { TFunction } from 'i18next';
import { runInAction } from 'mobx';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { authentication } from '@core/backend/authentication/authenticationService';
import { newestRun } from '@core/helpers/newestRun';
import { ErrorCode, type ErrorKind } from '@core/http/serviceResult';
import { localAuthenticationPossible } from '@core/platform/biometrics';
import { getFirstSignInDone, getLocalAuthentication } from '@core/storage/markers';
import { getCredentials } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';
import { navigateToApp } from './signInRoute';

function errorText(t: TFunction, error?: ErrorKind): string {
  if (error === ErrorCode.CONFLICT) return t('validation.incorrect-credentials');
  if (error === ErrorCode.EXPIRED) return t('validation.expired-mobile-credentials');
  return t('validation.unexpected-error');
}

/**
 * The e-mail of the last sign-in on this phone; undefined until it is read. The screen lives on under the signed-in part,
 * where the user name may change.
 */
export function usePrefilledEmail(): string | undefined {
  const [email, setEmail] = useState<string>();
  useFocusEffect(
    useCallback(() => {
      getCredentials()
        .then((credentials) => credentials.email ?? '')
        // The first screen of the app must not stay blank for want of an e-mail.
        .catch(() => '')
        .then(setEmail);
    }, []),
  );
  return email;
}

/** The question is worth asking only where it can be shown, and once. */
async function shouldAskForSetUp(): Promise<boolean> {
  try {
    const isPossible = await localAuthenticationPossible();
    return isPossible && !(await getFirstSignInDone()) && !(await getLocalAuthentication());
  } catch {
    return false;
  }
}

/**
 * Signs in by password. The screen lives on under the signed-in part, so whenever it comes back into view it has
 * to be as good as new.
 */
export function useSignIn() {
  const { t } = useTranslation();
  const [isSubmitting, setSubmitting] = useState(false);
  const [error, setError] = useState<ErrorKind | 'none'>();
  const [askForSetUp, setAskForSetUp] = useState(false);
  const [startRun] = useState(newestRun);
  const [visit, setVisit] = useState(0);

  useFocusEffect(
    useCallback(() => {
      const leaveSignIn = () => {
        startRun();
        authentication.leaveSignIn();
      };
      leaveSignIn();
      setError(userStore.failedAfterCode ? 'none' : undefined);
      runInAction(() => {
        appStore.isTwoFactor = false;
        userStore.failedAfterCode = false;
      });
      setSubmitting(false);
      setAskForSetUp(false);
      return () => {
        leaveSignIn();
        setVisit((last) => last + 1);
      };
    }, [startRun]),
  );

  const signIn = async (email: string, password: string) => {
    const isNewest = startRun();
    setSubmitting(true);
    setError(undefined);
    const result = await authentication.signIn(email, password);
    Analytics.event('Login', 'Click');
    if (!isNewest()) return;
    if (!result.success) {
      setError(result.error ?? 'none');
      setSubmitting(false);
      return;
    }
    Keyboard.dismiss();
    if (await shouldAskForSetUp()) setAskForSetUp(true);
    else void navigateToApp();
  };

  return {
    /** Each visit has a form of its own: no password waits there for the next person, nor they for a reply to it. */
    visit,
    signIn,
    isSubmitting,
    askForSetUp,
    errorText: error && errorText(t, error === 'none' ? undefined : error),
    hasWrongCredentials: error === ErrorCode.CONFLICT,
    clearError: () => setError(undefined),
    showUnexpectedError: () => setError('none'),
  };
}
