/*
 * Shows a numbered step with a title and a paragraph, either bare or in a padded box with further
 * content below. The box passes the step's props on and keeps `style` and `children` for itself.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { BoxWithPadding } from './boxes';
import { useLayout } from './layout';
import { TextDefault } from './text';
import { Spacing } from './tokens';

interface NumberedSectionProps {
  /**
   * Drawn as given; the caller does the numbering.
   */
  count: number;
  title: string;
  paragraph: string;
}

/** One step of an instruction. */
export function NumberedSection({ count, title, paragraph }: NumberedSectionProps) {
  // On wide layouts the badge stands beside the texts, otherwise above them. A `false` style is
  // ignored, so the narrow case needs no styles of its own.
  const { isWide } = useLayout();
  return (
    <View style={isWide && styles.wide}>
      <View style={styles.badge}>
        <TextDefault type="h5" color={Colors.white}>
          {count}
        </TextDefault>
      </View>
      <View style={isWide && styles.fill}>
        <TextDefault type="h5" style={{ marginBottom: Spacing.S10 }}>
          {title}
        </TextDefault>
        <TextDefault color={Colors.textSecondary}>{paragraph}</TextDefault>
      </View>
    </View>
  );
}

export const NumberedSectionBox = ({
  style,
  children,
  ...section
}: NumberedSectionProps & PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <BoxWithPadding style={style}>
    <NumberedSection {...section} />
    {children}
  </BoxWithPadding>
);

/**
 * `fill` gives the texts the width left beside the badge, so that a long paragraph wraps there.
 * The badge has both margins at all times: the bottom one parts it from the texts when stacked,
 * the right one when side by side.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  wide: { flexDirection: 'row', alignItems: 'center' },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 32,
    backgroundColor: Colors.primary,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: Spacing.S10,
    marginRight: Spacing.S32,
  },
});
