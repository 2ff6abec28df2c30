import { listOf } from '@core/http/lists';

/** One of the customer's reporting portfolios. */
export interface ReportingPortfolio {
  id: string;
  /** Finnish. */
  name: string;
  type: string;
  contract?: string;
  nameSv: string;
  /** The app shows profits in euros only when every portfolio has it. */
  isCapitalInvestedMaintained?: boolean;
  isConverted?: boolean;
  isInsurance?: boolean;
  isTvK?: boolean;
  /** Its history starts at the restricted start date. */
  isRestricted?: boolean;
  hideTransactions?: boolean;
}

export const toReportingPortfolio = (reply: ReportingPortfolio): ReportingPortfolio => ({
  id: reply.id,
  name: reply.name,
  type: reply.type,
  contract: reply.contract,
  nameSv: reply.nameSv,
  isCapitalInvestedMaintained: reply.isCapitalInvestedMaintained,
  isConverted: reply.isConverted,
  isInsurance: reply.isInsurance,
  isTvK: reply.isTvK,
  isRestricted: reply.isRestricted,
  hideTransactions: reply.hideTransactions,
});

export const toReportingPortfolioList = (
  reply: ReportingPortfolio[] | Readonly<Record<string, ReportingPortfolio>>,
): ReportingPortfolio[] => listOf(Object.values(reply)).map(toReportingPortfolio);
