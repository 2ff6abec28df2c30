/*
 * Draws one tab of a report's category row and passes its category on when pressed. The selected
 * category belongs to the caller; the tab only compares it with its own to set its look and its
 * accessibility state.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import type { TextKey } from '@core/language/translation';

export interface CategoryItem<Category> {
  title: TextKey;
  category: Category;
}

interface CategorySelectorProps<Category> {
  item: CategoryItem<Category>;
  selectedCategory: Category;
  setSelectedCategory: (category: Category) => void;
  /** Takes an equal share of the row, with the title on two lines where it has to be. */
  isNarrow?: boolean;
}

/** The tab of one list of a report. */
export function CategorySelector<Category>({
  item: { title, category },
  selectedCategory,
  setSelectedCategory,
  isNarrow,
}: CategorySelectorProps<Category>) {
  const { t } = useTranslation();
  // Compared by identity: strings work as they are, but an object would have to be the very same
  // one.
  const isSelected = category === selectedCategory;
  return (
    <UiTouchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={() => setSelectedCategory(category)}
      style={[styles.tab, isNarrow && styles.narrow, isSelected && styles.selected]}
    >
      <TextDefault type="h6">{t(title)}</TextDefault>
    </UiTouchable>
  );
}

/**
 * "narrow" comes after "tab" in the style array, so its smaller padding wins. Each narrow tab
 * starts at 106 and grows: three take 318, and in a row of 348 the remaining 30 make each 116
 * wide.
 */
const styles = StyleSheet.create({
  tab: {
    justifyContent: 'center',
    paddingVertical: Spacing.S16,
    paddingHorizontal: Spacing.S20,
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
    borderTopWidth: 2,
    borderTopColor: 'transparent',
    backgroundColor: Colors.backgroundPale,
  },
  narrow: { flexGrow: 1, width: 106, paddingHorizontal: Spacing.S4 },
  selected: { borderTopColor: Colors.primary, backgroundColor: Colors.white },
});
