import { useTranslation } from 'react-i18next';
import { IconFeedback } from '@components/icons/MainIcons';
import { YesNoModal } from '@components/kit/modals';

interface ConfirmPassIdentityModalProps {
  visible: boolean;
  /** The picture is taken now after all. */
  onYes: () => void;
  onNo: () => void;
}

/** Nobody invests before the picture is sent, so putting it off takes a second thought. */
export function ConfirmPassIdentityModal({ visible, onYes, onNo }: ConfirmPassIdentityModalProps) {
  const { t } = useTranslation();
  return (
    <YesNoModal
      isVisible={visible}
      icon={<IconFeedback />}
      title={t('idUpdate.are-you-sure-title')}
      content={t('idUpdate.are-you-sure-content')}
      buttonDirection="column"
      noText={t('idUpdate.are-you-sure-no')}
      onNo={onNo}
      yesText={t('idUpdate.are-you-sure-yes')}
      onYes={onYes}
    />
  );
}
