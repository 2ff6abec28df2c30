/*
 * Shows one profit row in detail. The row arrives through profitStore, where openDetail in
 * ProfitRows puts it before navigating, and not through the route.
 */
import { observer } from 'mobx-react-lite';
import { Box } from '@components/kit/boxes';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';
import { DetailRows } from '../lists/DetailRows';
import { ReportListPage } from '../ReportPage';
import { capitalGainDetailFields, profitFields } from './profitFields';
import { type ProfitRow, profitStore } from './profitStore';

/** The row that was pressed in the list. */
export const ProfitDetailScreen = observer(function ProfitDetailScreen({ navigation }: StackScreenProps) {
  // Undefined if no row has been pressed, which leaves the page empty.
  const { selectedProfitItem } = profitStore;
  useLeaveOnCustomerChange(navigation);
  return (
    <ReportListPage>
      {selectedProfitItem && (
        <Box>
          <ProfitTable item={selectedProfitItem} />
        </Box>
      )}
    </ReportListPage>
  );
});

/**
 * Income rows share one fixed table of fields, while those of a capital gain are built from the
 * row itself.
 */
const ProfitTable = observer(function ProfitTable({ item }: { item: ProfitRow }) {
  return profitStore.isIncome(item) ? (
    <DetailRows fields={profitFields} row={item} />
  ) : (
    <DetailRows fields={capitalGainDetailFields(item)} row={item} />
  );
});
