import { ScreenBoundary } from '@components/kit/boundaries';
import { AppLoadingScreen } from './AppLoadingScreen';

/** The root view. */
export const AppWithError = () => (
  <ScreenBoundary>
    <AppLoadingScreen />
  </ScreenBoundary>
);
