import { Camera as PhoneCamera, CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { CameraPermission, CameraProps } from './cameraProps';
import { toPicture } from './picture';

export const requestCameraPermission = (): Promise<CameraPermission> =>
  PhoneCamera.requestCameraPermissionsAsync();

/** On Android the preview shows all that will be on the picture only when it is given a ratio. */
const ratio = Platform.OS === 'android' ? '16:9' : undefined;

/** What the rear camera sees, behind all else. It focuses by itself. */
export function Camera({ ref }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  useImperativeHandle(ref, () => ({
    async takePicture() {
      // Asked too early, Android's camera never answers.
      if (!isReady.current) throw new Error('The camera shows nothing yet.');
      const picture = await camera.current?.takePictureAsync({ base64: true, quality: 0 });
      if (!picture) throw new Error('The camera is closed.');
      return toPicture(picture);
    },
  }));
  return (
    <CameraView
      ref={camera}
      facing="back"
      ratio={ratio}
      onCameraReady={() => {
        isReady.current = true;
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
