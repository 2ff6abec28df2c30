import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppGradient } from '@components/kit/boxes';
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

/** Takes the place of a whole report that could not be loaded. */
export const ReportError = ({ onRetry }: { onRetry: () => void }) => (
  <Screen>
    <ErrorWithRetry onRetry={onRetry} />
  </Screen>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: Spacing.S16,
    paddingBottom: Spacing.S40,
    paddingHorizontal: Spacing.PADDING,
  },
});
