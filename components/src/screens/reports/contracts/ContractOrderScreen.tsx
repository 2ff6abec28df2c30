/*
 * Lists the confirmations of the customer's orders as PDF documents, grouped by year.
 * ContractDocuments does the loading, the grouping and the opening; what is given to it here is
 * how to fetch the records and turn each into a list item.
 */
import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import type { ContractOrderRecord } from '@core/backend/contract/contractRecord';
import { contractOrdersPdfList } from '@core/backend/contract/contractService';
import { formatDateFull, formatYear } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import type { TabItem } from '../documents/tabGroups';
import { ReportPage } from '../ReportPage';
import { ContractDocuments } from './ContractDocuments';

export const ContractOrderScreen = () => (
  <ReportPage>
    <ContractOrdersList />
  </ReportPage>
);

/**
 * The year becomes the tab, and ContractDocuments leaves out an item whose year is empty. A side
 * other than Buy is worded as a sale. Without a security name the title is just that word, as trim
 * removes the space before it.
 */
const orderPdfToListItem = (
  { contractId, financialInstrumentName, side, createdDate }: ContractOrderRecord,
  t: TFunction,
): TabItem => ({
  id: contractId,
  tabValue: formatYear(createdDate),
  title:
    `${financialInstrumentName ?? ''} ${t(side === 'Buy' ? 'contract.order-type-buy' : 'contract.order-type-sell')}`.trim(),
  titleRight: formatDateFull(createdDate),
});

/** The confirmations of what the customer has ordered. */
function ContractOrdersList() {
  const { t } = useTranslation();
  return (
    <ContractDocuments
      load={async (customerId) =>
        responseOf(await contractOrdersPdfList(customerId)).map((order) => orderPdfToListItem(order, t))
      }
      emptyText={t('reportBox.no-assignments')}
      action="Open Contract order Pdf"
    />
  );
}
