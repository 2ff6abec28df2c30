import { Asset } from 'expo-asset';
import type { ImageSourcePropType } from 'react-native';

/** Pictures that ship with the app: ready in a moment, and then none of them pops in. */
export async function preloadPictures(pictures: readonly ImageSourcePropType[]) {
  await Asset.loadAsync(pictures as number[]);
}
