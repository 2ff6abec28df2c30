import * as ImagePicker from 'expo-image-picker';
import { Platform } from 'react-native';
import type { IdentityPhoto } from '@core/stores/appStore';
import { reportUncovered } from './covers';
import { toPicture } from './picture';

/** Only iOS has to be asked; elsewhere the library itself shows the app no more than what is picked. */
export async function mayPickPictures(): Promise<boolean> {
  if (Platform.OS !== 'ios') return true;
  const { status } = await ImagePicker.requestMediaLibraryPermissionsAsync();
  return status === 'granted';
}

/** At full quality a phone's pictures are so large that a slow network cannot send them in time. */
const QUALITY = 0.5;

/** The picture that the user picks and crops; nothing when they think better of it. */
export async function pickPicture(): Promise<IdentityPhoto | undefined> {
  const opened = ImagePicker.launchImageLibraryAsync({ allowsEditing: true, base64: true, quality: QUALITY });
  const { assets } = await opened.finally(reportUncovered);
  return assets?.[0] && toPicture(assets[0]);
}
