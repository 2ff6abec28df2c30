import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { useNoWayBack } from '@components/screens/app/flowSteps';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_TWO_FACTOR_AUTH_FAILED } from '@core/constants/AppRoutes';
import { ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL } from '@core/constants/PortfolioRoutes';
import { ErrorCode } from '@core/http/serviceResult';
import type { Navigate, PlainRoute } from '@core/navigation/routeParams';
import { blockBackButton } from '@core/platform/backButton';
import { appStore } from '@core/stores/appStore';

export const CODE_LENGTH = 4;
const RESEND_DELAY_MS = 16_000;
const CLEARING_DELAY_MS = 700;

export interface SmsConfirmation {
  title: string;
  /** Resolves to the confirmation's id, or to nothing when there is none. */
  onPrepareVerification: () => Promise<string | null | undefined>;
  onSuccess?: () => void;
  /** Where the failure screen's close button leads. */
  afterConflictNavigateTo?: PlainRoute;
  navigate: Navigate;
  /** The back end has sent the code already, and the right one signs the customer in. */
  isTwoFactor?: boolean;
}

type Phase = 'preparing' | 'unprepared' | 'ready';

/** Drives one SMS confirmation: obtains its id, has the code sent and checks what is typed. */
export function useSmsVerification(confirmation: SmsConfirmation) {
  const { isTwoFactor = false } = confirmation;
  const screen = useContext(NavigationContext);
  const latest = useRef({ ...confirmation, screen });
  useEffect(() => {
    latest.current = { ...confirmation, screen };
  });

  const isMounted = useRef(true);
  const unblock = useRef<() => void>(undefined);
  const timers = useRef<Partial<Record<'resend' | 'clear', ReturnType<typeof setTimeout>>>>({});
  const isCheckRunning = useRef(false);
  /** Typed while another code is being checked. */
  const waitingCode = useRef<string>(undefined);

  const [phase, setPhase] = useState<Phase>('preparing');
  const [id, setId] = useState('');
  const [code, setCode] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const [wasRefused, setWasRefused] = useState(false);
  const [isResending, setResending] = useState(false);
  const [wasResent, setWasResent] = useState(false);
  const [canResend, setCanResend] = useState(false);

  // The answer may be that the operation stands, and the steps behind this one would do it once more.
  useNoWayBack(isChecking);

  const startTimer = (name: 'resend' | 'clear', action: () => void, delay: number) => {
    clearTimeout(timers.current[name]);
    if (isMounted.current) timers.current[name] = setTimeout(action, delay);
  };
  const offerResendLater = useCallback(() => {
    if (!isTwoFactor) startTimer('resend', () => setCanResend(true), RESEND_DELAY_MS);
  }, [isTwoFactor]);

  const prepare = useCallback(async () => {
    const received = await latest.current.onPrepareVerification().catch(() => null);
    if (!isMounted.current) return;
    // Once a code is awaited, going back would leave the operation half done. Other tabs have their own way back.
    unblock.current ??= blockBackButton(() => latest.current.screen?.isFocused() ?? true);
    setPhase(received ? 'ready' : 'unprepared');
    if (!received) return;
    setId(received);
    if (!isTwoFactor) await authentication.sendVerificationSms(received);
    offerResendLater();
  }, [isTwoFactor, offerResendLater]);

  useEffect(() => {
    isMounted.current = true;
    void prepare();
    const running = timers.current;
    return () => {
      isMounted.current = false;
      unblock.current?.();
      unblock.current = undefined;
      clearTimeout(running.resend);
      clearTimeout(running.clear);
    };
  }, [prepare]);

  const retry = () => {
    setPhase('preparing');
    void prepare();
  };

  const refuse = () => {
    setChecking(false);
    setRefused(true);
    setWasRefused(true);
    startTimer('clear', () => setCode(''), CLEARING_DELAY_MS);
  };

  const openFailureScreen = () => {
    const { afterConflictNavigateTo, navigate, title } = latest.current;
    if (!afterConflictNavigateTo) return;
    navigate(isTwoFactor ? ROUTE_TWO_FACTOR_AUTH_FAILED : ROUTE_PORTFOLIO_VERIFICATION_UNSUCCESSFULL, {
      title,
      navigateTo: afterConflictNavigateTo,
    });
  };

  const accept = () => {
    if (!latest.current.onSuccess) return;
    // Another flow may have stored its own meanwhile.
    if (appStore.smsConfirmationId === id) appStore.smsConfirmationId = undefined;
    latest.current.onSuccess();
  };

  /** One code at a time: the right one spends the confirmation, and any other would then seem to have come too late. */
  const check = async (typed: string): Promise<void> => {
    const result = await authentication.checkVerificationCode(id, typed, isTwoFactor);
    if (result.success) return accept();
    if (result.error === ErrorCode.CONFLICT) return openFailureScreen();
    const next = waitingCode.current;
    waitingCode.current = undefined;
    // Whoever has left the step wants nothing confirmed any more.
    if (next && isMounted.current) return check(next);
    isCheckRunning.current = false;
    refuse();
  };

  const changeCode = (text: string) => {
    setCode(text);
    setRefused(false);
    const typed = text.length === CODE_LENGTH ? text : undefined;
    if (isCheckRunning.current) {
      waitingCode.current = typed;
    } else if (id && typed) {
      isCheckRunning.current = true;
      setChecking(true);
      void check(typed);
    }
  };

  const resend = async () => {
    if (!id) return;
    setResending(true);
    setCanResend(false);
    await authentication.sendVerificationSms(id);
    offerResendLater();
    setResending(false);
    setWasResent(true);
  };

  return {
    phase,
    retry,
    code,
    changeCode,
    resend,
    isBusy: isChecking || isResending,
    isRefused: isRefused && code.length === CODE_LENGTH,
    wasRefused,
    wasResent: wasResent && !wasRefused,
    canResend: canResend && !isChecking && !isResending,
  };
}
