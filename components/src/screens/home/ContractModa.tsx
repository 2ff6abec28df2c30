/*
 * Shows a modal that can be accepted or put off, for as long as its flag in appStore is up. Either
 * answer is logged and then passed to the owner, which decides what follows.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { IconUpdate } from '@components/icons/UpdateIcons';
import { Analytics } from '@components/kit/analytics';
import { YesNoModal } from '@components/kit/modals';
import { appStore } from '@core/stores/appStore';

/**
 * Both callbacks must lower appStore.showContractkModal, since the modal only reads it and would
 * otherwise stay open after an answer.
 */
interface ContractModaProps {
  onYes: () => void;
  onNo: () => void;
}

/** Offers the yearly update of the contract data. */
export const ContractModa = observer(function ContractModa({ onYes, onNo }: ContractModaProps) {
  const { t } = useTranslation();
  useEffect(() => {
    if (appStore.showContractkModal) Analytics.event('Contract', 'Show modal');
  }, []);

  return (
    <YesNoModal
      isVisible={appStore.showContractkModal}
      icon={<IconUpdate />}
      title={t('basicInfoUpdate.title')}
      content={t('basicInfoUpdate.update-yearly')}
      yesText={t('button.continue')}
      noText={t('button.not-now')}
      onYes={() => {
        Analytics.event('Contract', 'click', 'Yes');
        onYes();
      }}
      onNo={() => {
        Analytics.event('Contract', 'click', 'No');
        onNo();
      }}
    />
  );
});
