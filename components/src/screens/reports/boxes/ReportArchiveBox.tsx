/*
 * Loads the customer's documents and shows the newest of them in a box that leads to the whole
 * archive. newestDocuments sorts the reply and gives the titles, toRow makes each document a row
 * that opens it, and LatestDocumentsBox shows the first few. The error box appears only while
 * there is no reply to show.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { IconFileLarge } from '@components/icons/MainIcons';
import { isReportArchiveReport } from '@components/screens/reportarchive/archiveModel';
import { type NewestDocument, newestDocuments } from '@components/screens/reportarchive/newestDocuments';
import { reportsArchive } from '@core/backend/reports/reportsService';
import { ROUTE_REPORT_ARCHIVE } from '@core/constants/AppRoutes';
import { formatDate } from '@core/helpers/formatDates';
import { responseOf } from '@core/http/serviceResult';
import { translateText } from '@core/language/translation';
import { useReply } from '@core/loading/useReply';
import { useNavigation } from '@core/navigation/navigationService';
import { appStore } from '@core/stores/appStore';
import { openArchiveFile, openStatement } from '../documents/openDocument';
import { type LatestDocument, LatestDocumentsBox } from './LatestDocumentsBox';
import { ReportErrorBox } from './ReportBoxes';

function toRow(document: NewestDocument): LatestDocument | undefined {
  const date = formatDate(document.date);
  // The undefined entry stays in the list and uses up one of the three places: if only the second
  // document lacks a date, the box shows the first and the third.
  if (!document.title || !date) return undefined;
  const open = () =>
    isReportArchiveReport(document) ? openArchiveFile(document.path) : openStatement(document);
  // The title of a monthly file is still a text key at this point, so it is translated here.
  return { date, name: translateText(document.title), open: () => void open() };
}

/** The newest reports and statements of the archive. */
export const ReportArchiveBox = observer(function ReportArchiveBox() {
  const { t } = useTranslation();
  const { navigateApp } = useNavigation();
  const { customerId, currentLanguage, isDigiCustomer } = appStore;
  // Both parts of the key change the result: the customer decides the documents, and the statement
  // titles are put into words during the load, not when drawn.
  const { reply, loading, error, retry } = useReply(`${customerId} ${currentLanguage}`, async () =>
    newestDocuments(responseOf(await reportsArchive(customerId)), translateText, isDigiCustomer),
  );
  if (error && !reply) return <ReportErrorBox title={t('menu.report-archive')} onRetry={retry} />;

  return (
    <LatestDocumentsBox
      title={t('menu.report-archive')}
      subtitle={t('latests')}
      icon={IconFileLarge}
      primaryAction={{
        title: t('reportBox.show-reports'),
        onPress: () => navigateApp(ROUTE_REPORT_ARCHIVE),
      }}
      emptyText={t('reportBox.no-reports')}
      documents={loading ? undefined : reply?.map(toRow)}
    />
  );
});
