/*
 * Draws one cell of a wrapping grid: an icon, then whichever of the titles, amount, caption and
 * note are given, one below the other. Cells know nothing of each other; each works out its width
 * and borders from its own index, the number of columns and the item count, so the caller must
 * number them from zero without gaps.
 */
import { type ComponentType, memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ColorProps } from '@components/icons/canvas';
import { useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { translateText } from '@core/language/translation';

interface IconBoxProps {
  // The texts are translation keys, or finished.
  title?: string;
  title2?: string;
  text?: string;
  note?: string;
  /**
   * Shown as given, never looked up as a translation key.
   */
  amount?: string;
  /**
   * Greys the icon and the title; the other texts keep their colours.
   */
  disabled?: boolean;
  icon?: ComponentType<ColorProps>;
  /** Ready to show, after the icon. */
  iconComponent?: ReactNode;
  /** The place in the grid, which decides on the borders. */
  index: number;
  /**
   * Needed to find the last row, whose cells get no bottom border.
   */
  itemCount?: number;
  columnsDesktop?: number;
  hideBottomBorder?: boolean;
  /**
   * Counts on wide layouts only; on small ones the line between the two columns stays.
   */
  hideRightBorder?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const COLUMNS_SMALL = 2;

/** One figure of a grid, under its icon. It is drawn anew only when it changes, as a slider may move the others. */
export const IconBox = memo(function IconBox({
  title,
  title2,
  text,
  note,
  amount,
  disabled,
  icon: Icon,
  iconComponent,
  index,
  itemCount = 6,
  columnsDesktop = 3,
  hideBottomBorder,
  hideRightBorder,
  style,
  textStyle,
}: IconBoxProps) {
  // The texts follow the language.
  useTranslation();
  const { isSmall } = useLayout();
  const columns = isSmall ? COLUMNS_SMALL : columnsDesktop;
  // With 3 columns, index 2 and index 5 end a row, as 5 % 3 is 2. The outer edge of the grid needs
  // no line.
  const isLastInRow = index % columns === columns - 1;
  const hasRightBorder = !isLastInRow && (isSmall || !hideRightBorder);
  // With 6 items in 3 columns, 0 to 2 are below 6 - 3 and get a border; in 2 columns it is 0 to 3.
  const hasBottomBorder = index < itemCount - columns && !hideBottomBorder;
  return (
    <View
      style={[
        styles.cell,
        {
          width: `${100 / columns}%`,
          paddingHorizontal: isSmall ? Spacing.S8 : Spacing.S16,
          justifyContent: note ? 'space-between' : 'center',
        },
        hasRightBorder && styles.rightBorder,
        hasBottomBorder && styles.bottomBorder,
        style,
      ]}
    >
      {Icon && <Icon color={disabled ? Colors.inactiveTint : Colors.primary} />}
      {iconComponent}
      {title !== undefined && (
        <TextDefault
          type="h5"
          color={disabled ? Colors.textDisabled : Colors.text}
          style={{ marginTop: Spacing.S8 }}
        >
          {translateText(title)}
        </TextDefault>
      )}
      {title2 !== undefined && (
        <TextDefault type="t3" color={Colors.gray80}>
          {translateText(title2)}
        </TextDefault>
      )}
      {amount !== undefined && (
        <TextDefault type="h3" style={styles.amount}>
          {amount}
        </TextDefault>
      )}
      {text !== undefined && (
        <TextDefault type="t3" color={Colors.textSecondary} style={[styles.text, textStyle]}>
          {translateText(text)}
        </TextDefault>
      )}
      {note !== undefined && (
        <TextDefault type="t3" color={Colors.warning} style={styles.note}>
          {translateText(note)}
        </TextDefault>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingTop: Spacing.S16 },
  rightBorder: { borderRightWidth: 1, borderRightColor: Colors.border },
  bottomBorder: { paddingBottom: Spacing.S16, ...SharedStyles.bottomBorder },
  amount: { fontSize: 32, lineHeight: 48, letterSpacing: -1 },
  text: { textAlign: 'center' },
  note: { marginTop: 10, fontSize: 9, lineHeight: 18, letterSpacing: 0.6 },
});
