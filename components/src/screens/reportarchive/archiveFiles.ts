import type {
  ArchiveDocument,
  ArchiveFolder,
  PublicationServiceDocument,
} from '@core/backend/reports/archive';
import {
  FINNISH_MONTH_NUMBERS,
  OTHER_KUPARA,
  OTHER_TAX,
  PATH_YEAR_FINANCE,
  PATH_YEAR_INSURANCE,
  PATH_YEAR_OWN_PROPERTY,
  PATH_YEAR_SUB_FINANCE,
  PATH_YEAR_SUB_PROPERTY,
  reportNameMappings,
  YEAR_CONTRACT,
  YEAR_INSURANCE,
  YEAR_OWN_PROPERTY,
  YEAR_SUB_FINANCE,
  YEAR_SUB_INCOME,
  YEAR_SUB_PROPERTY,
} from './archiveNames';

// What the files hold stands in their names: year, month, group and title, between underscores.

/** One annual document. */
export interface ArchiveReport extends ArchiveDocument {
  year: number;
  title: string;
  /** The first day of the year after the one it covers. */
  date: Date;
}

/** One month: its report, or only what bank statements need to stand under. Those have no path. */
export interface MonthReport extends ArchiveDocument {
  year: number;
  /** 1 to 12; unknown when the file says no month. */
  month?: number;
  date?: Date;
  /** A text key. */
  title?: string;
  accountStatements?: PublicationServiceDocument[];
}

/**
 * By year, or by the text key of a category. A plain object lists its whole numbers rising, so that the last key is
 * the newest year.
 */
export type ByKey<Value> = Record<string, Value>;

/** By group and sub-group. */
export type YearGroups = ByKey<ByKey<ArchiveReport[]>>;

/** Gives a text key its text, and any other text back. */
export type Translate = (keyOrText: string) => string;

const EXTENSION = '.pdf'.length;
const withoutExtension = (name: string) => name.slice(0, -EXTENSION);

/** A name that lacks what its kind must tell makes the archive unreadable. */
function partOf(text: string, separator: string, index: number): string {
  const part = text.split(separator).at(index);
  if (part === undefined) throw new Error(`The name of an archived file ends before its part ${index}`);
  return part;
}

const firstDayAfter = (year: number) => new Date(year + 1, 0, 1);

export function mapMonthlyReport(document: ArchiveDocument, title: string): MonthReport {
  const [, yearText] = document.filename.split('_');
  const [monthName] = partOf(document.filename, '_', 2).split(' ');
  const year = Number(yearText);
  const month = FINNISH_MONTH_NUMBERS.get(monthName);
  return { ...document, year, month, date: new Date(year, (month ?? NaN) - 1, 1), title };
}

/** Of two documents for one month the first one counts. */
export function parseMonthFolder(folder: ArchiveFolder, longTitle: string): ByKey<MonthReport[]> {
  const years: ByKey<MonthReport[]> = {};
  for (const document of folder.reports) {
    const report = mapMonthlyReport(document, longTitle);
    const months = (years[report.year] ??= []);
    if (!months.some(({ month }) => month === report.month)) months.push(report);
  }
  return years;
}

/** The character before the dot goes with the extension. */
function taxTitle(name: string): string {
  const dot = name.indexOf('.');
  return dot < 0 ? name : name.slice(0, Math.max(dot - 1, 0));
}

const ANNUAL_TITLE_START = 12;

function yearAndTitle(
  filename: string,
  category: string,
  translate: Translate,
): [year: number, title: string] {
  const [, yearPart = '', titlePart] = filename.split('_');
  switch (category) {
    case OTHER_KUPARA: {
      const year = Number(yearPart);
      return [year, `${translate('reportArchive.year-kupara')} ${year}`];
    }
    case OTHER_TAX:
      return [Number(yearPart.split('-')[0]), taxTitle(partOf(yearPart, '-', 1))];
    default:
      return [Number(yearPart), titlePart ? withoutExtension(filename).slice(ANNUAL_TITLE_START) : ''];
  }
}

export function parseOtherFolder(
  folder: ArchiveFolder,
  category: string,
  translate: Translate,
): ByKey<ArchiveReport[]> {
  const years: ByKey<ArchiveReport[]> = {};
  for (const { filename, path } of folder.reports) {
    const [year, title] = yearAndTitle(filename, category, translate);
    (years[year] ??= []).push({ filename, path, year, title, date: firstDayAfter(year) });
  }
  return years;
}

/** "VarainhoitoSopimus" becomes "Varainhoito sopimus". */
export function camelCaseToWords(text: string): string {
  const words = text.replace(/([a-z])(?=[A-Z])/g, '$1 ').toLowerCase();
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const fixCategoryTitle = (category: string) =>
  category === PATH_YEAR_OWN_PROPERTY ? YEAR_OWN_PROPERTY : category;

function groupOf(filename: string): string {
  if (filename.includes(PATH_YEAR_OWN_PROPERTY) || filename.includes(PATH_YEAR_FINANCE)) {
    return YEAR_OWN_PROPERTY;
  }
  return filename.includes(PATH_YEAR_INSURANCE) ? YEAR_INSURANCE : YEAR_CONTRACT;
}

function subGroupOf(filename: string): string {
  if (filename.includes(PATH_YEAR_SUB_PROPERTY)) return YEAR_SUB_PROPERTY;
  return filename.includes(PATH_YEAR_SUB_FINANCE) ? YEAR_SUB_FINANCE : YEAR_SUB_INCOME;
}

function yearlyTitle(filename: string, translate: Translate): string {
  const category = fixCategoryTitle(camelCaseToWords(partOf(filename, '_', 3)));
  const name = withoutExtension(partOf(filename, '_', 4));
  const shownName = name.trim() === '' ? 'Yhteensä' : (reportNameMappings[name] ?? name);
  return `${translate(category)} - ${shownName}`;
}

/** The yearly reports lie in folders of their own, one level down. */
export function parseYearFolder({ subFolders }: ArchiveFolder, translate: Translate): ByKey<YearGroups> {
  if (!subFolders) throw new Error('The yearly reports lack their folders');
  const years: ByKey<YearGroups> = {};
  for (const { filename, path } of subFolders.flatMap(({ reports }) => [...reports])) {
    const year = Number(partOf(filename, '_', 1).slice(1));
    const title = yearlyTitle(filename, translate);
    const group = ((years[year] ??= {})[groupOf(filename)] ??= {});
    (group[subGroupOf(filename)] ??= []).push({ filename, path, year, title, date: firstDayAfter(year) });
  }
  return years;
}
