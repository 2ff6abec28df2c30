import { useEffect, useRef, useState } from 'react';
import { getPaymentStatus, paymentUrl } from '@core/backend/payments/paymentsService';
import { wait } from '@core/helpers/wait';
import { logger } from '@core/logger';
import { openInAppBrowser } from '@core/platform/inAppBrowser';
import { onIncomingLink } from '@core/platform/incomingLinks';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';

const MOST_QUESTIONS = 5;
const PAUSE_MS = 2000;

export interface BankPaymentSteps {
  /** Before a bank opens. */
  onOpen?: () => void;
  /** Once the payment is confirmed, also when the customer has left the step by then. */
  onPaid?: () => void;
  /** Leads on, and so runs only while the step is open. */
  onSuccess: () => void;
}

/** Whose payment it is. A switch or a sign-out ends the wait for it. */
interface Payer {
  customerId: number;
  session: number;
}

const currentPayer = (): Payer => ({ customerId: appStore.customerId, session: userStore.session });
const isCurrent = ({ customerId, session }: Payer) =>
  appStore.customerId === customerId && userStore.session === session;

/** The bank may take a moment to tell the back end. */
async function isConfirmed(requestId: string, payer: Payer): Promise<boolean> {
  for (let question = 0; question < MOST_QUESTIONS && isCurrent(payer); question += 1) {
    if (await getPaymentStatus(payer.customerId, requestId)) return true;
    await wait(PAUSE_MS);
  }
  return false;
}

/** Opens a bank, and follows the link with which it returns to the app. */
export function useBankPayment(steps: BankPaymentSteps) {
  const [isWaiting, setWaiting] = useState(false);
  const [wasInterrupted, setInterrupted] = useState(false);
  const payment = useRef<{ payer?: Payer; isPaid: boolean }>({ isPaid: false });
  const isOpen = useRef(true);
  const latestSteps = useRef(steps);
  useEffect(() => {
    latestSteps.current = steps;
  });

  const finish = () => {
    payment.current.isPaid = true;
    latestSteps.current.onPaid?.();
    if (isOpen.current) latestSteps.current.onSuccess();
    // Whoever shows the orders tells of a failure.
    appStore.fetchOrders().catch(() => undefined);
  };

  const follow = async (link: string) => {
    const { payer } = payment.current;
    if (!payer || payment.current.isPaid) return;
    const query = new URLSearchParams(link.split('?')[1]);
    const result = query.get('paymentResult');
    const requestId = query.get('requestId');

    let isPaid = result === 'true';
    if (!isPaid && requestId) {
      setWaiting(true);
      isPaid = await isConfirmed(requestId, payer);
      setWaiting(false);
    }
    if (payment.current.isPaid || !isCurrent(payer)) return;
    if (isPaid) return finish();
    setInterrupted(true);
    logger.devInfo(`Payment failed, return url: ${link} paymentResult: ${result} returned: false`);
  };

  const latestFollow = useRef(follow);
  useEffect(() => {
    isOpen.current = true;
    const stop = onIncomingLink((link) => void latestFollow.current(link));
    return () => {
      isOpen.current = false;
      stop();
    };
  }, []);

  const openBank = async (bankId: string) => {
    setInterrupted(false);
    latestSteps.current.onOpen?.();
    payment.current.payer = currentPayer();
    await openInAppBrowser(paymentUrl(bankId, appStore.customerId));
  };

  return { isWaiting, wasInterrupted, openBank };
}
