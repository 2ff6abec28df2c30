/*
 * Asks whether the person really wants to stop the onboarding, and reports the choice to its
 * parent.
 */
import { useTranslation } from 'react-i18next';
import { IconFeedback } from '@components/icons/MainIcons';
import { YesNoModal } from '@components/kit/modals';

interface ConfirmLeaveOnboardingModalProps {
  visible: boolean;
  onYes: () => void;
  onNo: () => void;
}

/**
 * Keeps no state of its own: the parent has to set visible to false after either answer. Yes means
 * to stop, No means to stay.
 */
export function ConfirmLeaveOnboardingModal({ visible, onYes, onNo }: ConfirmLeaveOnboardingModalProps) {
  const { t } = useTranslation();
  return (
    <YesNoModal
      isVisible={visible}
      icon={<IconFeedback />}
      title={t('idUpdate.are-you-sure-title')}
      content={t('onboarding.confirm-leave-onboarding')}
      yesText={t('button.stop')}
      noText={t('button.cancel')}
      buttonDirection="column"
      hideContainer
      onYes={onYes}
      onNo={onNo}
    />
  );
}
