/*
 * Chooses the header and row layout by window width, and hands the filtered rows to PagedRows.
 */
import { observer } from 'mobx-react-lite';
import { useLayout } from '@components/kit/layout';
import { EventsHeading } from '../lists/EventsHeading';
import { PagedRows } from '../lists/PagedRows';
import { ProfitHeader, ProfitRowMobile, ProfitTableRow } from './ProfitRows';
import { profitStore } from './profitStore';

/** The filtered profits: a table in a wide window, else rows that open a detail. */
export const ProfitList = observer(function ProfitList() {
  const { isWide } = useLayout();
  const { filteredProfitItems, selectedPortfolios, selectedInstruments, selectedTransactionTypes } =
    profitStore;
  // Both components take the same item prop, so one render function serves either.
  const Row = isWide ? ProfitTableRow : ProfitRowMobile;
  // Their counts form the resetKey: two portfolios, no instruments and one type give '2 0 1'.
  // Adding or removing one selection changes it.
  const selections = [selectedPortfolios, selectedInstruments, selectedTransactionTypes];
  return (
    <PagedRows
      header={isWide ? <ProfitHeader /> : <EventsHeading />}
      rows={filteredProfitItems}
      resetKey={selections.map(({ length }) => length).join(' ')}
    >
      {(item) => <Row item={item} />}
    </PagedRows>
  );
});
