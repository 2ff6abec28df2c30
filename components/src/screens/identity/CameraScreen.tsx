/*
 * Switches between the camera and the picture just taken, which is handed over through the store.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Analytics } from '@components/kit/analytics';
import { appStore } from '@core/stores/appStore';
import { CameraImage } from './CameraImage';
import { UiCamera } from './UiCamera';

/** Takes pictures of the identity document until one is accepted. */
export function CameraScreen() {
  const { t } = useTranslation();
  // Starts false, so a photo left in the store does not skip the camera.
  const [isTaken, setTaken] = useState(false);
  if (isTaken) return <CameraImage onRetake={() => setTaken(false)} />;
  return (
    <UiCamera
      t={t}
      onCapture={(picture) => {
        Analytics.event('Camera', 'capture');
        // Stored first, as the next view draws nothing without it.
        appStore.setPhotoId(picture);
        setTaken(true);
      }}
    />
  );
}
