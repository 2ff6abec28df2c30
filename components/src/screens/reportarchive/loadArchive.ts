/*
 * Fetches a customer's documents and files the one reply into an archive by year. The folder
 * record, if there is one, first gives the years of its files; the statements, picked out by kind,
 * are then added to that same archive. The two pickers can also be used alone on a list of items.
 */
import type {
  ArchiveFolderRecord,
  ArchiveItem,
  PublicationServiceDocument,
} from '@core/backend/reports/archive';
import { reportsArchive } from '@core/backend/reports/reportsService';
import { responseOf } from '@core/http/serviceResult';
import { translateText } from '@core/language/translation';
import type { Translate } from './archiveFiles';
import {
  type ReportArchive,
  toReportArchive,
  toReportArchiveFromAccountStatements,
  updateReportArchive,
} from './archiveModel';
import {
  BANK_STATEMENT,
  CONTENT_OF_PORTFOLIO,
  KOVRA_PORTFOLIO,
  REPORT_ARCHIVE_TYPE,
  YEARLY_BANK_STATEMENT,
} from './archiveNames';

export const getFolderRecord = (items: readonly ArchiveItem[]) =>
  items.find((item): item is ArchiveFolderRecord => item.type === REPORT_ARCHIVE_TYPE);

/**
 * Keeps the order of the reply. An item without a reportId, or of a kind not asked for, is passed
 * over.
 */
export const getPublicationServiceItems = (items: readonly ArchiveItem[], ...kinds: string[]) =>
  items.filter(
    (item): item is PublicationServiceDocument => 'reportId' in item && kinds.includes(item.reportId),
  );

/** A reply with neither files nor statements gives an archive without years. */
function toWholeArchive(items: readonly ArchiveItem[], translate: Translate): ReportArchive {
  const folderRecord = getFolderRecord(items);
  // The order must match the parameters bank, partner and house, into which the tuple is spread
  // below; swapped entries would still compile, as all three have one type.
  const statements = [
    getPublicationServiceItems(items, BANK_STATEMENT),
    getPublicationServiceItems(items, CONTENT_OF_PORTFOLIO, YEARLY_BANK_STATEMENT),
    getPublicationServiceItems(items, KOVRA_PORTFOLIO),
  ] as const;
  return folderRecord
    ? updateReportArchive(toReportArchive(folderRecord, translate), ...statements)
    : toReportArchiveFromAccountStatements(...statements);
}

/**
 * Rejects as a whole when a single file name can't be read, since toReportArchive then throws.
 */
export const loadArchive = async (customerId: number) =>
  toWholeArchive(responseOf(await reportsArchive(customerId)), translateText);
