import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { ButtonAbsoluteWithSecondary } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Screen, ScreenWithBlur } from '@components/kit/screens';
import { PhotoIdContent } from './PhotoIdContent';
import { openIdentityCardCamera, useRenewalMode } from './PhotoIdScreen';
import { PickImageButton } from './PickImageButton';

/** What the pinned button takes above the one below it. */
const BUTTON_ROOM = 80;

/** Asks a customer who is about to invest for a picture of the identity document. */
export function PortfolioPhotoIdScreen() {
  const { t } = useTranslation();
  useRenewalMode();
  return (
    <Screen>
      <ScreenWithBlur>
        <PaddingHorizontal>
          <PhotoIdContent />
        </PaddingHorizontal>
      </ScreenWithBlur>
      <View style={{ height: BUTTON_ROOM }} />
      <ButtonAbsoluteWithSecondary title={t('idUpdate.take-picture')} onPress={openIdentityCardCamera} />
      <PickImageButton />
    </Screen>
  );
}
