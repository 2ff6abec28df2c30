/*
 * Shows the confirmations of the customer's orders in a box of latest documents, with a button to
 * the full list. It works like ReportContractBox, but its load depends on the language as well as
 * on the customer. Each record is mapped to a date, a name and an action that opens its PDF for
 * the customer being shown.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconAssingmentLarge } from '@components/icons/MainIcons';
import { contractOrdersPdfList } from '@core/backend/contract/contractService';
import { ROUTE_ORDERS } from '@core/constants/AppRoutes';
import { formatDateFull } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { LatestDocumentsBox } from '../boxes/LatestDocumentsBox';
import { ReportErrorBox } from '../boxes/ReportBoxes';
import { openContract } from '../documents/openDocument';

/** The first confirmations of orders. Their securities are named in the language of the request. */
export const ReportContractOrderBox = observer(function ReportContractOrderBox() {
  const { t } = useTranslation();
  const { navigateApp } = useNavigation();
  const { customerId, currentLanguage } = appStore;
  // The key holds both values, so a switch from "12 fi" to "12 sv" loads again. With customerId
  // alone the names would stay in the former language.
  const { reply, loading, error, retry } = useReply(`${customerId} ${currentLanguage}`, async () =>
    responseOf(await contractOrdersPdfList(customerId)),
  );
  // Here an error replaces the box even if a reply is at hand, unlike in ReportContractBox.
  if (error) return <ReportErrorBox title={t('reportBox.assignments')} onRetry={retry} />;

  return (
    <LatestDocumentsBox
      title={t('reportBox.assignments')}
      subtitle={t('latests')}
      icon={IconAssingmentLarge}
      primaryAction={{ title: t('reportBox.show-assignments'), onPress: () => navigateApp(ROUTE_ORDERS) }}
      emptyText={t('reportBox.no-assignments')}
      documents={
        loading
          ? undefined
          : reply?.map(({ contractId, financialInstrumentName, createdDate }) => ({
              date: formatDateFull(createdDate),
              name: financialInstrumentName,
              // The record's id is converted to a number before it is passed to openContract.
              open: () => void openContract(Number(contractId), customerId),
            }))
      }
    />
  );
});
