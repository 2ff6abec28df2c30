/*
 * Shows the sign-in settings, the language row and the sign-out button. The settings card appears
 * just while the base customer is active; the button is there in both cases. Both components
 * observe the store, so a change of customer or of two-factor state redraws them.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { UiButton } from '@components/kit/buttons';
import { Spacing } from '@components/kit/tokens';
import { authentication } from '@core/backend/authentication/authenticationService';
import { ROUTE_SIGN_IN, ROUTE_TWO_FACTOR_TOGGLE_START } from '@core/constants/AppRoutes';
import { ROUTE_PROFILE_CHANGE_PASSWORD } from '@core/constants/ProfileRoutes';
import { changeLanguage } from '@core/language/language';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { CardWithLinks } from './CardWithLinks';
import { useBiometricSwitch } from './useBiometricSwitch';

/**
 * The sign-in screen is opened after the sign-out has finished. If that call rejects, the reset is
 * not reached and the person stays on this screen.
 */
async function signOut() {
  await authentication.signOut();
  NavigationService.reset(1, ROUTE_SIGN_IN);
}

/** How one signs in, the language, and the way out. */
export const AuthenticationSection = observer(function AuthenticationSection() {
  const { t } = useTranslation();
  return (
    <>
      {appStore.isBaseCustomerActive && <SettingsCard />}
      <UiButton
        type="secondary"
        title={t('menu.logout')}
        onPress={signOut}
        containerStyle={{ marginTop: Spacing.S32 }}
      />
    </>
  );
});

/**
 * A component of its own, so that `useBiometricSwitch` runs just when the card is shown; a hook
 * cannot be called conditionally in the section above.
 */
const SettingsCard = observer(function SettingsCard() {
  const { t } = useTranslation();
  const biometrics = useBiometricSwitch();
  const biometricRow = {
    title: biometrics.isFace
      ? t('profile.settingsSection.use-face-id')
      : t('profile.settingsSection.use-fingerprint'),
    // The switch alone is pressed, not the row around it.
    props: { switchProps: biometrics.switchProps, onPress: undefined },
  };
  // Both titles lead to the same route; the store's state decides only the wording.
  const twoFactorTitle = appStore.twoFactorEnabled
    ? t('profile.settingsSection.remove-two-factor')
    : t('profile.settingsSection.add-two-factor');
  // The biometric row is spread in from a list of one or none, so it leaves no gap on a phone
  // without such sign-in.
  return (
    <CardWithLinks
      title={t('profile.settingsSection.title')}
      items={[
        ...(biometrics.isPossible ? [biometricRow] : []),
        { title: twoFactorTitle, link: ROUTE_TWO_FACTOR_TOGGLE_START },
        { title: t('profile.settingsSection.change-password'), link: ROUTE_PROFILE_CHANGE_PASSWORD },
        {
          title: t('profile.settingsSection.change-language'),
          value: t('languageChange'),
          // The arrow function passes a fixed argument, whatever the row gives its press handler.
          onPress: () => changeLanguage(true),
        },
      ]}
    />
  );
});
