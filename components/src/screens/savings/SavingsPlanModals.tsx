/*
 * Shows the three dialogs around a monthly saving plan: the question before it ends, the notice
 * that it has ended, and the notice that saving has started. The first two follow the stop prop,
 * which the parent owns, so at most one of them is visible and neither closes by itself. The third
 * follows a flag in appStore, which its own button clears.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconMoneyHand } from '@components/icons/MainIcons';
import { YesNoModal } from '@components/kit/modals';
import { appStore } from '@core/stores/appStore';

interface SavingsPlanModalsProps {
  /** "asked" while the customer is to confirm the end, "ended" until they have read that it came. */
  stop?: 'asked' | 'ended';
  isStopping: boolean;
  onStop: () => void;
  /**
   * Serves both as the no to the question and as the button of the ended notice, so it has to
   * clear stop in either case.
   */
  onClose: () => void;
}

export const SavingsPlanModals = observer(function SavingsPlanModals({
  stop,
  isStopping,
  onStop,
  onClose,
}: SavingsPlanModalsProps) {
  const { t } = useTranslation();
  return (
    <>
      <YesNoModal
        isVisible={stop === 'ended'}
        icon={<IconMoneyHand />}
        title={t('invest.monthly-saving-plan-ended')}
        content={t('invest.activate-monthly-saving-plan-again')}
        yesText={t('button.continue')}
        onYes={onClose}
      />
      <YesNoModal
        isVisible={stop === 'asked'}
        icon={<IconMoneyHand />}
        title={t('invest.end-monthly-saving-plan-question')}
        content={t('invest.monthly-invest-desc')}
        buttonDirection="column"
        loading={isStopping}
        onNo={onClose}
        onYes={onStop}
      />
      <YesNoModal
        isVisible={appStore.showSavingsPlanDoneModal}
        icon={<IconMoneyHand />}
        title={t('invest.monthly-saving-started')}
        yesText={t('button.continue')}
        onYes={() => appStore.setShowSavingsPlanDoneModal(false)}
      />
    </>
  );
});
