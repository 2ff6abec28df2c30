/*
 * Builds the document archive of a customer from the length of the relationship and two lists of
 * customer numbers. The result is one tree of report folders followed by loose statements, which
 * carry an end date instead of a path. Past years get full sets, while the current year gets just
 * the months and quarters that are over. A customer of less than 365 days has an empty archive.
 */
import { thisYear } from '@core/backend/cannedDates';
import type { ArchiveFolder, ArchiveItem, PublicationServiceDocument } from '@core/backend/reports/archive';
import { LARGE_CUSTOMER_ID } from '../customerKinds';
import { perCustomer } from './perCustomer';
import { daysAsCustomer } from './portfolios';

const months = [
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
];

/** Only the statement of the bank account comes in the middle of the holidays. */
const MONTH_WITHOUT_REPORT = 'Heinäkuu';

/** Who has documents of these kinds; everybody has those about their own wealth. */
const insured = ['125849', '613745', '700101', LARGE_CUSTOMER_ID];
/**
 * Being on this list adds the custodian folder, the quarterly statements and the yearly account
 * statement.
 */
const withCustodian = ['125849', '700102', LARGE_CUSTOMER_ID];

/**
 * getMonth counts from zero, so it equals the number of finished months: in April it is 3 and the
 * slice ends with Maaliskuu, in January nothing is left. For other years the end is undefined and
 * the slice keeps all twelve.
 */
const pastMonths = (year: number) => months.slice(0, year === thisYear ? new Date().getMonth() : undefined);
/**
 * The month counts from 1 here, while Date counts from 0, so day 0 of that index is the last day
 * of the wanted month: (2024, 2) gives 2024-02-29. The day needs no padding, as it is at least 28.
 */
const lastDay = (year: number, month: number) => {
  const day = new Date(year, month, 0).getDate();
  return `${year}-${String(month).padStart(2, '0')}-${day}T00:00:00`;
};

/** The file names tell what the files hold: year, month, group and title stand between underscores. */
const toFolder =
  (customerId: string) =>
  (folderName: string, names: string[]): ArchiveFolder => ({
    folderName,
    reports: names.map((name) => ({
      filename: `${customerId}_${name}.pdf`,
      path: `${customerId}/${folderName}/${customerId}_${name}.pdf`,
    })),
  });

const yearlyNames = (year: number, hasInsurance: boolean) => [
  `V${year}_Omistukset_Omavarallisuus._ `,
  `V${year}_Tuotot_Omavarallisuus._ `,
  `V${year}_Rirorizazivpalkkiot_Omavarallisuus._ `,
  `V${year}_Omistukset_VarainhoitoSopimus_Tasapainoinen strategia`,
  `V${year}_Tuotot_VarainhoitoSopimus_Realisoituneet voitot ja tappiot`,
  ...(hasInsurance ? [`V${year}_Omistukset_Vakuutus_Säästövakuutus`, `V${year}_Tuotot_Vakuutus_ `] : []),
];

/**
 * Only the last six digits are used: 125849 becomes FI00 0000 1258 4900 01.
 */
export const ibanOf = (customerId: string) =>
  `FI00 0000 ${customerId.slice(-6, -2)} ${customerId.slice(-2)}00 01`;

/** Documents of every kind that a customer has, for as long as they have been one. */
export const archiveOf = perCustomer((customerId): ArchiveItem[] => {
  // Whole years only: 800 days give 2, so the years below are the current one and the two before
  // it, newest first.
  const yearsPast = Math.floor(daysAsCustomer(customerId) / 365);
  if (!yearsPast) return [];
  const pastYears = Array.from({ length: yearsPast }, (_, index) => thisYear - 1 - index);
  const years = [thisYear, ...pastYears];
  const hasInsurance = insured.includes(customerId);
  const hasCustodian = withCustodian.includes(customerId);
  const folder = toFolder(customerId);

  const monthly = (name: string, of: number[]) =>
    folder(
      name,
      of.flatMap((year) =>
        pastMonths(year)
          .filter((month) => month !== MONTH_WITHOUT_REPORT)
          .map((month) => `${year}_${month} ${year}`),
      ),
    );
  // Yearly reports cover pastYears alone, because the current year is not over.
  const annual = (name: string, toName: (year: number) => string) => folder(name, pastYears.map(toName));

  const statement = (reportId: string, endDate: string, rest: Partial<PublicationServiceDocument>) => ({
    type: 'PublicationService' as const,
    customerId,
    reportId,
    documentFileId: `${reportId}-${endDate.slice(0, 10)}`,
    endDate,
    ...rest,
  });
  // A quarter counts once its last month is over: in May four months are past, so only the March
  // statement exists.
  const quarterly = (reportId: string, name: string) =>
    years.flatMap((year) =>
      [3, 6, 9, 12]
        .filter((month) => month <= pastMonths(year).length)
        .map((month) => statement(reportId, lastDay(year, month), { name })),
    );

  const folders = [
    monthly('Kuukausiraportti_omavarallisuus', years),
    annual('Veroraportti', (year) => `${year}-Verotusraportti1`),
    annual('Vuosiraportti_omavarallisuus', (year) => `${year}_Oma varallisuus ${year}`),
    {
      ...folder('Vuosiraportti', []),
      subFolders: pastYears.map((year) => folder(String(year), yearlyNames(year, hasInsurance))),
    },
  ];
  // The combined report reaches back no further than the current and the previous year.
  const insuranceFolders = [
    monthly('Kuukausiraportti_vakuutusvarallisuus', years),
    monthly('Kuukausiraportti_koontivarallisuus', years.slice(0, 2)),
    annual('Vuosiraportti_vakuutusvarallisuus', (year) => `${year}_Vakuutusvarallisuus ${year}`),
  ];
  const custodianFolders = [annual('Vuosiraportti_kupara', (year) => `${year}_Vuosiraportti`)];

  return [
    {
      type: 'ReportArchive',
      subFolders: [
        ...folders,
        ...(hasInsurance ? insuranceFolders : []),
        ...(hasCustodian ? custodianFolders : []),
      ],
    },
    ...years.flatMap((year) =>
      pastMonths(year).map((_, index) =>
        statement('BankStatement', lastDay(year, index + 1), { iban: ibanOf(customerId) }),
      ),
    ),
    ...(hasCustodian
      ? [
          ...quarterly('ContentOfPortfolio', 'Omaisuusluettelo'),
          ...pastYears.map((year) => statement('YearlyBankStatement', lastDay(year, 12), { name: 'Tilit' })),
          ...quarterly('KovraCustomersPortfolioStatement', 'Varainhoitosalkku'),
        ]
      : []),
  ];
});
