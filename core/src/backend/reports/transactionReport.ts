export interface TransactionPortfolioRef {
  portfolioId: string;
  portfolioNameForCustomer: string;
  portfolioNameForCustomerSv: string;
}

/** One row of the transactions report, as the back end sends it. */
export interface Transaction {
  transactionId: number | string;
  transactionSource: 'Paid' | 'Open' | 'Cash';
  portfolio?: TransactionPortfolioRef;
  transactionTypeName: string;
  transactionTypeNameSwedish: string;
  securityId: string;
  securityNameFinnish: string;
  securityNameSwedish: string;
  transactionDate: string;
  paymentDate: string;
  /** Units, or euros on a cash row. */
  amount: number;
  price?: { reportCurrency: { value: number } };
  /** Gross, fees and net, in euros. */
  value: number;
  fees: number;
  totalValue: number;
  reason: string;
  reasonSwedish: string;
  note: string;
  isDocumentAvailable: boolean;
}

export interface TransactionReport {
  startDate: string;
  endDate: string;
  transactions: Transaction[];
}
