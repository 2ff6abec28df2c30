import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppGradient } from '@components/kit/boxes';
import { ScreenWithBlur } from '@components/kit/screens';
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

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    paddingTop: Spacing.S16,
    paddingBottom: Spacing.S40,
    paddingHorizontal: Spacing.PADDING,
  },
});
