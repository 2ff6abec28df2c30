/**
 * Names the report routes; transactions and profit have a detail route besides their own, discount
 * and fee have none.
 */
export const ROUTE_REPORT = 'Report';
export const ROUTE_REPORT_TRANSACTION = 'ReportTransactions';
export const ROUTE_REPORT_TRANSACTION_DETAIL = 'ReportTransactionsDetail';
export const ROUTE_REPORT_PROFIT = 'ReportProfit';
export const ROUTE_REPORT_PROFIT_DETAIL = 'ReportProfitDetail';
export const ROUTE_REPORT_DISCOUNT = 'ReportDiscount';
export const ROUTE_REPORT_FEE = 'ReportFee';
