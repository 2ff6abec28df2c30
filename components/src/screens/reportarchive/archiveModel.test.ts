/*
 * Checks how the names of folders and files become the archive, and how statements are then added
 * to it. The parsers cut year, month, group and title out of a name by position, so the file names
 * here also show the forms they accept.
 */
import type { ArchiveFolder, PublicationServiceDocument } from '@core/backend/reports/archive';
import { camelCaseToWords } from './archiveFiles';
import { toReportArchive, toReportArchiveFromAccountStatements, updateReportArchive } from './archiveModel';
import { getMonthReportOrder, getYearlyReportOrder } from './archiveNames';

/**
 * Makes each path from the file name behind a slash. Without file names the folder is empty.
 */
const folder = (folderName: string, ...filenames: string[]): ArchiveFolder => ({
  folderName,
  reports: filenames.map((filename) => ({ filename, path: `/${filename}` })),
});

const archiveOf = (...subFolders: ArchiveFolder[]) =>
  toReportArchive({ type: 'ReportArchive', subFolders }, (key) => `<${key}>`);

const statement = (reportId: string, endDate: string): PublicationServiceDocument => ({
  type: 'PublicationService',
  reportId,
  endDate,
  documentFileId: endDate,
  customerId: 1,
});

// Both March files of own wealth give month 3, so the one with "(2)" is dropped. The name of the
// month ends at a space or at an underscore, as "Kesäkuu_" shows.
test('files monthly reports by year and category, the first one of each month', () => {
  const archive = archiveOf(
    folder(
      'Kuukausiraportti_omavarallisuus',
      '1_2023_Maaliskuu 2023.pdf',
      '1_2023_Maaliskuu 2023 (2).pdf',
      '1_2022_Kesäkuu_.pdf',
    ),
    folder('Kuukausiraportti_vakuutusvarallisuus', '1_2023_Maaliskuu 2023.pdf'),
  );
  // Rising, although the files of 2023 came first.
  expect(Object.keys(archive)).toEqual(['2022', '2023']);
  expect(archive[2022].months?.['portfolio.wealth-own']).toMatchObject([{ month: 6 }]);
  expect(archive[2023].months).toEqual({
    'portfolio.wealth-own': [
      {
        filename: '1_2023_Maaliskuu 2023.pdf',
        path: '/1_2023_Maaliskuu 2023.pdf',
        year: 2023,
        month: 3,
        date: new Date(2023, 2, 1),
        title: 'reportArchive.monthly-own',
      },
    ],
    'portfolio.insurance': [expect.objectContaining({ month: 3 })],
  });
});

// A tax title loses the character before the dot too: "Verotus1.pdf" gives "Verotus", while a name
// without a dot stays whole. The other annual titles start after 12 characters, once the extension
// is off. "123456_2023_" is just that long and leaves "Oma varallisuus", but "1_2023_Oma 1" is 12
// in all and leaves nothing.
test.each([
  ['Veroraportti', '1_2023-Verotus1.pdf', 'otherTax', 'Verotus'],
  ['Veroraportti', '1_2023-Verotus', 'otherTax', 'Verotus'],
  ['Veroraportti', '1_2023-.pdf', 'otherTax', ''],
  ['Vuosiraportti_omavarallisuus', '123456_2023_Oma varallisuus.pdf', 'otherOwnProperty', 'Oma varallisuus'],
  ['Vuosiraportti_omavarallisuus', '1_2023_Oma 1.pdf', 'otherOwnProperty', ''],
  ['Vuosiraportti_vakuutusvarallisuus', '123456_2023', 'otherInsurance', ''],
  ['Vuosiraportti_kupara', '1_2023_x.pdf', 'otherKupara', '<reportArchive.year-kupara> 2023'],
] as const)('in %s, %s fills %s with "%s"', (folderName, filename, field, title) => {
  const [report] = archiveOf(folder(folderName, filename))[2023][field]!.reports;
  // The date is the day after the year covered: a report of 2023 gets 1 January 2024.
  expect(report).toEqual({ filename, path: `/${filename}`, year: 2023, title, date: new Date(2024, 0, 1) });
});

const [own, contract, insurance] = [
  'portfolio.wealth-own',
  'reportArchive.year-per-contract',
  'portfolio.insurance',
];

// Counting from 0, part 3 is the translated category and part 4 the name after the dash. In the
// first case only a space is left of part 4, which is shown as "Yhteensä". "Rirorizazivpalkkiot"
// makes a report an expense as part 2, but not as part 4.
test.each([
  ['1_V2023_Omistukset_Omavarallisuus._ .pdf', own, 'property', '<portfolio.wealth-own> - Yhteensä'],
  ['1_V2023_Tuotot_Koonti_Omavarallisuus.pdf', own, 'income', '<Koonti> - Oma varallisuus'],
  ['1_V2023_Tuotot_Koonti_Rirorizazivpalkkiot.pdf', own, 'income', '<Koonti> - Rirorizazivpalkkiot'],
  ['1_V2023_Rirorizazivpalkkiot_Koonti_Salkku.pdf', own, 'expenses', '<Koonti> - Salkku'],
  ['1_V2023_Omistukset_HoitoSopimus_Salkku.pdf', contract, 'property', '<Hoito sopimus> - Salkku'],
  ['1_V2023_Vakuutus_SäästöVakuutus_A.pdf', insurance, 'income', '<Säästövakuutus> - A'],
])('the yearly report %s stands under %s, %s', (filename, group, subGroup, title) => {
  // The file lying directly in the folder must be passed over; its name lacks the parts of a
  // yearly report and would throw if read.
  const years = archiveOf({
    ...folder('Vuosiraportti', 'not_read'),
    subFolders: [folder('2023', filename)],
  });
  expect(years[2023].years).toEqual({
    [group]: { [`reportArchive.year-${subGroup}`]: [expect.objectContaining({ filename, title })] },
  });
});

test('takes a lower-case letter and the capital after it apart', () => {
  // The pattern knows a to z and A to Z only, so no space comes before the "Ä".
  expect(camelCaseToWords('OmaVarallisuusÄÖ')).toBe('Oma varallisuusäö');
});

// The first name lacks its month, the second a title after the dash and the third its part 4,
// while the last folder has no sub-folders. One such fault stops the whole archive, not just the
// file.
test.each([
  [folder('Kuukausiraportti_omavarallisuus', '1_2023.pdf')],
  [folder('Veroraportti', '1_2023.pdf')],
  [{ ...folder('Vuosiraportti'), subFolders: [folder('2023', '1_V2023_Omistukset_Koonti.pdf')] }],
  [folder('Vuosiraportti')],
])('cannot read an archive with %j', (unreadable) => {
  expect(() => archiveOf(unreadable)).toThrow();
});

test('puts bank statements under the months of own wealth, and makes the months that lack', () => {
  // Three starting points: 2022 has the month already, 2023 has months but none of own wealth, and
  // 2021 has no months at all.
  const archive = archiveOf(
    folder('Kuukausiraportti_vakuutusvarallisuus', '1_2023_Tammikuu 2023.pdf'),
    folder('Kuukausiraportti_omavarallisuus', '1_2022_Tammikuu 2022.pdf'),
    folder('Vuosiraportti_kupara', '1_2021_x.pdf'),
  );
  // A date and time without an offset is read as local time, so the last day of a month stays in
  // that month wherever the test runs.
  const [first, second, third, fourth] = ['2022-01-31', '2022-01-31', '2023-02-28', '2021-12-31'].map((end) =>
    statement('BankStatement', `${end}T00:00:00`),
  );
  // The archive is changed in place and handed back, hence the check for the same object.
  expect(updateReportArchive(archive, [first, second, third, fourth], [], [])).toBe(archive);

  // Statements for one month gather under its report in the order given.
  expect(archive[2022].months?.[own]).toMatchObject([
    { path: '/1_2022_Tammikuu 2022.pdf', month: 1, accountStatements: [first, second] },
  ]);
  // The category that was lacking is added after the one already there.
  expect(Object.keys(archive[2023].months!)).toEqual([insurance, own]);
  // A month made for statements has an empty path, which tells it from one with a report.
  expect(archive[2023].months?.[own]).toEqual([
    { year: 2023, month: 2, filename: '', path: '', accountStatements: [third] },
  ]);
  expect(archive[2021].months).toMatchObject({ [own]: [{ month: 12, accountStatements: [fourth] }] });
});

test('keeps the statements of the custodian before those of the house', () => {
  const house = statement('KovraCustomersPortfolioStatement', '2023-03-31');
  // The date "soon" cannot be read, so that statement ends up under the key NaN.
  const partner = [statement('ContentOfPortfolio', '2023-12-31'), statement('YearlyBankStatement', 'soon')];
  const archive = toReportArchiveFromAccountStatements([], partner, [house]);
  // The order goes by source and not by date: the custodian's December comes before the March of
  // the house, and both share one list.
  expect(archive).toEqual({ 2023: { fernholt: [partner[0], house] }, NaN: { fernholt: [partner[1]] } });
});

test('categories have an order of their own, unknown ones last', () => {
  // The keys are passed in the wrong order, and sorting keeps equal ranks in place, so ranks that
  // were all the same would fail.
  const byRank = (rank: (key: string) => number, ...keys: string[]) => keys.sort((a, b) => rank(a) - rank(b));
  expect(byRank(getMonthReportOrder, 'x', insurance, 'portfolio.aggregate', own)).toEqual([
    own,
    'portfolio.aggregate',
    insurance,
    'x',
  ]);
  expect(byRank(getYearlyReportOrder, 'x', insurance, contract, own)).toEqual([
    own,
    contract,
    insurance,
    'x',
  ]);
});
