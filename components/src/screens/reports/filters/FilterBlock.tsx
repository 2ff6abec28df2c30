import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { Title } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { TransactionCategoryContainer } from '@components/screens/app/TransactionCategoryContainer';
import { Colors } from '@core/constants/Colors';
import type { TextKey } from '@core/language/translation';
import { type CategoryItem, CategorySelector } from './CategorySelector';
import { ChipPanel } from './ChipPanel';
import { DateFilterMobile } from './DateFilterMobile';
import { DateSelector } from './DateSelector';
import type { FilteredReportStore } from './FilteredReportStore';
import type { ReportFilter } from './reportFilterTable';
import { Selector } from './Selector';
import { SelectorTitle } from './SelectorTitle';

interface FilterBlockProps<Category> extends FilterPanelProps {
  title: TextKey;
  categories: readonly CategoryItem<Category>[];
  category: Category;
  setCategory: (category: Category) => void;
  /** Gives every category a panel of its own, so that a change closes what is open. */
  closesWithCategory?: boolean;
}

/** The upper part of a report: its name, the tabs of its lists, and the filters of the rows below. */
export function FilterBlock<Category extends string>({
  title,
  categories,
  category,
  setCategory,
  closesWithCategory,
  ...panel
}: FilterBlockProps<Category>) {
  const { t } = useTranslation();
  const { isSmall } = useLayout();
  return (
    <View style={styles.block}>
      <Title>{t(title)}</Title>
      <TransactionCategoryContainer>
        {categories.map((item) => (
          <CategorySelector
            key={item.category}
            item={item}
            selectedCategory={category}
            setSelectedCategory={setCategory}
            // A phone has room for three tabs side by side, or shows that the third goes on.
            isNarrow={isSmall && categories.length > 2}
          />
        ))}
      </TransactionCategoryContainer>
      <FilterPanel key={closesWithCategory ? category : undefined} {...panel} />
    </View>
  );
}

interface FilterPanelProps {
  store: FilteredReportStore;
  /** The first shares its line with the period, the others have the next one. */
  filters: readonly ReportFilter[];
  onDateRangePress: (dateRange: string) => void;
}

const PERIOD = 'period';

/** The selectors and, of the one that is open, the panel: under it on a phone, under them all in a wide window. */
const FilterPanel = observer(function FilterPanel({ store, filters, onDateRangePress }: FilterPanelProps) {
  const { isWide } = useLayout();
  const [open, setOpen] = useState<string>();
  const toggle = (name: string) => setOpen(open === name ? undefined : name);

  const period = {
    name: PERIOD,
    selector: (
      <DateSelector title={store.dateRangeTitle} isOpen={open === PERIOD} onToggle={() => toggle(PERIOD)} />
    ),
    panel: (
      <DateFilterMobile
        dateRange={store.dateRange}
        onDateRangePress={(dateRange) => {
          setOpen(undefined);
          onDateRangePress(dateRange);
        }}
      />
    ),
  };
  const [first, ...others] = filters.map((filter) => ({
    name: filter.title,
    selector: (
      <FilterSelector filter={filter} isOpen={open === filter.title} onToggle={() => toggle(filter.title)} />
    ),
    panel: <ChipPanel filter={filter} />,
  }));
  const lines = [[first, period], others];

  return (
    <View style={[styles.panel, isWide && styles.joined]}>
      {lines.map((line, index) => (
        <View key={index} style={[styles.line, isWide && styles.row]}>
          {line.map(({ name, selector, panel }) => (
            <View key={name} style={isWide && styles.half}>
              {selector}
              {!isWide && open === name && panel}
            </View>
          ))}
          {isWide && line.length === 1 && <View style={styles.half} />}
        </View>
      ))}
      {isWide && lines.flat().find(({ name }) => name === open)?.panel}
    </View>
  );
});

interface FilterSelectorProps {
  filter: ReportFilter;
  isOpen: boolean;
  onToggle: () => void;
}

const FilterSelector = observer(function FilterSelector({ filter, ...selector }: FilterSelectorProps) {
  const { t } = useTranslation();
  const { selected, options } = filter;
  const title = t(filter.title);
  return (
    <Selector
      {...selector}
      label={title}
      count={selected.length || options.length}
      titleComponent={<SelectorTitle title={title} selectedItems={selected} onRemove={filter.remove} />}
    />
  );
});

const styles = StyleSheet.create({
  block: { width: '100%', maxWidth: 1200, alignSelf: 'center' },
  panel: {
    gap: Spacing.S8,
    padding: Spacing.S16,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
  // Goes on from the first tab.
  joined: { marginTop: -Spacing.S24, borderTopLeftRadius: 0 },
  line: { gap: Spacing.S8 },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
