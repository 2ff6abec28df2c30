import { runInAction } from 'mobx';
import { authentication } from '@core/backend/authentication/authenticationService';
import { useReply } from '@core/loading/useReply';
import { getOnboardingProcessId } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';

/** Marks a process that was begun without a back end. */
const MOCK_PROCESS = 'mocka-api';

/** Answers from long ago, or of somebody who has become a customer since, are not those of the next person. */
function prepareStores() {
  runInAction(() => {
    Object.assign(appStore, { newInvestment: 0, newInvestmentConfirmed: 0, incomingInvestmentConfirmed: 0 });
    questionStore.questionMode = 'onboarding';
    if (questionStore.preventRestart || questionStore.isOldFillDate) questionStore.reset();
  });
}

/** Whoever has begun to answer goes on with the same process. */
async function hasProcess() {
  const processId = await getOnboardingProcessId();
  return processId !== '' && !processId.includes(MOCK_PROCESS) && questionStore.allowRestart;
}

async function ensureProcess() {
  prepareStores();
  if (await hasProcess()) return;
  const { success } = await authentication.startOnboardingProcess();
  if (!success) throw new Error('The process of a new customer could not be started.');
}

/**
 * Sees to it that the back end knows of somebody who is about to become a customer. The bank's identification, the
 * login and the contract belong to this process.
 */
export function useStartOnboarding() {
  const { loading, error, retry } = useReply('process', ensureProcess);
  return {
    loading,
    error,
    retry,
    /** Without answers, a new process begins. */
    reset() {
      questionStore.reset();
      retry();
    },
  };
}
