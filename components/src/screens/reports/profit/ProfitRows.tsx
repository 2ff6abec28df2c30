/*
 * Draws the header and rows of the profit report for wide and narrow windows. Income and capital
 * gains have different fields, so each part picks its own; the narrow row shows a few and opens
 * the detail screen for the rest.
 */
import { observer } from 'mobx-react-lite';
import { ROUTE_REPORT_PROFIT_DETAIL } from '@core/constants/ReportRoutes';
import { formatDateFull } from '@core/helpers/formatDates';
import { NavigationService } from '@core/navigation/navigationService';
import { TableHeader, TableRow } from '../lists/ReportTable';
import { TwoLineRow } from '../lists/TwoLineRow';
import { securityName } from '../reportNames';
import { capitalGainFields, profitFields } from './profitFields';
import { type ProfitRow, profitStore } from './profitStore';

/**
 * A header has no row to ask, so it goes by the category, whereas rows go by isIncome. The two
 * must agree for the columns to match.
 */
export const ProfitHeader = observer(function ProfitHeader() {
  return profitStore.profitCategory === 'Profit' ? (
    <TableHeader fields={profitFields} />
  ) : (
    <TableHeader fields={capitalGainFields} />
  );
});

export const ProfitTableRow = observer(function ProfitTableRow({ item }: { item: ProfitRow }) {
  return profitStore.isIncome(item) ? (
    <TableRow fields={profitFields} row={item} />
  ) : (
    <TableRow fields={capitalGainFields} row={item} />
  );
});

function openDetail(item: ProfitRow) {
  // Set before navigating, or the detail screen could first render with an earlier row or none.
  profitStore.selectedProfitItem = item;
  NavigationService.navigate(ROUTE_REPORT_PROFIT_DETAIL);
}

export const ProfitRowMobile = observer(function ProfitRowMobile({ item }: { item: ProfitRow }) {
  const date = profitStore.isIncome(item) ? item.paymentDate : item.transactionDate;
  return (
    <TwoLineRow
      details={[formatDateFull(date), item.transactionTypeName]}
      text={securityName(item)}
      onPress={() => openDetail(item)}
    />
  );
});
