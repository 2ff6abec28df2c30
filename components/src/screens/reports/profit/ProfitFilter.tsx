/*
 * Connects the shared FilterBlock to profitStore. Choosing a category only writes to the store,
 * while a new period also fetches the report again.
 */
import { observer } from 'mobx-react-lite';
import { appStore } from '@core/stores/appStore';
import { FilterBlock } from '../filters/FilterBlock';
import { instrumentFilter, portfolioFilter, typeFilter } from '../filters/reportFilterTable';
import { type ProfitCategory, profitStore } from './profitStore';

const categories = [
  { title: 'report.capital-gain', category: 'CapitalGain' },
  { title: 'report.profit', category: 'Profit' },
] as const;

/**
 * Built once for the module, as each takes the store itself and not values read from it.
 */
const filters = [portfolioFilter(profitStore), instrumentFilter(profitStore), typeFilter(profitStore)];

function openPeriod(dateRange: string) {
  // The fetch is given only the customer, so the new period has to be in the store before it
  // starts.
  profitStore.setDateRange(dateRange);
  void profitStore.fetchProfitReport(appStore.customerId);
}

const setCategory = (category: ProfitCategory) => {
  profitStore.profitCategory = category;
};

export const ProfitFilter = observer(function ProfitFilter() {
  return (
    <FilterBlock
      title="reportBox.withrawed-earnings"
      categories={categories}
      category={profitStore.profitCategory}
      setCategory={setCategory}
      store={profitStore}
      filters={filters}
      onDateRangePress={openPeriod}
    />
  );
});
