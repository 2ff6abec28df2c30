import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface FilterButtonProps extends PropsWithChildren {
  onPress: () => void;
}

/** A choice in a filter's panel, not taken yet. It shares the width of its line with its neighbours. */
export const FilterButton = ({ onPress, children }: FilterButtonProps) => (
  <UiTouchable accessibilityRole="checkbox" aria-checked={false} onPress={onPress} style={styles.button}>
    {children}
  </UiTouchable>
);

/** One of several periods, of which one is taken. */
export const DateButton = ({ selected, onPress, children }: FilterButtonProps & { selected: boolean }) => (
  <UiTouchable
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.button, styles.date, selected && styles.selected]}
  >
    {children}
  </UiTouchable>
);

const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    marginTop: Spacing.S8,
    paddingVertical: Spacing.S10,
    paddingHorizontal: Spacing.S16,
    borderWidth: 1,
    borderColor: Colors.border,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
  date: { flexGrow: 0, backgroundColor: Colors.backgroundPale },
  selected: { backgroundColor: Colors.primary },
});
