import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_SIGN_IN } from '@core/constants/AppRoutes';
import { changeLanguage } from '@core/language/language';
import { NavigationService } from '@core/navigation/navigationService';

async function signOut() {
  await authentication.signOut();
  NavigationService.reset(1, ROUTE_SIGN_IN);
}

export function AuthenticationSection() {
  const { t } = useTranslation();
  return (
    <>
      <UiButton type="secondaryplain" title={t('languageChange')} onPress={() => changeLanguage(true)} />
      <UiButton
        type="secondary"
        title={t('menu.logout')}
        onPress={signOut}
        containerStyle={{ marginTop: Spacing.S32 }}
      />
    </>
  );
}
