import { useTranslation } from 'react-i18next';
import { Title } from '@components/kit/text';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { OnboardingContainer } from '@components/screens/questions/OnboardingContainer';
import { RegisterForm } from '@components/screens/signin/RegisterForm';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_ONBOARDING_REGISTER } from '@core/constants/OnboardingRoutes';
import { nextOnboardingRoute } from '@core/questionnaire/questionRouting';
import { questionStore } from '@core/stores/questionStore';

/** Gives a new customer the login with which they go on, and sign in later. */
export function RegisterScreen({ navigation }: StackScreenProps) {
  const { t } = useTranslation();
  return (
    <OnboardingContainer>
      <Title>{t('app.questions.onboardingregister.createusername')}</Title>
      <RegisterForm
        isOnboarding
        emailDisabled={false}
        buttonTitle={t('button.next')}
        apiCall={authentication.doRegistration}
        onSuccess={({ email }) => {
          questionStore.email = email;
        }}
        // The login is there: coming back, its e-mail address would be taken.
        toNextRoute={() => navigation.replace(nextOnboardingRoute(ROUTE_ONBOARDING_REGISTER))}
        analyticsCategory="Onboarding"
        analyticsAction="Register"
      />
    </OnboardingContainer>
  );
}
