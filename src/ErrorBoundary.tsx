/*
 * Catches what its children throw while rendering, logs it and shows a view with a retry instead.
 */
import { Component, type PropsWithChildren } from 'react';
import { Screen } from '@components/kit/screens';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { logger } from '@core/logger';

/** Replaces what lies below when it fails to render; the retry builds it afresh. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: Error) {
    logger.error(error, 'error boundary');
  }

  /**
   * Clearing the flag mounts the children again with new state. If they still throw, the error
   * view comes back.
   */
  private readonly retry = () => this.setState({ hasError: false });

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <Screen>
        <ErrorWithRetry onRetry={this.retry} />
      </Screen>
    );
  }
}
