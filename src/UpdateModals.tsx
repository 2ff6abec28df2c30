/*
 * Asks two questions about updates, each shown by a flag in appStore. checkForUpdate sets the
 * store flags at the start and when the app returns to the foreground; declining only clears the
 * flag that shows the modal. An optional store update that was closed is therefore offered again
 * as soon as a later check still finds a newer version.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { IconUpdate } from '@components/icons/UpdateIcons';
import { Analytics } from '@components/kit/analytics';
import { YesNoModal } from '@components/kit/modals';
import { isAndroid } from '@core/platform/platformFlags';
import { reloadApp } from '@core/platform/releaseChannel';
import { openStorePage } from '@core/platform/systemLinks';
import { settings } from '@core/settings';
import { appStore } from '@core/stores/appStore';

const store = isAndroid
  ? { name: 'Play Store', page: settings.playStorePage }
  : { name: 'App Store', page: settings.appStorePage };

/** Asks for a newer version from the store. A forced one cannot be declined. */
export const UpdateAppStoreModal = observer(function UpdateAppStoreModal() {
  const { t } = useTranslation();
  // With 1.60.5 installed and 1.61.0 both current and required, both flags are true and onNo is
  // undefined. Accepting opens the store page but leaves the flag, so the modal still stands when
  // the user comes back.
  const { storeUpdate, storeUpdateForce } = appStore;

  useEffect(() => {
    if (appStore.storeUpdate) Analytics.event('Update', 'Show Store Update modal');
  }, []);

  return (
    <YesNoModal
      icon={<IconUpdate />}
      isVisible={storeUpdate}
      title={t('update.new-version-available')}
      content={t(storeUpdateForce ? 'update.please-update-from-store' : 'update.force-update')}
      yesText={store.name}
      onYes={() => openStorePage(store.page)}
      noText={t('button.close')}
      onNo={storeUpdateForce ? undefined : () => runInAction(() => (appStore.storeUpdate = false))}
    />
  );
});

/**
 * Serves both answers. After a yes it runs in finally, so the modal closes even if the restart
 * fails.
 */
const hideUpdate = () => runInAction(() => (appStore.otaUpdate = false));

/** Offers to restart with an update that has been downloaded already. */
export const UpdateModal = observer(function UpdateModal() {
  const { t } = useTranslation();

  useEffect(() => {
    if (appStore.otaUpdate) Analytics.event('Update', 'Show Ota Update modal');
  }, []);

  return (
    <YesNoModal
      icon={<IconUpdate />}
      isVisible={appStore.otaUpdate}
      title={t('update.new-version-available')}
      content={t('update.update-instructions')}
      yesText={t('button.refresh')}
      onYes={() => reloadApp().finally(hideUpdate)}
      noText={t('button.not-now')}
      onNo={hideUpdate}
    />
  );
});
