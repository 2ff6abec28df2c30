import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { YesNoModal } from '@components/kit/modals';
import { fiKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

/** A notice of the service to everybody. Once read, it stays away until the next sign-in. */
export const WarningNotificationModal = observer(function WarningNotificationModal() {
  const { t } = useTranslation();
  const { currentLanguage, warningNotificationData: notice, warningNotificationDismissed } = appStore;
  const isFinnish = currentLanguage === fiKey;
  return (
    <YesNoModal
      isVisible={notice.ongoing && !warningNotificationDismissed}
      title={isFinnish ? notice.header : notice.headerSe}
      content={isFinnish ? notice.paragraph : notice.paragraphSe}
      yesText={t('button.continue')}
      onYes={() => appStore.setWarningNotificationDismissed(true)}
    />
  );
});
