import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';

interface RowContainerProps extends PropsWithChildren {
  hideBorder?: boolean;
}

/** A row of a table in a wide window. */
export const TransactionRowContainer = ({ hideBorder, children }: RowContainerProps) => (
  <FlexRow style={[styles.row, !hideBorder && SharedStyles.bottomBorder]}>{children}</FlexRow>
);

/** A row of a list on a phone, which opens something. */
export const TransactionRowContainerMobile = ({
  hideBorder,
  onPress,
  children,
}: RowContainerProps & { onPress: () => void }) => (
  <UiTouchable onPress={onPress} style={[styles.rowMobile, !hideBorder && SharedStyles.bottomBorder]}>
    {children}
  </UiTouchable>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 6, padding: Spacing.S20 },
  rowMobile: { padding: Spacing.S16 },
});
