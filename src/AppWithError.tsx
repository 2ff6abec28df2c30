import { AppLoadingScreen } from './AppLoadingScreen';
import { ErrorBoundary } from './ErrorBoundary';

/** The root view. */
export const AppWithError = () => (
  <ErrorBoundary>
    <AppLoadingScreen />
  </ErrorBoundary>
);
