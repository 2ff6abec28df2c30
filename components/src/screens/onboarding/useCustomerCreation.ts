import { runInAction } from 'mobx';
import { useEffect, useRef, useState } from 'react';
import type { Customer } from '@core/backend/customer/customer';
import { customers } from '@core/backend/customer/customerService';
import { ErrorCode } from '@core/http/serviceResult';
import { logger } from '@core/logger';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { userStore } from '@core/stores/userStore';

const POLL_EVERY_MS = 1000;

/** Opens the app to a person who has just become a customer, with the strategy that they chose. */
async function welcome(customer: Customer) {
  const isCurrent = userStore.watchSession();
  appStore.setCustomer(customer);
  await appStore.signInCustomer(customer);
  if (!isCurrent()) return;
  runInAction(() => {
    const { investmentProposal, impactShare, riskLevel } = questionStore;
    Object.assign(appStore, { investmentProposalSaved: investmentProposal, impactShare, riskLevel });
    appStore.showOnboardingSuccessModal = true;
    appStore.isOnboardingSignedIn = false;
    questionStore.preventRestart = true;
  });
  // A request that came too early for the back end has taken it away.
  userStore.setLoggedIn(true);
}

/** Asks for the new customer's record until it is there, signs the customer in and then calls `onDone`. */
export function useCustomerCreation(onDone: () => void) {
  const [isCreated, setCreated] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [round, setRound] = useState(0);
  const latest = useRef(onDone);
  useEffect(() => {
    latest.current = onDone;
  });

  useEffect(() => {
    let isOver = false;
    let isOpen = true;

    const finish = async (customer: Customer) => {
      isOver = true;
      clearInterval(timer);
      setCreated(true);
      setFailed(false);
      try {
        await welcome(customer);
        if (isOpen) latest.current();
      } catch (error) {
        logger.error(error, 'useCustomerCreation');
        if (isOpen) setFailed(true);
      }
    };

    const poll = async () => {
      const { response, error } = await customers.pollCustomer(questionStore.customer.customerId);
      if (isOver) return;
      if (response) return finish(response);
      // A contract that is not recorded yet is no failure.
      if (error === ErrorCode.CONFLICT) return;
      clearInterval(timer);
      setFailed(true);
    };

    const timer = setInterval(() => void poll(), POLL_EVERY_MS);
    return () => {
      isOver = true;
      isOpen = false;
      clearInterval(timer);
    };
  }, [round]);

  const retry = () => {
    setFailed(false);
    setRound(round + 1);
  };
  return { isCreated, hasFailed, retry };
}
