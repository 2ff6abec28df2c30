/*
 * Provides the two kinds of line in the holdings views: a pressable one with a coloured dot for a
 * group, and a plain one for an instrument. Both leave out the share once it reaches 100 percent,
 * so a group that makes up the whole fund shows just its name.
 */
import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { formatPercentageTwoDecimal, toFullPercentageText } from '@core/helpers/formatPercentages';
import type { Holding, HoldingGroup } from './holdings';

export type RowIcon = ComponentType<{ color?: string }>;

interface RowProps extends HoldingGroup {
  /**
   * Receives only the id; a caller that needs the whole group keeps it in a closure, as
   * FundDistibution does.
   */
  onPress: (id: string) => void;
  Icon?: RowIcon;
  style?: StyleProp<ViewStyle>;
}

/** One group of holdings; the press goes a level down or back. */
export const Row = ({ id, name, share, color, onPress, Icon, style }: RowProps) => (
  <UiTouchable onPress={() => onPress(id)} style={[styles.row, style]}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <TextDefault type="t2" numberOfLines={1} style={styles.name}>
      {name}
    </TextDefault>
    {share < 100 && (
      <TextDefault type="t2" style={styles.share}>{`${toFullPercentageText(share)} %`}</TextDefault>
    )}
    {Icon && <Icon color={Colors.text} />}
  </UiTouchable>
);

/**
 * Has no press handler, since nothing lies below an instrument.
 */
export const InstrumentRow = ({ name, share }: Holding) => (
  <FlexRow style={styles.row}>
    <TextDefault type="t3" color={Colors.textSecondary} numberOfLines={1} style={styles.name}>
      {name}
    </TextDefault>
    {share < 100 && <TextDefault type="t3">{`${formatPercentageTwoDecimal(share)} %`}</TextDefault>}
  </FlexRow>
);

/**
 * The name takes the free width and is cut to one line, while the fixed width of a group's share
 * keeps the figures and their dividing lines in one column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.S8 },
  dot: { width: 10, height: 10, borderRadius: 5, marginRight: Spacing.S10 },
  name: { flex: 1, marginRight: Spacing.S8 },
  share: {
    width: 60,
    marginRight: Spacing.S8,
    textAlign: 'right',
    borderLeftWidth: 1,
    borderLeftColor: SharedStyles.topBorder.borderTopColor,
  },
});
