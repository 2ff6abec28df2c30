/*
 * Draws a touchable tab and tells its caller which title was pressed. It keeps no state: the
 * caller holds the selected title and passes it back in, and the tab compares it with its own to
 * choose colours, shadow and accessibility state.
 */
import { StyleSheet } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface TabButtonProps {
  title: string;
  selectedCategory?: string;
  setSelectedCategory: (title: string) => void;
  isSmall: boolean;
}

/** One tab above a list; the selected one stands out from the page. */
export function TabButton({ title, selectedCategory, setSelectedCategory, isSmall }: TabButtonProps) {
  // The title is also the identity, so two tabs with the same title would both look selected. With
  // no selected category, no tab does.
  const isSelected = title === selectedCategory;
  return (
    <UiTouchable
      accessibilityState={{ selected: isSelected }}
      onPress={() => setSelectedCategory(title)}
      style={[styles.tab, isSelected && styles.selected, isSmall ? styles.rounded : styles.joined]}
    >
      <TextDefault type="h6" color={isSelected ? Colors.text : Colors.gray70}>
        {title}
      </TextDefault>
    </UiTouchable>
  );
}

/**
 * Later entries of the style array win, so "selected" replaces the transparent top border with a
 * coloured one of equal width and the tab keeps its height.
 */
const styles = StyleSheet.create({
  tab: {
    paddingVertical: Spacing.S10,
    paddingHorizontal: Spacing.S20,
    borderTopWidth: 2,
    borderTopColor: 'transparent',
    backgroundColor: Colors.backgroundPale,
  },
  selected: {
    ...SharedStyles.shadow,
    borderTopColor: Colors.primary,
    backgroundColor: Colors.white,
  },
  rounded: { borderRadius: BorderRadius.default },
  joined: {
    borderRadius: 0,
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
  },
});
