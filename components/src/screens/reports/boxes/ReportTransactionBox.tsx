/*
 * Loads the customer's latest transactions and shows the first few as rows, with a button to the
 * whole list. The source of a transaction decides both its wording and its icon, so a new kind has
 * to be considered in labelParts and in EventIcon. As in the tax box, useReply ties the load to
 * customerId and decides between the loading, error and filled box. The rows keep the order of the
 * reply; nothing is sorted here.
 */
import type { TFunction } from 'i18next';
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconCashTransaction, IconTransaction } from '@components/icons/MainIcons';
import { TextDefault } from '@components/kit/text';
import { getTransactionReport } from '@core/backend/reports/reportsService';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { Colors } from '@core/constants/Colors';
import { ROUTE_REPORT_TRANSACTION } from '@core/constants/ReportRoutes';
import { formatDateFull } from '@core/helpers/formatDates';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { portfolioName, reasonText, securityName, transactionType } from '../reportNames';
import { periodText } from './periodText';
import { ReportBoxLarge, ReportErrorBox, ReportLoadingBox } from './ReportBoxes';
import { ReportRow, ReportRowContainer } from './ReportRows';

/**
 * The most rows the box shows. A shorter reply simply gives fewer.
 */
const SHOWN = 4;

/** What an event is, and how much or which security it is about. */
function labelParts(event: Transaction, t: TFunction): string[] {
  // The parts may be empty, as when the back end sends no reason. The caller drops such parts
  // before it joins the rest with a colon, so a cash event without a reason shows its amount
  // alone.
  switch (event.transactionSource) {
    case 'Cash':
      return [reasonText(event), formatCurrency(event.amount)];
    case 'Paid':
      return [transactionType(event), securityName(event)];
    case 'Open':
      return [`${transactionType(event)} (${t('report.open')})`, securityName(event)];
    default:
      // A source that is not named above, such as Gift in the tests, is told by its portfolio
      // alone.
      return [portfolioName(event.portfolio)];
  }
}

function EventIcon({ source }: { source: Transaction['transactionSource'] }) {
  if (source === 'Cash') return <IconCashTransaction />;
  // Undefined leaves the icon its own default colour. Sources other than Cash and Paid, open ones
  // among them, are drawn in grey.
  return <IconTransaction color={source === 'Paid' ? undefined : Colors.gray50} />;
}

/** What has happened last, of every kind. */
export const ReportTransactionBox = observer(function ReportTransactionBox() {
  const { t } = useTranslation();
  const { navigateApp } = useNavigation();
  const { customerId } = appStore;
  const { reply, loading, error, retry } = useReply(customerId, async () =>
    responseOf(await getTransactionReport(customerId, 'Latest')),
  );
  if (loading) return <ReportLoadingBox />;
  if (error || !reply) return <ReportErrorBox title={t('reportBox.events')} onRetry={retry} />;

  // A reply may lack its list altogether. It then counts as empty and gives the row that says so,
  // not the error box.
  const events = reply.transactions ?? [];
  return (
    <ReportBoxLarge
      title={t('reportBox.events')}
      subtitle={periodText(t, reply)}
      primaryAction={{
        title: t('reportBox.show-all-events'),
        onPress: () => navigateApp(ROUTE_REPORT_TRANSACTION),
      }}
    >
      {events.length === 0 && (
        <ReportRowContainer topBorder>
          <TextDefault type="t2">{t('reportBox.no-events')}</TextDefault>
        </ReportRowContainer>
      )}
      {events.slice(0, SHOWN).map((event, index) => (
        <ReportRow
          key={index}
          value={formatDateFull(event.transactionDate)}
          label={labelParts(event, t).filter(Boolean).join(': ')}
          icon={<EventIcon source={event.transactionSource} />}
          topBorder={index === 0}
        />
      ))}
    </ReportBoxLarge>
  );
});
