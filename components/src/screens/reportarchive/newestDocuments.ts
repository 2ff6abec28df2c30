/*
 * Turns the items of one reply into a single list with titles and dates, newest first. Files come
 * by way of the year archive, which is built here from the folder record alone and flattened
 * again; statements are taken straight from the items and get a title by their kind. Both are then
 * sorted together by date.
 */
import { getQuarter } from 'date-fns/getQuarter';
import type { ArchiveItem, PublicationServiceDocument } from '@core/backend/reports/archive';
import { readDate } from '@core/helpers/formatDates';
import type { ArchiveReport, MonthReport, Translate } from './archiveFiles';
import { toReportArchive } from './archiveModel';
import {
  BANK_STATEMENT,
  CONTENT_OF_PORTFOLIO,
  KOVRA_PORTFOLIO,
  REPORT_ARCHIVE_TYPE,
  YEARLY_BANK_STATEMENT,
} from './archiveNames';
import { getFolderRecord } from './loadArchive';

interface Shown {
  title: string;
  date: Date;
}

export type NewestDocument = (MonthReport | ArchiveReport | PublicationServiceDocument) & Shown;

/** Monthly and yearly reports; those of the other kinds are not among the news. */
function filesOf(items: readonly ArchiveItem[], translate: Translate): (MonthReport | ArchiveReport)[] {
  const folderRecord = getFolderRecord(items);
  if (!folderRecord) return [];
  // Months are grouped once and yearly reports twice, hence the two depths of flattening. A year
  // that holds only sections such as otherTax gives nothing, through the empty defaults.
  return Object.values(toReportArchive(folderRecord, translate)).flatMap(({ months = {}, years = {} }) => [
    ...Object.values(months).flat(),
    ...Object.values(years).flatMap((group) => Object.values(group).flat()),
  ]);
}

function statementTitle(statement: PublicationServiceDocument, translate: Translate): string | undefined {
  const { reportId, iban = '', name = '' } = statement;
  const end = readDate(statement.endDate);
  // A kind not listed here gives undefined, which later drops the statement from the list. An end
  // date of 2021-06-30 gives Q2 for the quarterly kinds.
  switch (reportId) {
    case BANK_STATEMENT:
      return `${translate('reportBox.bank-statement')} - ${iban}`;
    case CONTENT_OF_PORTFOLIO:
      return `${translate('reportBox.custodian-reports')}: ${name} Q${getQuarter(end)}`;
    case YEARLY_BANK_STATEMENT:
      return `${translate('reportBox.custodian-reports')}: ${name} ${end.getFullYear()}`;
    case KOVRA_PORTFOLIO:
      return `${translate('reportArchive.financial-reports')}: ${name} Q${getQuarter(end)}`;
  }
}

/** An unreadable date counts as the oldest. */
const timeOf = ({ date }: { date?: Date }) => date?.getTime() || 0;

/** Of two documents of one day the later-listed one comes first. */
export function newestDocuments(
  items: readonly ArchiveItem[],
  translate: Translate,
  onlyHouseStatements: boolean,
) {
  const statements = items
    .filter((item): item is PublicationServiceDocument => item.type !== REPORT_ARCHIVE_TYPE)
    .filter(({ reportId }) => !onlyHouseStatements || reportId === KOVRA_PORTFOLIO)
    .map((item) => ({ ...item, title: statementTitle(item, translate), date: readDate(item.endDate) }))
    .filter(({ title }) => title !== undefined);
  // The sort is stable and ascending, so reversing it also turns equal dates round: files go in
  // before statements and come out after them on the same day. The spread makes a new array, so
  // sorting in place doesn't touch the reply.
  return [...filesOf(items, translate), ...statements]
    .sort((a, b) => timeOf(a) - timeOf(b))
    .reverse() as NewestDocument[];
}
