/*
 * Shows the photo kept in the store across the whole screen, with buttons to retake or accept it.
 * Accepting leaves the photo in the store and moves on to the validity step; retaking clears it
 * and tells the parent.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { UiButton } from '@components/kit/buttons';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { ROUTE_IDENTITY_CARD_VALIDITY } from '@core/constants/IdentityCardRoutes';
import { ROUTE_ONBOARDING_IDENTITY_VALIDITY } from '@core/constants/OnboardingRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';

/**
 * Sends nothing itself. The mode is read when the button is pressed, and decides between the route
 * of a contract update and that of onboarding.
 */
function savePhoto() {
  Analytics.event('Camera', 'save');
  const isRenewal = questionStore.isContractUpdate;
  NavigationService.navigate(isRenewal ? ROUTE_IDENTITY_CARD_VALIDITY : ROUTE_ONBOARDING_IDENTITY_VALIDITY);
}

/** The picture that was taken, to be accepted or taken again. */
export const CameraImage = observer(function CameraImage({ onRetake }: { onRetake: () => void }) {
  const { t } = useTranslation();
  const { photoId } = appStore;
  // Clearing the photo can render this once more before the parent has replaced it, and then there
  // is no picture to draw.
  if (!photoId) return null;

  const retake = () => {
    Analytics.event('Camera', 'retake');
    appStore.setPhotoId(undefined);
    onRetake();
  };
  // The store holds bare base64 data; the prefix that makes it an image address is added here.
  return (
    <BackgroundPicture source={{ uri: `data:image/jpeg;base64,${photoId.base64}` }} style={styles.picture}>
      <FlexRow style={styles.buttons}>
        <UiButton
          type="secondarywhite"
          title={t('button.take-picture')}
          onPress={retake}
          containerStyle={styles.button}
        />
        <UiButton title={t('button.accept')} onPress={savePhoto} containerStyle={styles.button} />
      </FlexRow>
    </BackgroundPicture>
  );
});

const styles = StyleSheet.create({
  picture: { flex: 1, justifyContent: 'flex-end' },
  buttons: { columnGap: Spacing.S16, marginHorizontal: Spacing.S16, marginBottom: Spacing.S24 },
  button: { flex: 1 },
});
