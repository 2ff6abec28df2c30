/*
 * Builds document addresses as plain strings and requests nothing itself. The report addresses
 * start with a path under the backend, whose last fixed piece opens the query with `?`; the shared
 * pieces for portfolios and language start with `&`, so they may only follow it. Callers fetch the
 * token first and pass it in, while the language is read from the store as the address is built.
 * Addresses of archived documents, publications, contracts and discount codes carry no language.
 */
import { backendUrl } from '@core/backend/backendUrl';
import type { PublicationServiceDocument } from '@core/backend/reports/archive';
import type { ReportingPortfolio } from '@core/backend/reports/reportingPortfolio';
import { getConfig } from '@core/config/config';
import { url } from '@core/http/url';
import { appStore } from '@core/stores/appStore';

// The addresses of the documents that the in-app browser opens. Each carries a token: never log one.

type PortfolioIds = readonly ReportingPortfolio['id'][];

/** Without ids the report covers every portfolio. */
const portfoliosToParam = (portfolioIds: PortfolioIds) =>
  portfolioIds.map((id) => url`&portfolioIds=${id}`).join('');

/**
 * Read at each call, so an address built before a change of language keeps the old one and has to
 * be built again.
 */
const languageParam = () => url`&language=${appStore.currentLanguage}`;

/**
 * The ticker is a part of the path here, not of the query, so an empty one would leave an empty
 * path segment.
 */
export const getSecurityPdfUrl = (customerId: number, ticker: string, token: string) =>
  backendUrl`/ReportDocuments/securities/${customerId}/${ticker}/file.pdf?token=${token}` + languageParam();

/**
 * The id of the transaction goes into the query, since the path names only the customer.
 */
export const getTransactionPdfUrl = (customerId: number, transactionId: number | string, token: string) =>
  backendUrl`/ReportDocuments/transactionConfirmations/${customerId}/generated.pdf?token=${token}` +
  url`&transactionId=${transactionId}` +
  languageParam();

/**
 * One address serves three kinds of list. 'Cash' changes the path to cashaccountstatement, 'Open'
 * keeps transactions and sends getOpenTransactions=true, and other categories give transactions
 * with false. For 'Open' with portfolios 3 and 4 the query holds
 * `&portfolioIds=3&portfolioIds=4&getOpenTransactions=true`. The path ends in generated.pdf
 * whatever the format; only the `format` parameter tells it.
 */
export const getTransactionListPdfUrl = (
  category: string,
  customerId: number,
  startDate: string,
  endDate: string,
  token: string,
  fileFormat: string,
  reportLevel: string,
  portfolioIds: PortfolioIds = [],
) =>
  backendUrl`/ReportDocuments/${category === 'Cash' ? 'cashaccountstatement' : 'transactions'}` +
  url`/${customerId}/generated.pdf?startDate=${startDate}&endDate=${endDate}` +
  url`&format=${fileFormat}&token=${token}&reportLevel=${reportLevel}` +
  portfoliosToParam(portfolioIds) +
  url`&getOpenTransactions=${category === 'Open'}` +
  languageParam();

/**
 * Leads to the same path as the 'Cash' list above, but with the format fixed to pdf and without
 * report level or portfolios.
 */
export const getCashAccountStatementPdf = (
  customerId: number,
  startDate: string,
  endDate: string,
  token: string,
) =>
  backendUrl`/ReportDocuments/cashaccountstatement/${customerId}/generated.pdf` +
  url`?startDate=${startDate}&endDate=${endDate}&format=pdf&token=${token}` +
  languageParam();

/**
 * The currency is fixed to EUR. `fileFormat` comes last so that it can be left out, which gives
 * pdf.
 */
export const getProfitReportPdfUrl = (
  customerId: number,
  startDate: string,
  endDate: string,
  token: string,
  profitType: string,
  reportLevel: string,
  portfolioIds: PortfolioIds = [],
  fileFormat = 'pdf',
) =>
  backendUrl`/ReportDocuments/profits/${customerId}/generated.pdf` +
  url`?startDate=${startDate}&reportLevel=${reportLevel}&endDate=${endDate}&token=${token}` +
  portfoliosToParam(portfolioIds) +
  url`&reportCurrency=EUR&format=${fileFormat}&profitType=${profitType}` +
  languageParam();

/**
 * The end date goes out twice, as the end of the period and as `valueDate`. Required parameters
 * follow `portfolioIds`, so its default applies only when a caller passes undefined in that place.
 */
export const getPurchaselotsReportPdfUrl = (
  customerId: number,
  startDate: string,
  endDate: string,
  token: string,
  portfolioIds: PortfolioIds = [],
  fileFormat: string,
  reportLevel: string,
  sumLevel: string,
) =>
  backendUrl`/ReportDocuments/purchaselots/${customerId}/generated.pdf` +
  url`?startDate=${startDate}&endDate=${endDate}&valueDate=${endDate}&token=${token}` +
  portfoliosToParam(portfolioIds) +
  url`&reportCurrency=EUR&format=${fileFormat}&reportLevel=${reportLevel}&sumLevel=${sumLevel}` +
  languageParam();

/** The two forms of the summary report differ in their path and in the name of the benchmark flag. */
const summaryReportUrl =
  (report: string, benchmarkFlag: string) =>
  (
    customerId: number,
    startDate: string,
    endDate: string,
    token: string,
    withBenchmark: boolean,
    portfolioIds: PortfolioIds = [],
    fileFormat = 'pdf',
  ) =>
    backendUrl`/ReportDocuments/${report}/${customerId}/generated.pdf` +
    url`?startDate=${startDate}&endDate=${endDate}&token=${token}` +
    portfoliosToParam(portfolioIds) +
    url`&reportCurrency=EUR&format=${fileFormat}&${benchmarkFlag}=${withBenchmark}` +
    languageParam();

/**
 * Both forms take the same arguments in the same order, so a caller can switch between them
 * without other changes. With a benchmark this one ends its own part in
 * `&loadBenchmarkIndexData=true`.
 */
export const getSummaryReportPdfUrl = summaryReportUrl('summary', 'loadBenchmarkIndexData');
/**
 * The same call gives the path `profitsV2` and `&includeBenchmark=true` here.
 */
export const getSummaryReportPdfUrlNew = summaryReportUrl('profitsV2', 'includeBenchmark');

/**
 * Only the path passes through the `url` tag; the token is put in by an ordinary template. Moving
 * it into the tag would treat it like the other values.
 */
export const toReportLink = (path: string, token: string) =>
  // The archive wants the token as it is.
  `${getConfig().apiUrl}/Document/archive/file.pdf?token=${token}` + url`&path=${path}`;

/**
 * Just the fields that the address needs, so a caller can pass a whole document or a smaller
 * object.
 */
type Statement = Pick<PublicationServiceDocument, 'documentFileId' | 'reportId' | 'customerId'>;

/**
 * The report's id travels under the name `type`.
 */
export const toPublicationServiceLink = (
  { documentFileId, reportId, customerId }: Statement,
  token: string,
) =>
  backendUrl`/Document/publicationservice/file?token=${token}&documentFileId=${documentFileId}` +
  url`&type=${reportId}&customerId=${customerId}`;

/** For contracts and for the confirmations of orders. */
export const GetContractUrl = (contractId: number | string, customerId: number, token: string) =>
  backendUrl`/Contracts/${customerId}/${contractId}/contract.pdf?token=${token}`;

/**
 * Built on `appUrl` instead of the backend's address, and without a token.
 */
export const getDiscountCodeUrl = (discountCode: string) =>
  getConfig().appUrl + url`/Questions?discountCode=${discountCode}`;
