import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconChevronDown, IconChevronUp } from '@components/icons/ChevronIcons';
import { IconCalendarFilter, IconCircleMedium } from '@components/icons/MainIcons';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, FontSize, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface SelectorProps {
  /** For screen readers; what is seen is the title component. */
  label: string;
  isOpen: boolean;
  onToggle: () => void;
  count?: number;
  /** Shows a calendar in place of the count. */
  isDateFilter?: boolean;
  titleComponent: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The box that opens and closes the panel of one filter. The touchable lies under the content, so that a chip in the
 * title takes its press alone: in a browser, a touchable inside another fires both.
 */
export const Selector = ({
  label,
  isOpen,
  onToggle,
  count = 0,
  isDateFilter,
  titleComponent,
  containerStyle,
}: SelectorProps) => (
  <View style={[styles.box, isOpen && styles.open, containerStyle]}>
    <UiTouchable
      accessibilityLabel={label}
      aria-expanded={isOpen}
      onPress={onToggle}
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.passive}>{isDateFilter ? <IconCalendarFilter /> : <Count count={count} />}</View>
    <View style={styles.title}>{titleComponent}</View>
    <View style={styles.passive}>{isOpen ? <IconChevronDown color={Colors.text} /> : <IconChevronUp />}</View>
  </View>
);

const Count = ({ count }: { count: number }) => (
  <View style={styles.count}>
    <View style={StyleSheet.absoluteFill}>
      <IconCircleMedium />
    </View>
    <TextDefault type="h7" color={Colors.primary} style={count > 99 && styles.manyDigits}>
      {count}
    </TextDefault>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 58,
    paddingVertical: Spacing.S8,
    paddingHorizontal: Spacing.S16,
    borderWidth: 1,
    borderColor: Colors.border,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
  open: { backgroundColor: Colors.backgroundPale },
  passive: { pointerEvents: 'none' },
  title: { flex: 1, pointerEvents: 'box-none' },
  manyDigits: { fontSize: FontSize.S8 },
  count: { width: 24, height: 25, alignItems: 'center', justifyContent: 'center' },
});
