/*
 * Runs newestDocuments over one made-up reply and compares the titles in order. The reply mixes
 * files, a statement of each known kind, one unknown kind and one unreadable date, so a single
 * list covers sorting, ties and what is left out.
 */
import type { ArchiveFolder, ArchiveItem } from '@core/backend/reports/archive';
import { newestDocuments } from './newestDocuments';

const folder = (folderName: string, ...filenames: string[]): ArchiveFolder => ({
  folderName,
  reports: filenames.map((filename) => ({ filename, path: filename })),
});

const statement = (reportId: string, endDate: string): ArchiveItem => ({
  type: 'PublicationService',
  reportId,
  endDate,
  documentFileId: 1,
  customerId: 1,
  name: 'Salkku',
  iban: 'FI00',
});

const items: ArchiveItem[] = [
  {
    type: 'ReportArchive',
    subFolders: [
      folder('Kuukausiraportti_omavarallisuus', '1_2021_Joulukuu 2021.pdf'),
      folder('Vuosiraportti_kupara', '1_2023_x.pdf'),
      { ...folder('Vuosiraportti'), subFolders: [folder('2021', '1_V2021_Tuotot_Koonti_ .pdf')] },
    ],
  },
  statement('BankStatement', '2021-06-30'),
  statement('ContentOfPortfolio', '2021-06-30'),
  statement('YearlyBankStatement', '2020-12-31'),
  statement('KovraCustomersPortfolioStatement', 'soon'),
  statement('Unknown', '2024-01-01'),
];

/**
 * The translation passed in cuts a key to what follows its last dot: 'reportBox.bank-statement'
 * becomes 'bank-statement'.
 */
const titles = (onlyHouse: boolean) =>
  newestDocuments(items, (key) => key.replace(/.*\./, ''), onlyHouse).map(({ title }) => title);

test('lists reports and statements with the newest first; a yearly report counts from the new year on', () => {
  // The two statements of 30 June 2021 come out in reverse of their order above, and 'soon' sorts
  // as time 0, hence last.
  expect(titles(false)).toEqual([
    'Koonti - Yhteensä',
    'reportArchive.monthly-own',
    'custodian-reports: Salkku Q2',
    'bank-statement - FI00',
    'custodian-reports: Salkku 2020',
    expect.stringMatching(/^financial-reports: Salkku/),
  ]);
  // The two files stay, joined by the one house statement: 2 + 1.
  expect(titles(true)).toHaveLength(3);
});
