/*
 * Renders the whole archive screen over a faked back end that answers with four undated
 * statements, then unfolds each list and opens each document by its text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { openUrl } from '@components/kit/links';
import { catchRequests } from '@core/http/catchRequests';
import { ReportArchiveScreen } from './ReportArchiveScreen';

jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));
// A spy, so that opening a document is counted and not carried out.
jest.mock('@components/kit/links', () => ({ openUrl: jest.fn() }));

/** As the back end sends what it does not know. */
const undated = (reportId: string, known: object) => ({
  type: 'PublicationService',
  reportId,
  documentFileId: reportId,
  customerId: 1,
  endDate: null,
  iban: null,
  name: null,
  path: null,
  ...known,
});

/**
 * The zero timer lets promises that are ready settle, and act applies the state they set before
 * the next query.
 */
const wait = () => act(async () => new Promise((resolve) => setTimeout(resolve, 0)));

test('statements without a date stand under a year of their own, and can be opened', async () => {
  catchRequests(() => ({
    body: [
      undated('BankStatement', { iban: 'FI00' }),
      undated('YearlyBankStatement', { name: 'Tilit' }),
      undated('ContentOfPortfolio', { name: 'Arvopaperit' }),
      undated('KovraCustomersPortfolioStatement', { name: 'Salkku' }),
    ],
  }));
  render(<ReportArchiveScreen />);
  await wait();
  for (const list of ['Tiliotteet', 'Vuositiliotteet', 'Omaisuusluettelot', 'Salkkuraportti']) {
    fireEvent.press(screen.getByText(list));
    await wait();
  }
  // A null date or name that slipped into a title would show as one of these words.
  expect(screen.queryByText(/NaN|null|undefined/)).toBeNull();
  for (const document of ['Tiliote - FI00', 'Tilit', 'Omaisuusluettelo - Arvopaperit', 'Salkku']) {
    fireEvent.press(screen.getByText(document));
    await wait();
  }
  // One for each document pressed above.
  expect(openUrl).toHaveBeenCalledTimes(4);
});
