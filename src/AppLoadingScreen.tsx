import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { enableLayoutAnimations } from '@core/platform/layoutAnimations';
import { hideSplashScreen } from '@core/platform/splashScreen';
import { onStart } from './appChecks';
import { AppContainer } from './AppContainer';
import { cacheResourcesAsync } from './cacheResources';

/**
 * Renders nothing, so that the splash screen stays, until fonts and pictures are there. The checks begin here, above
 * what they may break: after a notice that cannot be drawn, a retry asks anew.
 */
export function AppLoadingScreen() {
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    enableLayoutAnimations();
    void onStart();
    cacheResourcesAsync()
      .catch((error) => console.warn(error))
      .finally(() => setReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} onLayout={hideSplashScreen}>
      <AppContainer />
    </SafeAreaProvider>
  );
}
