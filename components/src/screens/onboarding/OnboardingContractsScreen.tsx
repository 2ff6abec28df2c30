/*
 * Shows a loading view until the contract has a url, then the contract itself, or an error with a
 * retry. Signing takes the contract up before the next step opens. On each focus the screen looks
 * at the confirmation id in appStore, which decides whether the contract has to be drawn up again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { pictures } from '@assets/pictures';
import { Spacer } from '@components/kit/layoutPieces';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, IntroImage, LoadingIndicator } from '@components/kit/statusViews';
import { ContractToSign } from '@components/screens/contract/ContractContent';
import { useCreateContract } from '@components/screens/contract/useContract';
import { ROUTE_ONBOARDING_CONTRACTS } from '@core/constants/OnboardingRoutes';
import { appStore } from '@core/stores/appStore';
import { openNextStep } from './openNextStep';

/** Has the contract drawn up from all the answers, and shows it before it is signed. */
export function OnboardingContractsScreen() {
  const { t } = useTranslation();
  const { url, error, retry, takeUp } = useCreateContract();

  // The ref lets the focus effect below keep an empty dependency list and still call the latest
  // retry. With retry as a dependency, a new function would run that effect again while the screen
  // is in focus.
  const drawUpAgain = useRef(retry);
  useEffect(() => {
    drawUpAgain.current = retry;
  });
  // Whoever comes back from a signature that has expired needs another contract.
  useFocusEffect(
    useCallback(() => {
      // An id that is still in the store leaves the contract alone.
      if (!appStore.smsConfirmationId) drawUpAgain.current();
    }, []),
  );

  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (!url) {
    return (
      <QuestionContainer>
        <IntroImage image={pictures.questionContract} />
        <Spacer />
        <LoadingIndicator type="inline" text={t('questions.accountCreation.creating')} />
      </QuestionContainer>
    );
  }
  const sign = () => {
    takeUp();
    openNextStep(ROUTE_ONBOARDING_CONTRACTS);
  };
  return <ContractToSign url={url} onSign={sign} />;
}
