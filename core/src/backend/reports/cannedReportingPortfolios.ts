/*
 * Gives each canned customer a list of reporting portfolios, built from common defaults that a
 * single portfolio can override.
 */
import type { ReportingPortfolio } from './reportingPortfolio';

/**
 * The rest is spread last, so its flags replace the defaults.
 */
const portfolio = (id: string, name: string, nameSv: string, rest: Partial<ReportingPortfolio> = {}) => ({
  id,
  name,
  nameSv,
  type: 'AssetManagement',
  contract: '',
  isCapitalInvestedMaintained: true,
  isConverted: false,
  isInsurance: false,
  isTvK: false,
  isRestricted: false,
  hideTransactions: false,
  ...rest,
});

const managed = portfolio('3001', 'Varainhoitosalkku', 'Förvaltningsportfölj');

/** Any other customer has the managed portfolio alone. */
export const cannedReportingPortfolios: Readonly<Record<string, ReportingPortfolio[]>> = {
  613745: [
    managed,
    portfolio('3002', 'Siirretty salkku', 'Överförd portfölj', {
      isRestricted: true,
      isConverted: true,
      isCapitalInvestedMaintained: false,
    }),
    portfolio('3003', 'Vakuutussalkku', 'Försäkringsportfölj', {
      type: 'Insurance',
      isInsurance: true,
      hideTransactions: true,
    }),
  ],
  1078286: [],
};

/**
 * Only a customer without an entry falls back to the managed portfolio; the empty list of 1078286
 * stays empty, because ?? replaces just null and undefined.
 */
export const reportingPortfoliosOf = (customerId: number | string) =>
  cannedReportingPortfolios[customerId] ?? [managed];
