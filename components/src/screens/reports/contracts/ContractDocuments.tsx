import { observer } from 'mobx-react-lite';
import { Analytics } from '@components/kit/analytics';
import { ErrorWithRetry } from '@components/kit/statusViews';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';
import { openContract } from '../documents/openDocument';
import { TabBox } from '../documents/TabBox';
import { type TabGroup, type TabItem, tabReducer } from '../documents/tabGroups';
import { ListLoadingIndicator } from '../ReportPage';

interface ContractDocumentsProps {
  /** The documents with their year as the tab. */
  load: (customerId: number) => Promise<TabItem[]>;
  emptyText: string;
  /** What a press is reported as. */
  action: string;
}

/** The customer's documents of one kind, by year. One without a year has no tab to stand under. */
export const ContractDocuments = observer(function ContractDocuments({
  load,
  emptyText,
  action,
}: ContractDocumentsProps) {
  const { customerId } = appStore;
  const { reply, loading, error, retry } = useReply(customerId, async () =>
    (await load(customerId)).filter(({ tabValue }) => tabValue !== '').reduce(tabReducer, [] as TabGroup[]),
  );
  if (error) return <ErrorWithRetry onRetry={retry} />;
  if (loading || !reply) return <ListLoadingIndicator />;
  return (
    <TabBox
      titles={reply}
      emptyText={emptyText}
      onListItemPressed={({ id, title }) => {
        Analytics.event('Contract', action, title);
        void openContract(id, customerId);
      }}
    />
  );
});
