/*
 * Asks for the camera permission on mounting and shows one of three views: a bare background until
 * the answer is there, an explanation with a button after a refusal, or the camera after consent.
 * The permission state in UiCamera chooses between them. Once the camera is open, the shutter
 * takes a picture through a ref and hands it to onCapture, and what happens to it then is up to
 * the caller.
 */
import type { TFunction } from 'i18next';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { IconClose } from '@components/icons/MainIcons';
import { UiButton } from '@components/kit/buttons';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { CloseToProfileButton } from '@components/screens/app/CloseButtons';
import { Colors } from '@core/constants/Colors';
import { NavigationService } from '@core/navigation/navigationService';
import { openAppSettings } from '@core/platform/appSettings';
import { Camera, requestCameraPermission } from '@core/platform/Camera';
import type { CameraHandle, CameraPermission } from '@core/platform/cameraProps';
import type { IdentityPhoto } from '@core/stores/appStore';
import { ImageFrame } from './ImageFrame';
import { TakePhotoButton } from './TakePhotoButton';

interface UiCameraProps {
  t: TFunction;
  /**
   * Called only with a picture that was really taken, not after a failure.
   */
  onCapture: (picture: IdentityPhoto) => void;
}

/** Shows what the camera sees and takes one picture of it, if the phone's owner lets the app do so. */
export function UiCamera(props: UiCameraProps) {
  /** Absent until the owner has answered. */
  const [permission, setPermission] = useState<CameraPermission>();
  // The permission read in here is the one from the render that made this function, so it is the
  // answer before the new one. If the first refusal allows asking again and the second does not,
  // the second is only stored, and the next press opens the settings. On mounting it is undefined,
  // so the settings stay closed.
  const askPermission = async () => {
    // Asked even after a final refusal, since the owner may have allowed the camera in the
    // settings meanwhile.
    const answer = await requestCameraPermission();
    setPermission(answer);
    // Android asks twice at most. A press after that leads to where the camera can still be allowed.
    if (!answer.granted && permission?.canAskAgain === false) void openAppSettings();
  };
  // Keeps the function of the first render, so the effect needs no dependencies and asks once per
  // mount.
  const askFirst = useRef(askPermission);
  // The void matters: React would take a returned promise for a clean-up function.
  useEffect(() => void askFirst.current(), []);

  // No answer is not a refusal. Without this line the explanation would flash up even for an owner
  // who has long allowed the camera.
  if (!permission) return <View style={styles.background} />;
  return permission.granted ? (
    <OpenCamera {...props} />
  ) : (
    <PermissionNeeded {...props} onAsk={askPermission} />
  );
}

function PermissionNeeded({ t, onAsk }: Pick<UiCameraProps, 't'> & { onAsk: () => void }) {
  return (
    <View style={[styles.background, styles.centred]}>
      <CloseToProfileButton absolute />
      <PaddingHorizontal>
        <Title style={styles.centredText}>{t('camera.user-rights')}</Title>
        <Paragraph style={styles.centredText}>{t('camera.user-rights-instructions')}</Paragraph>
        {Platform.OS === 'ios' ? (
          // Once refused, iOS does not ask again.
          <UiButton title={t('button.go-to-settings')} onPress={openAppSettings} />
        ) : (
          <UiButton title={t('button.ask-permissions-again')} onPress={onAsk} />
        )}
      </PaddingHorizontal>
    </View>
  );
}

function OpenCamera({ t, onCapture }: UiCameraProps) {
  const camera = useRef<CameraHandle>(null);
  const [isTaking, setTaking] = useState(false);

  const takePicture = async () => {
    // While this is true, the shutter is not rendered and a black layer covers the preview, so
    // that no second picture is started during the first.
    setTaking(true);
    // After a failure the shutter is there again.
    const picture = await camera.current?.takePicture().catch(() => undefined);
    // Comes before the check of the picture, so the shutter returns after a failure too.
    setTaking(false);
    if (picture) onCapture(picture);
  };

  return (
    <View style={[styles.background, styles.centred]}>
      <Camera ref={camera} />
      <ImageFrame />
      {isTaking && (
        <View style={[StyleSheet.absoluteFill, styles.centred, { backgroundColor: '#000' }]}>
          <ActivityIndicator size="large" />
        </View>
      )}
      <UiTouchable
        accessibilityLabel={t('button.close')}
        onPress={NavigationService.goBack}
        style={styles.close}
      >
        <IconClose color={Colors.white} />
      </UiTouchable>
      {!isTaking && <TakePhotoButton accessibilityLabel={t('button.take-picture')} onPress={takePicture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, backgroundColor: Colors.background },
  centred: { justifyContent: 'center' },
  centredText: { textAlign: 'center' },
  close: { position: 'absolute', bottom: Spacing.S48, right: 18 },
});
