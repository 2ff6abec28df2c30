import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ButtonAbsoluteWithSecondary, fadingStripHeight } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Screen, ScreenWithBlur } from '@components/kit/screens';
import { questionStore } from '@core/stores/questionStore';
import { PhotoIdContent } from './PhotoIdContent';
import { openIdentityCardCamera } from './PhotoIdScreen';
import { PickImageButton } from './PickImageButton';

/** Asks a customer who is about to invest for a picture of the identity document. */
export function PortfolioPhotoIdScreen() {
  const { t } = useTranslation();
  useEffect(() => {
    questionStore.questionMode = 'contract';
  }, []);
  return (
    <Screen>
      <ScreenWithBlur>
        <PaddingHorizontal style={styles.content}>
          <PhotoIdContent />
        </PaddingHorizontal>
      </ScreenWithBlur>
      <ButtonAbsoluteWithSecondary title={t('idUpdate.take-picture')} onPress={openIdentityCardCamera} />
      <PickImageButton />
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: fadingStripHeight() } });
