/*
 * Shows a modal with a single answer, yes, for as long as its flag in appStore is up. It only
 * reads that flag: the owner has to lower it in onYes, or the modal stays open after the press.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { IconAlert } from '@components/icons/MainIcons';
import { Analytics } from '@components/kit/analytics';
import { YesNoModal } from '@components/kit/modals';
import { appStore } from '@core/stores/appStore';

/** Leaves no way but to update the contract data. */
export const ContractForceModal = observer(function ContractForceModal({ onYes }: { onYes: () => void }) {
  const { t } = useTranslation();
  useEffect(() => {
    if (appStore.showContractForcekModal) Analytics.event('Contract', 'Show force modal');
  }, []);

  return (
    <YesNoModal
      isVisible={appStore.showContractForcekModal}
      icon={<IconAlert />}
      title={`${t('updateBasicInfo.title')}!`}
      content={t('updateBasicInfo.update-needed')}
      yesText={t('button.continue')}
      onYes={() => {
        // Logged first, because onYes closes the modal and leads to another screen.
        Analytics.event('Contract', 'force click', 'Yes');
        onYes();
      }}
    />
  );
});
