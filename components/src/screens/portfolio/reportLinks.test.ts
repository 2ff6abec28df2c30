/*
 * Compares the addresses of downloadable documents, character for character, with the expected
 * path and query. Report links share a base path and end with the app language; archive,
 * publication service and contract links are checked without either. Further cases feed in
 * reserved characters to see that they are encoded.
 */
import { getConfig } from '@core/config/config';
import { appStore } from '@core/stores/appStore';
import * as links from './reportLinks';

// The language lives in a store shared by all tests, so the one that switches to Swedish must not
// affect those after it.
afterEach(() => appStore.setLanguage('fi'));

const { apiUrl, appUrl } = getConfig();
const [from, to] = ['2024-01-01', '2024-06-30'];
const period = 'startDate=2024-01-01&endDate=2024-06-30';

// Jest evaluates this table before it runs any test, so the links are built in the store's
// starting language, expected to be Finnish. Portfolio ids appear as one repeated parameter per id
// and vanish when none are given. 'Open' and 'Cash' lead to different paths and set
// getOpenTransactions to true and false.
test.each([
  ['security', links.getSecurityPdfUrl(42, 'FI0009', 'abc'), '/securities/42/FI0009/file.pdf?token=abc'],
  [
    'transaction',
    links.getTransactionPdfUrl(42, 7, 'abc'),
    '/transactionConfirmations/42/generated.pdf?token=abc&transactionId=7',
  ],
  [
    'open transactions',
    links.getTransactionListPdfUrl('Open', 42, from, to, 'abc', 'excel', 'List', ['3', '7']),
    `/transactions/42/generated.pdf?${period}&format=excel&token=abc&reportLevel=List&portfolioIds=3&portfolioIds=7&getOpenTransactions=true`,
  ],
  [
    'cash transactions',
    links.getTransactionListPdfUrl('Cash', 42, from, to, 'abc', 'pdf', 'List'),
    `/cashaccountstatement/42/generated.pdf?${period}&format=pdf&token=abc&reportLevel=List&getOpenTransactions=false`,
  ],
  [
    'cash account',
    links.getCashAccountStatementPdf(42, from, to, 'abc'),
    `/cashaccountstatement/42/generated.pdf?${period}&format=pdf&token=abc`,
  ],
  [
    'profits',
    links.getProfitReportPdfUrl(42, from, to, 'abc', 'CapitalGain', 'Portfolio'),
    '/profits/42/generated.pdf?startDate=2024-01-01&reportLevel=Portfolio&endDate=2024-06-30&token=abc&reportCurrency=EUR&format=pdf&profitType=CapitalGain',
  ],
  [
    'purchase lots',
    links.getPurchaselotsReportPdfUrl(42, from, to, 'abc', ['3'], 'pdf', 'List', 'Security'),
    `/purchaselots/42/generated.pdf?${period}&valueDate=2024-06-30&token=abc&portfolioIds=3&reportCurrency=EUR&format=pdf&reportLevel=List&sumLevel=Security`,
  ],
  [
    'summary',
    links.getSummaryReportPdfUrl(42, from, to, 'abc', true, ['3']),
    `/summary/42/generated.pdf?${period}&token=abc&portfolioIds=3&reportCurrency=EUR&format=pdf&loadBenchmarkIndexData=true`,
  ],
  [
    'new summary',
    links.getSummaryReportPdfUrlNew(42, from, to, 'abc', false),
    `/profitsV2/42/generated.pdf?${period}&token=abc&reportCurrency=EUR&format=pdf&includeBenchmark=false`,
  ],
])('the %s document', (_, link, expected) => {
  // The order of parameters matters too, as whole strings are compared.
  expect(link).toBe(`${apiUrl}/ReportDocuments${expected}&language=fi`);
});

// Here the link is built after the switch, so it must read the language at the time of the call.
test('a link carries the language of the moment', () => {
  appStore.setLanguage('sv');
  expect(links.getSecurityPdfUrl(42, 'FI0009', 'abc')).toMatch(/&language=sv$/);
});

test('no inserted text changes the path or adds a parameter', () => {
  // An encoded slash keeps the text within one path segment, and an encoded question mark cannot
  // begin the query early.
  expect(links.getSecurityPdfUrl(42, '../x?y', 'a&b=c')).toBe(
    `${apiUrl}/ReportDocuments/securities/42/..%2Fx%3Fy/file.pdf?token=a%26b%3Dc&language=fi`,
  );
  // This one points to the app rather than the API and carries no language. The letter Ä becomes
  // its two UTF-8 bytes, the space %20.
  expect(links.getDiscountCodeUrl('KESÄ 10&x')).toBe(`${appUrl}/Questions?discountCode=KES%C3%84%2010%26x`);
});

const statement = { documentFileId: 'a b', reportId: 'BankStatement', customerId: 42 };

// In the contract id 7/../8 the dots stay but the slashes are encoded, so it cannot climb to
// another folder. The archive path is encoded whole, including its leading slash.
test.each([
  [
    links.toReportLink('/Omat raportit/ä&b.pdf', 'a+b'),
    '/Document/archive/file.pdf?token=a+b&path=%2FOmat%20raportit%2F%C3%A4%26b.pdf',
  ],
  [
    links.toPublicationServiceLink(statement, 'abc'),
    '/Document/publicationservice/file?token=abc&documentFileId=a%20b&type=BankStatement&customerId=42',
  ],
  [links.GetContractUrl('7/../8', 42, 'abc'), '/Contracts/42/7%2F..%2F8/contract.pdf?token=abc'],
])('no name changes the address of a document: %s', (link, expected) => {
  expect(link).toBe(apiUrl + expected);
});
