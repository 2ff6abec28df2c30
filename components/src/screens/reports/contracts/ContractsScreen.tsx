/*
 * Lists the customer's contracts as PDF documents, grouped by year. The list is exported apart
 * from its page, so it can be drawn without the ReportPage frame. Loading, tabs and opening are
 * left to ContractDocuments.
 */
import { useTranslation } from 'react-i18next';
import type { ContractRecord } from '@core/backend/contract/contractRecord';
import { contractPdfList } from '@core/backend/contract/contractService';
import { formatDateFull, formatYear } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';
import type { TabItem } from '../documents/tabGroups';
import { ReportPage } from '../ReportPage';
import { ContractDocuments } from './ContractDocuments';

export const ContractsScreen = () => (
  <ReportPage>
    <ContractsList />
  </ReportPage>
);

const contractPdfToListItem = ({ id, contractName, creationDate }: ContractRecord): TabItem => ({
  id,
  tabValue: formatYear(creationDate),
  title: contractName,
  titleRight: formatDateFull(creationDate),
});

/**
 * Kept outside the component because it needs no translation. Whether the customer is private is
 * read from the store at each load, whereas ReportContractBox passes a fixed false to the same
 * service.
 */
const loadContracts = async (customerId: number) =>
  responseOf(await contractPdfList(customerId, appStore.isPrivateCustomer)).map(contractPdfToListItem);

/** Also the contracts that are still under way. */
export function ContractsList() {
  const { t } = useTranslation();
  return (
    <ContractDocuments
      load={loadContracts}
      emptyText={t('reportBox.no-contracts')}
      action="Open Contract Pdf"
    />
  );
}
