/*
 * Draws one tab of the savings plan's time choice. The parent holds the chosen number of years and
 * renders a tab for an entry of the list; a press hands that entry's years back through
 * setInvestmentTime.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

/** The tabs of the savings plan: today, and so many years ahead. */
export const SavingsPlanTimes = [
  { title: 'savingsPlan.now', time: 0 },
  { title: 'savingsPlan.after-n-years', time: 20 },
  { title: 'savingsPlan.after-n-years', time: 10 },
  { title: 'savingsPlan.after-n-years', time: 5 },
] as const;

interface InvestmentTimeSelectorProps {
  /**
   * Taken from the list itself, so a title stays a known text key.
   */
  item: (typeof SavingsPlanTimes)[number];
  investmentTime: number;
  setInvestmentTime: (time: number) => void;
}

export function InvestmentTimeSelector({
  item: { title, time },
  investmentTime,
  setInvestmentTime,
}: InvestmentTimeSelectorProps) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  // Tabs are told apart by their years alone, so these must differ. A value outside the list, such
  // as 15, selects none.
  const isSelected = time === investmentTime;
  return (
    <UiTouchable
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={() => setInvestmentTime(time)}
      style={[styles.tab, isSmall && styles.rounded, isSelected && styles.selected]}
    >
      <TextDefault type="h6">{t(title, { year: time })}</TextDefault>
    </UiTouchable>
  );
}

/**
 * The transparent top border reserves its 2 points, so a tab does not grow when selected. The
 * selected style comes last in the tab's list and thereby overrides the pale background.
 */
const styles = StyleSheet.create({
  tab: {
    paddingVertical: Spacing.S10,
    paddingHorizontal: Spacing.S20,
    marginRight: Spacing.S8,
    borderTopLeftRadius: BorderRadius.default,
    borderTopRightRadius: BorderRadius.default,
    borderTopWidth: 2,
    borderTopColor: 'transparent',
    backgroundColor: Colors.backgroundPale,
  },
  rounded: { borderRadius: BorderRadius.default },
  selected: { borderTopColor: Colors.primary, backgroundColor: Colors.white },
});
