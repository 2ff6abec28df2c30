import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { UiButton } from '@components/kit/buttons';
import { apologize } from '@components/screens/app/apology';
import { ROUTE_IDENTITY_CARD_VALIDITY } from '@core/constants/IdentityCardRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { showAlert } from '@core/platform/alert';
import { mayPickPictures, pickPicture } from '@core/platform/imageLibrary';
import { appStore } from '@core/stores/appStore';

async function pickFromImageLibrary(t: TFunction) {
  if (!(await mayPickPictures())) return showAlert(t('idUpdate.rights-needed'));
  const picture = await pickPicture();
  if (!picture) return;
  appStore.setPhotoId(picture);
  NavigationService.navigate(ROUTE_IDENTITY_CARD_VALIDITY);
}

/** For those who have a picture of their document already. */
export function PickImageButton() {
  const { t } = useTranslation();
  return (
    <UiButton
      type="secondaryplain"
      title={t('idUpdate.upload')}
      onPress={() => {
        Analytics.event('IdentityCard', 'Pick from library');
        // A picture may be damaged, or lie in a cloud that is out of reach.
        pickFromImageLibrary(t).catch(apologize);
      }}
    />
  );
}
