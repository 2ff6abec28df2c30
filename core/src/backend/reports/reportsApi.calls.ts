/*
 * Lists calls of `reportsApi`, each with the request it is expected to make. The calls are wrapped
 * in functions, so loading the list sends nothing; a request starts only when an entry is run. The
 * expected addresses are plain text, which makes the order of the query parameters count: moving a
 * member in a `query` object of `reportsApi` changes the address and calls for a change here. The
 * language `fi` in them comes from `appStore` and not from an argument.
 */
import { type ClientCall, CUSTOMER, TOKEN } from '@core/backend/clientCall';
import { reportsApi } from './reportsApi';
import type { ReportPackageRequest } from './reportOrder';

/**
 * The cast allows a body with two members only. That is enough here, because `reportOrderSave`
 * looks at nothing but `id`, which the two saves below add, and hands the rest on.
 */
const order = { receivers: ['aino@kovra.example'], message: 'Hei' } as ReportPackageRequest;

/**
 * An entry holds the call, the method with its address and, for the two saves, the body. Id 0
 * counts as a new package and is expected as a POST without an id in the address; id 301 gives a
 * PUT that ends in 301. Empty filters are left out, but the purchase lots of a ticker keep an
 * empty `date=`, since that part is written into the address itself. Several portfolios repeat the
 * key, and `x&y` must arrive as `x%26y`, or the `&` would begin another parameter.
 */
export const reportsCalls: readonly ClientCall[] = [
  [() => reportsApi.fetchPortfolio(CUSTOMER, TOKEN), 'GET /Reports/positions/125849?language=fi'],
  [
    () => reportsApi.fetchPortfolioList(CUSTOMER, TOKEN),
    'GET /Reports/positions/125849/portfolio?language=fi',
  ],
  [
    () => reportsApi.fetchFilteredPositions(CUSTOMER, ['1', '2'], '', '', '', '', '2023-12-31', TOKEN),
    'GET /Reports/positions/filter?customerId=125849&portfolioIds=1&portfolioIds=2&endDate=2023-12-31&calculateKeyFigures=true&addTransferredPortfolios=true&addCommitments=true&language=fi',
  ],
  [
    () => reportsApi.fetchFilteredPositions(CUSTOMER, [], 'B', 'B05', 'x&y', 'KOVEUR', '', TOKEN),
    'GET /Reports/positions/filter?customerId=125849&assetClassId=B&assetCategoryId=B05&assetAdditionalInfoId=x%26y&ticker=KOVEUR&calculateKeyFigures=true&addTransferredPortfolios=true&addCommitments=true&language=fi',
  ],
  [() => reportsApi.fetchYieldHistory(CUSTOMER, TOKEN), 'GET /Reports/twr/125849'],
  [
    () => reportsApi.fetchFilteredCombinedIndex(CUSTOMER, [], '', '', '', 'KOVEUR', '', '', TOKEN),
    'GET /Reports/combinedIndex/filter?customerId=125849&tickers=KOVEUR&calculateKeyFigures=true&addTransferredPortfolios=true&addCommitments=true&language=fi',
  ],
  [
    () =>
      reportsApi.fetchFilteredCombinedIndex(
        CUSTOMER,
        ['1'],
        'A',
        'A01',
        'x',
        '',
        '2023-01-01',
        '2023-12-31',
        TOKEN,
        'portfolioCombinedIndex',
      ),
    'GET /Reports/combinedIndex/filter?customerId=125849&portfolioIds=1&assetClassId=A&assetCategoryId=A01&assetAdditionalInfoId=x&calculateKeyFigures=true&addTransferredPortfolios=true&beginDate=2023-01-01&endDate=2023-12-31&addCommitments=true&language=fi',
  ],
  [
    () => reportsApi.fetchPurchaseLotsByTicker(CUSTOMER, 'POHTAH', '', TOKEN, ['1', '2']),
    'GET /Reports/purchaselots/125849/POHTAH?date=&portfolioIds=1&portfolioIds=2&language=fi',
  ],
  [
    () => reportsApi.fetchPurchaseLotsByCustomer(CUSTOMER, '2023-12-31', TOKEN),
    'GET /Reports/purchaselots/125849?date=2023-12-31',
  ],
  [() => reportsApi.fetchReportingPortfolioList(CUSTOMER, TOKEN), 'GET /Reports/portfolios/125849'],
  [() => reportsApi.reportOrders(CUSTOMER, TOKEN), 'GET /Reports/packages/125849'],
  [
    () => reportsApi.reportOrderSave(CUSTOMER, TOKEN, { ...order, id: 0 }),
    'POST /Reports/packages/125849',
    { ...order, id: 0 },
  ],
  [
    () => reportsApi.reportOrderSave(CUSTOMER, TOKEN, { ...order, id: 301 }),
    'PUT /Reports/packages/125849/301',
    { ...order, id: 301 },
  ],
  [() => reportsApi.reportOrderRemove(CUSTOMER, TOKEN, 301), 'DELETE /Reports/packages/125849/301/delete'],
  [() => reportsApi.hasAcceptedEmailReporting(CUSTOMER, TOKEN), 'GET /Reports/packages/125849/checkterms'],
  [() => reportsApi.acceptEmailReporting(CUSTOMER, TOKEN), 'POST /Reports/packages/125849/acceptterms'],
  [() => reportsApi.reportArchive(CUSTOMER, TOKEN), 'GET /Document/archive/125849'],
  [
    () => reportsApi.fetchBenchmarkByTicker(TOKEN, CUSTOMER, '2023-01-01', '2023-12-31', 'POHIND'),
    'GET /Benchmarks/125849?toDate=2023-12-31&fromDate=2023-01-01&securityId=POHIND',
  ],
  [
    () => reportsApi.fetchBenchmarkByPortfolioId(TOKEN, CUSTOMER, '', '', ''),
    'GET /Benchmarks/125849/extended?language=fi',
  ],
  [
    () => reportsApi.feeReport(CUSTOMER, TOKEN, '', '2023-12-31'),
    'GET /ReportingEvent/fees/125849?endDate=2023-12-31',
  ],
  [() => reportsApi.fetchBenchMarkList(TOKEN), 'GET /Benchmarks/securities'],
  [
    () => reportsApi.profitReport(CUSTOMER, TOKEN, '2023-01-01', '2023-12-31'),
    'GET /ReportingEvent/profits/125849?language=fi&startDate=2023-01-01&endDate=2023-12-31',
  ],
  [
    () => reportsApi.transactionReport(CUSTOMER, TOKEN, 'Open', '2023-01-01', ''),
    'GET /ReportingEvent/transactions/125849/Open?startDate=2023-01-01',
  ],
  [
    () => reportsApi.transactionReport(CUSTOMER, TOKEN, 'Latest', '', ''),
    'GET /ReportingEvent/transactions/125849/Latest',
  ],
  [() => reportsApi.transactionToken(CUSTOMER, TOKEN), 'GET /ReportDocuments/token/125849'],
  [() => reportsApi.fetchCustomerBenchMarkList(CUSTOMER, TOKEN), 'GET /Benchmarks/indexes/125849'],
];
