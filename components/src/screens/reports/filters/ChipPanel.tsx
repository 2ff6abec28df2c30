import { observer } from 'mobx-react-lite';
import { memo, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UiScrollView } from '@components/kit/scrollViews';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { FilterButton } from './FilterButton';
import type { ReportFilter } from './reportFilterTable';
import type { FilterOption } from './reportFilters';

/** More than the panel has room for. */
const FIRST_CHIPS = 40;

/** A panel opens at once: of hundreds of chips, those out of sight follow after the first ones are drawn. */
function useFirstChips(chips: readonly FilterOption[]) {
  const [isWhole, setWhole] = useState(false);
  useEffect(() => startTransition(() => setWhole(true)), []);
  return isWhole ? chips : chips.slice(0, FIRST_CHIPS);
}

/** What a filter offers and is not chosen yet. */
export const ChipPanel = observer(function ChipPanel({ filter }: { filter: ReportFilter }) {
  const { options, add } = filter;
  const chips = useFirstChips(options.filter((option) => !filter.isSelected(option)));
  if (options.length === 0) return null;
  return (
    <UiScrollView nestedScrollEnabled style={styles.panel} contentContainerStyle={styles.chips}>
      {chips.map(({ label, value }) => (
        <Chip key={value} label={label} value={value} onPress={add} />
      ))}
    </UiScrollView>
  );
});

/** Draws itself once: there may be hundreds, and one goes with every press. */
const Chip = memo(function Chip({ label, value, onPress }: FilterOption & { onPress: ReportFilter['add'] }) {
  return (
    <FilterButton onPress={() => onPress({ label, value })}>
      <View style={styles.ring} />
      <TextDefault type="t2" style={styles.label}>
        {label}
      </TextDefault>
    </FilterButton>
  );
});

const styles = StyleSheet.create({
  panel: { flexGrow: 0, maxHeight: 200 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.S8 },
  ring: {
    width: 12,
    height: 12,
    marginRight: Spacing.S10,
    borderWidth: 2,
    borderColor: Colors.border,
    borderRadius: 6,
  },
  label: { flexShrink: 1 },
});
