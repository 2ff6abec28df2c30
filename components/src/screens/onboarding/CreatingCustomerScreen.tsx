import { useTranslation } from 'react-i18next';
import { QuestionContainer } from '@components/kit/questionContainer';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { useNoWayBack } from '@components/screens/app/flowSteps';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { ROUTE_ONBOARDING_CREATING_CUSTOMER } from '@core/constants/OnboardingRoutes';
import { nextOnboardingRoute } from '@core/questionnaire/questionRouting';
import { useCustomerCreation } from './useCustomerCreation';

/** Waits until the back end has opened the account of a person who has signed the contract. */
export function CreatingCustomerScreen({ navigation }: StackScreenProps) {
  const { t } = useTranslation();
  // There is nothing to come back to.
  const { isCreated, hasFailed, retry } = useCustomerCreation(() =>
    navigation.replace(nextOnboardingRoute(ROUTE_ONBOARDING_CREATING_CUSTOMER)),
  );
  // The new customer is being signed in: behind this lies the sign-in form.
  useNoWayBack(isCreated && !hasFailed);
  return (
    <QuestionContainer containerType="full">
      {hasFailed ? (
        <ErrorWithRetry onRetry={retry} />
      ) : (
        <LoadingIndicator text={t('questions.accountCreation.confirming')} />
      )}
    </QuestionContainer>
  );
}
