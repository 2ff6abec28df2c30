interface ReportedSecurity {
  id: number | string;
  portfolioId: string;
  portfolioNameForCustomer: string;
  portfolioNameForCustomerSv: string;
  securityId: string;
  securityNameFinnish: string;
  securityNameSwedish: string;
  transactionTypeName: string;
  transactionDate: string;
}

/** One sold lot. Money in euros. */
export interface CapitalGainItem extends ReportedSecurity {
  purchaseDate: string;
  amount: number;
  purchaseValue: number;
  purchasePrice: number;
  sellValue: number;
  sellPrice: number;
  profitCosts: number;
  purchaseCostAssumption?: number;
  /** Below 0 a loss. */
  profit: number;
}

/** One income event. Money in euros. */
export interface ProfitItem extends ReportedSecurity {
  paymentDate: string;
  sellValue: number;
  totalSellValue: number;
  accruedInterest: number;
  advanceTax?: number;
}

/** Realised profits and capital gains, as the back end sends them. */
export interface ProfitReport {
  startDate: string;
  endDate: string;
  capitalGain: number;
  dividends: number;
  capitalDistributions: number;
  interest: number;
  capitalGainItems?: CapitalGainItem[];
  profitItems?: ProfitItem[];
}
