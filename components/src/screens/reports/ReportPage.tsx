import type { PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppGradient } from '@components/kit/boxes';
import { ScreenBoundary } from '@components/kit/boundaries';
import { Screen, ScreenWithBlur } from '@components/kit/screens';
import { ErrorWithRetry, LoadingIndicator } from '@components/kit/statusViews';
import { Spacing } from '@components/kit/tokens';

interface ReportPageProps {
  style?: StyleProp<ViewStyle>;
}

/** The scrolling page that the screens of the reports tab stand on. */
export const ReportPage = ({ style, children }: PropsWithChildren<ReportPageProps>) => (
  <ScreenWithBlur>
    <AppGradient style={[styles.page, style]}>{children}</AppGradient>
  </ScreenWithBlur>
);

/** The page of a list, or of one of its rows. */
export const ReportListPage = ({ children }: PropsWithChildren) => (
  <ReportPage style={{ paddingTop: Spacing.S24, paddingBottom: Spacing.S24 }}>{children}</ReportPage>
);

/** Takes the place of a list while it loads. */
export const ListLoadingIndicator = () => (
  <LoadingIndicator type="inline" style={{ marginTop: Spacing.S40 }} />
);

interface FilteredReportProps {
  /** What its store holds, by reference. */
  report: unknown;
  loading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
  filter: ReactNode;
}

/**
 * A report with its filters above the sums and rows. The store outlives the screen: rows that can't be drawn count as
 * a failed load, or they would stand in the way of the next one.
 */
export const FilteredReport = ({
  report,
  loading,
  hasFailed,
  onRetry,
  filter,
  children,
}: PropsWithChildren<FilteredReportProps>) =>
  hasFailed ? (
    <Screen>
      <ErrorWithRetry onRetry={onRetry} />
    </Screen>
  ) : (
    <ScreenBoundary data={[report]} onRetry={onRetry}>
      <ReportListPage>
        {filter}
        {loading ? <ListLoadingIndicator /> : children}
      </ReportListPage>
    </ScreenBoundary>
  );

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: Spacing.S16,
    paddingBottom: Spacing.S40,
    paddingHorizontal: Spacing.PADDING,
  },
});
