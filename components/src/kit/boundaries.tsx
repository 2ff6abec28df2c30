import { Component, createContext, type PropsWithChildren, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { logger } from '@core/logger';
import { BoxWithPaddingMargin } from './boxes';
import { Screen } from './screens';
import { ErrorWithRetry } from './statusViews';

/** Whose data a screen draws, and which state of them. */
type ShownData = readonly unknown[];

interface BoundaryProps {
  /** A change starts afresh what has failed: the next data may be sound. */
  data: ShownData;
  failureView: (retry: () => void) => ReactNode;
}

const isSame = (one: ShownData, other: ShownData) =>
  one.length === other.length && one.every((value, index) => Object.is(value, other[index]));

/** Replaces what lies below when it can't be drawn. */
class Boundary extends Component<PropsWithChildren<BoundaryProps>, { hasFailed: boolean; data: ShownData }> {
  override state = { hasFailed: false, data: this.props.data };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ data }: BoundaryProps, state: { data: ShownData }) =>
    isSame(data, state.data) ? null : { hasFailed: false, data };

  override componentDidCatch(error: Error) {
    logger.error(error, 'error boundary');
  }

  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? this.props.failureView(this.retry) : this.props.children;
  }
}

const ScreenData = createContext<ShownData>([]);

interface ScreenBoundaryProps {
  data?: ShownData;
  /** Loads anew what may have been at fault. */
  onRetry?: () => void;
}

/**
 * Around every screen; the navigators see to that. It is the only one for the steps of a payment, a signing or the
 * questionnaire, so that nobody confirms half a page.
 */
export const ScreenBoundary = ({ data = [], onRetry, children }: PropsWithChildren<ScreenBoundaryProps>) => (
  <ScreenData value={data}>
    <Boundary
      data={data}
      failureView={(retry) => (
        <Screen>
          <ErrorWithRetry
            onRetry={() => {
              onRetry?.();
              retry();
            }}
          />
        </Screen>
      )}
    >
      {children}
    </Boundary>
  </ScreenData>
);

interface SectionBoundaryProps extends Pick<ScreenBoundaryProps, 'onRetry'> {
  /** What the section draws beside the screen's data. */
  data?: ShownData;
  style?: StyleProp<ViewStyle>;
}

/** Around each box that stands for itself: one that can't be drawn says so in its place, and the others stay. */
export function SectionBoundary({
  data = [],
  onRetry,
  style,
  children,
}: PropsWithChildren<SectionBoundaryProps>) {
  return (
    <Boundary
      data={[...useContext(ScreenData), ...data]}
      failureView={(retry) => (
        <BoxWithPaddingMargin style={style}>
          <ErrorWithRetry
            onRetry={() => {
              onRetry?.();
              retry();
            }}
          />
        </BoxWithPaddingMargin>
      )}
    >
      {children}
    </Boundary>
  );
}

/** For one of many rows, which nobody misses: left out when it can't be drawn. */
export const RowBoundary = ({ data, children }: PropsWithChildren<{ data: ShownData }>) => (
  <Boundary data={data} failureView={() => null}>
    {children}
  </Boundary>
);
