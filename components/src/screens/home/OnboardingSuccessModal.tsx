/*
 * Greets the customer in a modal whose visibility is a flag in the store; closing it clears that
 * flag, so it stays hidden until something sets it again.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconThumb } from '@components/icons/MainIcons';
import { YesNoModal } from '@components/kit/modals';
import { appStore } from '@core/stores/appStore';

export const OnboardingSuccessModal = observer(function OnboardingSuccessModal() {
  const { t } = useTranslation();
  // Any sum but zero selects the general welcome.
  const hasInvested = appStore.newInvestmentConfirmed !== 0;
  return (
    <YesNoModal
      isVisible={appStore.showOnboardingSuccessModal}
      icon={<IconThumb />}
      content={t(hasInvested ? 'home.welcome' : 'home.welcome-first-invest')}
      yesText={t('button.close')}
      onYes={() => (appStore.showOnboardingSuccessModal = false)}
    />
  );
});
