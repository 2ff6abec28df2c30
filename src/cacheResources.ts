import { loadAsync } from 'expo-font';
import { preloadedPictures } from '@assets/pictures';
import { FontFamily } from '@components/kit/tokens';
import { preloadPictures } from '@core/platform/preloadPictures';

/** Texts name only the family keys, so another typeface changes these lines alone. */
const fonts = {
  [FontFamily.avenirNextMedium]: require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
  [FontFamily.avenirNextDemiBold]: require('@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf'),
  [FontFamily.avenirNextBold]: require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf'),
};

let loading: Promise<void> | undefined;

async function load() {
  try {
    await loadAsync(fonts);
    await preloadPictures(Object.values(preloadedPictures));
  } catch (error) {
    loading = undefined;
    throw error;
  }
}

/** Whoever calls while it runs, or after it has succeeded, gets the same; a failure is tried again. */
export const cacheResourcesAsync = () => (loading ??= load());
