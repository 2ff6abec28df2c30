import { useEffect, useRef, useState } from 'react';
import { getPaymentStatus, paymentUrl } from '@core/backend/payments/paymentsService';
import { type BankReturn, endBankVisit, visitBank } from '@core/bank/bankVisit';
import { wait } from '@core/helpers/wait';
import { appStore } from '@core/stores/appStore';
import { userStore } from '@core/stores/userStore';

const MOST_QUESTIONS = 5;
const PAUSE_MS = 2000;

export interface BankPaymentSteps {
  /** Before a bank opens. */
  onOpen?: () => void;
  /** Once the payment is confirmed, also when the customer has left the step by then. */
  onPaid?: () => void;
  /** Leads on. The customer may have left the step by then. */
  onSuccess: () => void;
}

/** Whose payment it is: a customer switch or a sign-out ends the wait for it. */
function currentPayer() {
  const { customerId } = appStore;
  const isSignedIn = userStore.watchSession();
  return { customerId, isPresent: () => appStore.customerId === customerId && isSignedIn() };
}
type Payer = ReturnType<typeof currentPayer>;

/** The bank may take a moment to tell the back end. */
async function isConfirmed(requestId: string, payer: Payer): Promise<boolean> {
  for (let question = 0; question < MOST_QUESTIONS && payer.isPresent(); question += 1) {
    if (await getPaymentStatus(payer.customerId, requestId)) return true;
    await wait(PAUSE_MS);
  }
  return false;
}

/** Opens a bank and follows its return, which may come several times before the payment is confirmed. */
export function useBankPayment({ onOpen, onPaid, onSuccess }: BankPaymentSteps) {
  const [isWaiting, setWaiting] = useState(false);
  const [wasInterrupted, setInterrupted] = useState(false);
  const isPaid = useRef(false);
  useEffect(() => () => void endBankVisit('payment'), []);

  const finish = () => {
    isPaid.current = true;
    onPaid?.();
    onSuccess();
    // Whoever shows the orders tells of a failure.
    appStore.fetchOrders().catch(() => undefined);
  };

  const follow = async (payer: Payer, { paymentResult, requestId }: BankReturn) => {
    let hasPaid = paymentResult === 'true';
    if (!hasPaid && requestId) {
      setWaiting(true);
      hasPaid = await isConfirmed(requestId, payer);
      setWaiting(false);
    }
    if (isPaid.current || !payer.isPresent()) return;
    if (hasPaid) finish();
    else setInterrupted(true);
  };

  const openBank = async (bankId: string) => {
    setInterrupted(false);
    onOpen?.();
    const payer = currentPayer();
    const onReturn = (values: BankReturn = {}) => void follow(payer, values);
    await visitBank('payment', paymentUrl(bankId, payer.customerId), onReturn).catch(() =>
      setInterrupted(true),
    );
  };

  return { isWaiting, wasInterrupted, openBank };
}
