/*
 * Shows the customer's contracts in a box of latest documents, with a button to the full list. The
 * reply is loaded per customerId through useReply and mapped to date, name and an action that
 * opens the PDF. Unlike the tax box it has no loading box of its own: LatestDocumentsBox is drawn
 * at once and told of the wait.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconContractLarge } from '@components/icons/MainIcons';
import { contractPdfList } from '@core/backend/contract/contractService';
import { ROUTE_CONTRACTS } from '@core/constants/AppRoutes';
import { formatDateFull } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { LatestDocumentsBox } from '../boxes/LatestDocumentsBox';
import { ReportErrorBox } from '../boxes/ReportBoxes';
import { openContract } from '../documents/openDocument';

/** The first of the contracts that hold. */
export const ReportContractBox = observer(function ReportContractBox() {
  const { t } = useTranslation();
  const { navigateApp } = useNavigation();
  const { customerId } = appStore;
  const { reply, loading, error, retry } = useReply(customerId, async () =>
    responseOf(await contractPdfList(customerId, false)),
  );
  // The error takes over only when there is nothing to show. With a reply at hand the documents
  // stay.
  if (error && !reply) return <ReportErrorBox title={t('reportBox.contracts')} onRetry={retry} />;

  // Undefined documents mean that the load is still going on; an empty array means that there are
  // none. The two must not be mixed up. The reply is handed on whole and in its own order.
  return (
    <LatestDocumentsBox
      title={t('reportBox.contracts')}
      subtitle={t('latests')}
      icon={IconContractLarge}
      primaryAction={{ title: t('reportBox.show-contracts'), onPress: () => navigateApp(ROUTE_CONTRACTS) }}
      emptyText={t('reportBox.no-contracts')}
      documents={
        loading
          ? undefined
          : reply?.map(({ id, contractName, creationDate }) => ({
              date: formatDateFull(creationDate),
              name: contractName,
              open: () => void openContract(id, customerId),
            }))
      }
    />
  );
});
