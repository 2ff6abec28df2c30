import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { appStore } from '@core/stores/appStore';
import { FilteredReport } from '../ReportPage';
import { ProfitFilter } from './ProfitFilter';
import { ProfitList } from './ProfitList';
import { profitStore } from './profitStore';
import { TotalProfit } from './TotalProfit';

function getProfits() {
  profitStore.initializeDateRange();
  void profitStore.fetchProfitReport(appStore.customerId);
}

/** What the customer's investments have brought: capital gains and losses, and income. */
export const ProfitScreen = observer(function ProfitScreen() {
  const { customerId, loading } = appStore;
  // Before the first paint, or one frame would say that there is nothing.
  useLayoutEffect(getProfits, [customerId]);

  return (
    <FilteredReport
      report={profitStore.items}
      loading={profitStore.loadingProfitReport || loading}
      hasFailed={profitStore.fetchingError}
      onRetry={getProfits}
      filter={<ProfitFilter />}
    >
      <TotalProfit />
      <ProfitList />
    </FilteredReport>
  );
});
