/*
 * Draws what stands inside a filter's box: a plain title while nothing is chosen, else a wrapping
 * line of chips. Pressing a chip hands its option to the caller, and the chip goes away once the
 * caller passes a list without it, as no choice is kept here. Presses beside the chips fall
 * through to whatever lies beneath.
 */
import { StyleSheet, View } from 'react-native';
import { IconCheckCircleWhite } from '@components/icons/CircleIcons';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import type { FilterOption } from './reportFilters';

export const SelectorText = ({ children }: { children: string }) => (
  <View style={styles.text}>
    <TextDefault type="h6">{children}</TextDefault>
  </View>
);

interface SelectorTitleProps {
  title: string;
  /**
   * Values must differ, as they serve as the keys of the chips.
   */
  selectedItems: readonly FilterOption[];
  onRemove: (option: FilterOption) => void;
}

/** What is chosen, each as a chip that takes itself back; the title while nothing is. */
export const SelectorTitle = ({ title, selectedItems, onRemove }: SelectorTitleProps) =>
  selectedItems.length === 0 ? (
    <SelectorText>{title}</SelectorText>
  ) : (
    <View style={styles.chips}>
      {selectedItems.map((option) => (
        <SelectorItem key={option.value} title={option.label} onRemove={() => onRemove(option)} />
      ))}
    </View>
  );

/**
 * Announced as a checkbox that is always checked, because a chip exists only while its option is
 * chosen.
 */
const SelectorItem = ({ title, onRemove }: { title: string; onRemove: () => void }) => (
  <UiTouchable accessibilityRole="checkbox" aria-checked onPress={onRemove} style={styles.chip}>
    <IconCheckCircleWhite width={16} height={16} />
    <TextDefault type="t3" numberOfLines={1} style={styles.chipText}>
      {title}
    </TextDefault>
  </UiTouchable>
);

/**
 * With 'none' the text takes no press at all; with 'box-none' the line of chips takes none itself
 * but its chips still do.
 */
const styles = StyleSheet.create({
  text: { marginHorizontal: Spacing.S10, pointerEvents: 'none' },
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.S8,
    marginHorizontal: Spacing.S10,
    pointerEvents: 'box-none',
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    paddingVertical: Spacing.S4,
    paddingHorizontal: Spacing.S8,
    borderWidth: 1,
    borderColor: Colors.border,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
  chipText: { flexShrink: 1, marginLeft: Spacing.S4 },
});
