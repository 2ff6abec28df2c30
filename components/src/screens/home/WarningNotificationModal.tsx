import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { YesNoModal } from '@components/kit/modals';
import { noticeTexts } from '@core/language/noticeTexts';
import { appStore } from '@core/stores/appStore';

/** A notice of the service to everybody. Once read, it stays away until the next sign-in. */
export const WarningNotificationModal = observer(function WarningNotificationModal() {
  const { t } = useTranslation();
  const { warningNotificationData: notice, warningNotificationDismissed } = appStore;
  const { header, paragraph } = noticeTexts(notice);
  return (
    <YesNoModal
      isVisible={notice.ongoing && !warningNotificationDismissed}
      title={header}
      content={paragraph}
      yesText={t('button.continue')}
      onYes={() => appStore.setWarningNotificationDismissed(true)}
    />
  );
});
