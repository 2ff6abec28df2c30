import { useEffect, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { hideSplashScreen } from '@core/platform/splashScreen';
import { AppContainer } from './AppContainer';
import { cacheResourcesAsync } from './cacheResources';

/** Renders nothing, so that the splash screen stays, until fonts and pictures are there. */
export function AppLoadingScreen() {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    cacheResourcesAsync()
      .catch((error) => console.warn(error))
      .finally(() => setReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <SafeAreaProvider onLayout={hideSplashScreen}>
      <AppContainer />
    </SafeAreaProvider>
  );
}
