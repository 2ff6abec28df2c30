import type { TextKey } from '@core/language/translation';

// The back end names its folders, files and statements in Finnish, in ways that these tables know.

export const REPORT_ARCHIVE_TYPE = 'ReportArchive';
export const PUBLICATION_SERVICE_TYPE = 'PublicationService';

// The kinds of statements.
export const BANK_STATEMENT = 'BankStatement';
export const CONTENT_OF_PORTFOLIO = 'ContentOfPortfolio';
export const YEARLY_BANK_STATEMENT = 'YearlyBankStatement';
export const KOVRA_PORTFOLIO = 'KovraCustomersPortfolioStatement';

// The folders of the archive.
export const MONTH_OWN_PROPERTY = 'Kuukausiraportti_omavarallisuus';
export const MONTH_INSURANCE_PROPERTY = 'Kuukausiraportti_vakuutusvarallisuus';
export const MONTH_PROPERTY = 'Kuukausiraportti_koontivarallisuus';
export const OTHER_TAX = 'Veroraportti';
export const OTHER_INSURANCE = 'Vuosiraportti_vakuutusvarallisuus';
export const OTHER_OWN_PROPERTY = 'Vuosiraportti_omavarallisuus';
export const OTHER_KUPARA = 'Vuosiraportti_kupara';
export const YEAR = 'Vuosiraportti';

// What tells the groups of yearly reports apart in their file names.
export const PATH_YEAR_OWN_PROPERTY = 'Omavarallisuus.';
export const PATH_YEAR_FINANCE = 'Rirorizazivpalkkiot';
export const PATH_YEAR_INSURANCE = '_Vakuutus_';
export const PATH_YEAR_SUB_PROPERTY = '_Omistukset_';
export const PATH_YEAR_SUB_FINANCE = '_Rirorizazivpalkkiot_';

// The groups themselves, by the keys of their titles. Bank statements join the months of one's own wealth.
export const YEAR_OWN_PROPERTY = 'portfolio.wealth-own';
export const YEAR_INSURANCE = 'portfolio.insurance';
export const YEAR_CONTRACT = 'reportArchive.year-per-contract';
export const YEAR_SUB_PROPERTY = 'reportArchive.year-property';
export const YEAR_SUB_FINANCE = 'reportArchive.year-expenses';
export const YEAR_SUB_INCOME = 'reportArchive.year-income';

const MONTH_AGGREGATE = 'portfolio.aggregate';

/** How yearly reports show a name of theirs. */
export const reportNameMappings: Readonly<Record<string, string | undefined>> = {
  Omavarallisuus: 'Oma varallisuus',
};

/** The parts of a year that one folder fills whole. */
export type SectionField = 'otherTax' | 'otherInsurance' | 'otherOwnProperty' | 'otherKupara';

export interface FolderKind {
  folderName: string;
  longTitle: TextKey;
  title: TextKey;
  fills: 'months' | 'years' | SectionField;
}

/** In the order in which their categories are to stand. */
export const ARCHIVE_FOLDERS: readonly FolderKind[] = [
  {
    folderName: MONTH_OWN_PROPERTY,
    longTitle: 'reportArchive.monthly-own',
    title: YEAR_OWN_PROPERTY,
    fills: 'months',
  },
  {
    folderName: MONTH_INSURANCE_PROPERTY,
    longTitle: 'reportArchive.monthly-insurance',
    title: YEAR_INSURANCE,
    fills: 'months',
  },
  {
    folderName: MONTH_PROPERTY,
    longTitle: 'reportArchive.monthly-aggregate',
    title: MONTH_AGGREGATE,
    fills: 'months',
  },
  {
    folderName: OTHER_TAX,
    longTitle: 'reportArchive.tax-report',
    title: 'reportArchive.tax-report',
    fills: 'otherTax',
  },
  {
    folderName: OTHER_INSURANCE,
    longTitle: 'reportArchive.year-insurance',
    title: YEAR_INSURANCE,
    fills: 'otherInsurance',
  },
  {
    folderName: OTHER_OWN_PROPERTY,
    longTitle: 'reportArchive.year-own',
    title: YEAR_OWN_PROPERTY,
    fills: 'otherOwnProperty',
  },
  {
    folderName: OTHER_KUPARA,
    longTitle: 'reportArchive.year-kupara',
    title: 'reportArchive.year-kupara',
    fills: 'otherKupara',
  },
  {
    folderName: YEAR,
    longTitle: 'reportArchive.year-report',
    title: 'reportArchive.year-report',
    fills: 'years',
  },
];

export const FINNISH_MONTH_NUMBERS: ReadonlyMap<string, number> = new Map(
  [
    'Tammikuu',
    'Helmikuu',
    'Maaliskuu',
    'Huhtikuu',
    'Toukokuu',
    'Kesäkuu',
    'Heinäkuu',
    'Elokuu',
    'Syyskuu',
    'Lokakuu',
    'Marraskuu',
    'Joulukuu',
  ].map((month, index) => [month, index + 1]),
);

/** Unknown keys come last. */
const rankIn = (keys: readonly string[]) => (key: string) => {
  const index = keys.indexOf(key);
  return index < 0 ? keys.length + 1 : index + 1;
};

export const getMonthReportOrder = rankIn([YEAR_OWN_PROPERTY, MONTH_AGGREGATE, YEAR_INSURANCE]);
export const getYearlyReportOrder = rankIn([YEAR_OWN_PROPERTY, YEAR_CONTRACT, YEAR_INSURANCE]);
