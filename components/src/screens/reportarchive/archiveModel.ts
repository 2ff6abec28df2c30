import type { ArchiveFolderRecord, PublicationServiceDocument } from '@core/backend/reports/archive';
import { readDate } from '@core/helpers/formatDates';
import {
  type ArchiveReport,
  type ByKey,
  type MonthReport,
  parseMonthFolder,
  parseOtherFolder,
  parseYearFolder,
  type Translate,
  type YearGroups,
} from './archiveFiles';
import { ARCHIVE_FOLDERS, type FolderKind, type SectionField, YEAR_OWN_PROPERTY } from './archiveNames';

export interface ArchiveSection {
  /** A text key. */
  title: string;
  reports: ArchiveReport[];
}

/** The documents of one calendar year. Only what there is has a field. */
export interface ArchiveYear extends Partial<Record<SectionField, ArchiveSection>> {
  months?: ByKey<MonthReport[]>;
  years?: YearGroups;
  /** The statements of the partner custodian, then those of the house. */
  fernholt?: PublicationServiceDocument[];
}

export type ReportArchive = ByKey<ArchiveYear>;

type StatementList = readonly PublicationServiceDocument[];

type Folder = NonNullable<ArchiveFolderRecord['subFolders']>[number];

function readFolder(folder: Folder, kind: FolderKind, translate: Translate): ReportArchive {
  const { fills, folderName, longTitle, title } = kind;
  const toYears = <Documents>(documents: ByKey<Documents>, toYear: (documents: Documents) => ArchiveYear) =>
    Object.fromEntries(Object.entries(documents).map(([year, list]) => [year, toYear(list)]));

  switch (fills) {
    case 'months':
      return toYears(parseMonthFolder(folder, longTitle), (months) => ({ months: { [title]: months } }));
    case 'years':
      return toYears(parseYearFolder(folder, translate), (years) => ({ years }));
    default:
      return toYears(parseOtherFolder(folder, folderName, translate), (reports) => ({
        [fills]: { title, reports },
      }));
  }
}

/** Raises an error when a file has a name that cannot be read. */
export function toReportArchive({ subFolders }: ArchiveFolderRecord, translate: Translate): ReportArchive {
  const archive: ReportArchive = {};
  for (const kind of ARCHIVE_FOLDERS) {
    const folder = subFolders?.find(({ folderName }) => folderName === kind.folderName);
    if (!folder) continue;
    for (const [year, { months, ...found }] of Object.entries(readFolder(folder, kind, translate))) {
      const known = (archive[year] ??= {});
      Object.assign(known, found);
      if (months) known.months = { ...known.months, ...months };
    }
  }
  return archive;
}

/** A date that cannot be read gives neither. */
function endOf({ endDate }: PublicationServiceDocument) {
  const end = readDate(endDate);
  return { year: end.getFullYear(), month: end.getMonth() + 1 || undefined };
}

function fileBankStatements(archive: ReportArchive, statements: StatementList) {
  for (const statement of statements) {
    const { year, month } = endOf(statement);
    const months = ((archive[year] ??= {}).months ??= {});
    const reports = (months[YEAR_OWN_PROPERTY] ??= []);
    let index = reports.findIndex((report) => report.month === month);
    if (index < 0) index = reports.push({ year, month, filename: '', path: '' }) - 1;
    const { accountStatements = [], ...report } = reports[index];
    reports[index] = { ...report, accountStatements: [...accountStatements, statement] };
  }
}

/** Files the statements of one reply into its archive, once, and gives the same archive back. */
export function updateReportArchive(
  archive: ReportArchive,
  bank: StatementList,
  partner: StatementList,
  house: StatementList,
): ReportArchive {
  fileBankStatements(archive, bank);
  for (const statement of [...partner, ...house]) {
    ((archive[endOf(statement).year] ??= {}).fernholt ??= []).push(statement);
  }
  return archive;
}

/** For a reply without a folder record. */
export const toReportArchiveFromAccountStatements = (
  bank: StatementList,
  partner: StatementList,
  house: StatementList,
) => updateReportArchive({}, bank, partner, house);

/** Statements lie in another service and have no path. */
export const isReportArchiveReport = <Report extends object>(
  report: Report,
): report is Report & { path: string } => 'path' in report;
