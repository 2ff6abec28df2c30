/*
 * Turns the values of a download form into the address of a document, adding the customer, period,
 * category, token and portfolios from the stores. The stores are read at the moment of the call,
 * so the document matches the filters then set.
 */
import { getProfitReportPdfUrl, getTransactionListPdfUrl } from '@components/screens/portfolio/reportLinks';
import { formatDateDash } from '@core/helpers/formatDates';
import { appStore } from '@core/stores/appStore';
import type { FilteredReportStore } from '../filters/FilteredReportStore';
import { valuesOf } from '../filters/reportFilters';
import { profitStore } from '../profit/profitStore';
import { transactionStore } from '../transactions/transactionStore';
import type { ReportDownloadValues } from './DownloadModal';

/**
 * Depends on the switch alone, not on the file format.
 */
const levelOf = ({ byPortfolio }: ReportDownloadValues) => (byPortfolio ? 'Portfolio' : 'List');

/**
 * No selected portfolio means no restriction, so the ids of all portfolios are sent instead of an
 * empty list.
 */
const portfolioIdsOf = ({ selectedPortfolios, allPortfolios }: FilteredReportStore) =>
  valuesOf(selectedPortfolios.length > 0 ? selectedPortfolios : allPortfolios);

/** The transactions report as a document: its category, period and portfolios, whatever else is chosen. */
export function transactionReportUrl(values: ReportDownloadValues): string {
  const { transactionCategory, startDate, endDate, token } = transactionStore;
  return getTransactionListPdfUrl(
    transactionCategory,
    appStore.customerId,
    formatDateDash(startDate),
    // Open orders reach up to today.
    formatDateDash(transactionCategory === 'Open' ? new Date() : endDate),
    token,
    values.fileFormat,
    levelOf(values),
    portfolioIdsOf(transactionStore),
  );
}

/**
 * The arguments go by position, and their order differs from that of the transactions link: here
 * the category follows the token and the file format comes last.
 */
export const profitReportUrl = (values: ReportDownloadValues) =>
  getProfitReportPdfUrl(
    appStore.customerId,
    formatDateDash(profitStore.startDate),
    formatDateDash(profitStore.endDate),
    profitStore.token,
    profitStore.profitCategory,
    levelOf(values),
    portfolioIdsOf(profitStore),
    values.fileFormat,
  );
