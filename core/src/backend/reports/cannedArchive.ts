/*
 * Builds a canned report archive from folder names, file names and dates counted back from the
 * current year. It mixes the two kinds of ArchiveItem: one record holding a tree of folders, and a
 * flat list of statements that have ids instead of paths. Everything is computed once, when the
 * module loads.
 */
import { thisYear } from '@core/backend/cannedDates';
import type { ArchiveFolder, ArchiveItem, PublicationServiceDocument } from './archive';

const months = ['Tammikuu', 'Helmikuu', 'Maaliskuu', 'Huhtikuu', 'Toukokuu', 'Kesäkuu'];
const pastYears = [thisYear - 1, thisYear - 2, thisYear - 3];

/** The file names tell what the files hold: year, month, group and title stand between underscores. */
const folder = (folderName: string, names: string[]): ArchiveFolder => ({
  folderName,
  reports: names.map((name) => ({
    filename: `125849_${name}.pdf`,
    path: `${folderName}/125849_${name}.pdf`,
  })),
});

/**
 * For 2024 the first file is "125849_2024_Tammikuu 2024.pdf": the year stands both as a part of
 * its own and after the month.
 */
const monthly = (folderName: string, years: number[]) =>
  folder(
    folderName,
    years.flatMap((year) => {
      // getMonth counts from 0, so it equals the number of months already finished. In April it is
      // 3 and gives January to March; in January the current year gets no files. From July on the
      // slice simply ends at the six names there are.
      const monthsPast = year === thisYear ? new Date().getMonth() : months.length;
      return months.slice(0, monthsPast).map((month) => `${year}_${month} ${year}`);
    }),
  );

const annual = (folderName: string, toName: (year: number) => string) =>
  folder(folderName, pastYears.map(toName));

/**
 * Stands one level deeper than the other folders, as a subfolder named after its year.
 */
const yearly = (year: number) =>
  folder(String(year), [
    `V${year}_Omistukset_Koonti_Omavarallisuus`,
    `V${year}_Omistukset_VarainhoitoSopimus_Varainhoitosalkku`,
    `V${year}_Tuotot_Pääomatulot_ `,
    `V${year}_Vakuutus_SijoitusVakuutus_Vakuutussalkku`,
  ]);

/**
 * Without "as const" the type would widen to string, and the objects that spread this would no
 * longer fit PublicationServiceDocument.
 */
const customer = { type: 'PublicationService', customerId: 125849 } as const;

/**
 * Ids are the year times 100 plus the position, so 2024 gives 202400 to 202402. These statements
 * carry an IBAN where the others carry a name.
 */
const bankStatements: PublicationServiceDocument[] = pastYears.flatMap((year) =>
  ['01-31', '02-28', '09-30'].map((day, index) => ({
    ...customer,
    reportId: 'BankStatement',
    documentFileId: year * 100 + index,
    endDate: `${year}-${day}T00:00:00`,
    iban: 'FI00 0000 0000 0000 01',
  })),
);

/**
 * firstId keeps the series apart. For 2024, 100,000 gives the ids 120240 to 120243 and 300,000
 * gives 320240 to 320243. A new series needs a start that collides with neither these nor the bank
 * statements.
 */
const quarterly = (reportId: string, name: string, firstId: number): PublicationServiceDocument[] =>
  pastYears.flatMap((year) =>
    ['03-31', '06-30', '09-30', '12-31'].map((day, index) => ({
      ...customer,
      reportId,
      documentFileId: firstId + year * 10 + index,
      endDate: `${year}-${day}T00:00:00`,
      name,
    })),
  );

const yearlyStatements: PublicationServiceDocument[] = pastYears.map((year) => ({
  ...customer,
  reportId: 'YearlyBankStatement',
  documentFileId: 900_000 + year,
  endDate: `${year}-12-31T00:00:00`,
  name: 'Tilit',
}));

export const cannedArchive: ArchiveItem[] = [
  {
    type: 'ReportArchive',
    subFolders: [
      monthly('Kuukausiraportti_omavarallisuus', [thisYear, ...pastYears]),
      monthly('Kuukausiraportti_vakuutusvarallisuus', pastYears),
      monthly('Kuukausiraportti_koontivarallisuus', [thisYear - 1]),
      annual('Veroraportti', (year) => `${year}-Verotusraportti_1`),
      annual('Vuosiraportti_vakuutusvarallisuus', (year) => `${year}_Vakuutusvarallisuus`),
      annual('Vuosiraportti_omavarallisuus', (year) => `${year}_Oma varallisuus`),
      annual('Vuosiraportti_kupara', (year) => `${year}_Vuosiraportti`),
      { ...folder('Vuosiraportti', []), subFolders: pastYears.map(yearly) },
    ],
  },
  ...bankStatements,
  ...quarterly('ContentOfPortfolio', 'Omaisuusluettelo', 100_000),
  ...yearlyStatements,
  ...quarterly('KovraCustomersPortfolioStatement', 'Varainhoitosalkku', 300_000),
];
