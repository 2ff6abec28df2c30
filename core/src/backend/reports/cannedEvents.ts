import type { FeeReport } from './feeReport';
import type { CapitalGainItem, ProfitItem, ProfitReport } from './profitReport';
import type { Transaction, TransactionReport } from './transactionReport';

const year = new Date().getFullYear();
const startDate = `${year}-01-01T00:00:00`;
const endDate = `${year}-12-31T00:00:00`;

export const cannedPortfolioRef = {
  portfolioId: '3001',
  portfolioNameForCustomer: 'Varainhoitosalkku',
  portfolioNameForCustomerSv: 'Förvaltningsportfölj',
};

const transaction: Transaction = {
  transactionId: 50001,
  transactionSource: 'Paid',
  portfolio: cannedPortfolioRef,
  transactionTypeName: 'Osto',
  transactionTypeNameSwedish: 'Köp',
  securityId: 'POHTAH',
  securityNameFinnish: 'Pohjantähti Oyj',
  securityNameSwedish: 'Pohjantähti Oyj',
  transactionDate: `${year}-03-04T00:00:00`,
  paymentDate: `${year}-03-06T00:00:00`,
  amount: 120,
  price: { reportCurrency: { value: 41.2 } },
  value: 4944,
  fees: 12.36,
  totalValue: 4956.36,
  reason: '',
  reasonSwedish: '',
  note: '',
  isDocumentAvailable: true,
};

export const cannedTransactionReport: TransactionReport = {
  startDate,
  endDate,
  transactions: [
    transaction,
    {
      ...transaction,
      transactionId: 50002,
      transactionSource: 'Open',
      transactionTypeName: 'Myynti',
      transactionTypeNameSwedish: 'Försäljning',
      securityId: 'HAVUKA',
      securityNameFinnish: 'Havukka Metsä Oyj',
      securityNameSwedish: 'Havukka Metsä Oyj',
      isDocumentAvailable: false,
    },
    {
      ...transaction,
      transactionId: 50003,
      transactionSource: 'Cash',
      transactionTypeName: 'Tilisiirto',
      transactionTypeNameSwedish: 'Girering',
      amount: 5000,
      price: undefined,
      reason: 'Lisäsijoitus',
      reasonSwedish: 'Tilläggsinvestering',
      note: 'Siirto tililtä',
      isDocumentAvailable: false,
    },
  ],
};

const reportedSecurity = {
  ...cannedPortfolioRef,
  securityId: 'NORSKE',
  securityNameFinnish: 'Norrsken Industri Ab',
  securityNameSwedish: 'Norrsken Industri Ab',
  transactionDate: `${year}-05-12T00:00:00`,
};

const capitalGainItems: CapitalGainItem[] = [
  {
    ...reportedSecurity,
    id: 1,
    transactionTypeName: 'Myynti',
    purchaseDate: '2019-09-02T00:00:00',
    amount: 40,
    purchaseValue: 2324,
    purchasePrice: 58.1,
    sellValue: 2880,
    sellPrice: 72,
    profitCosts: 9,
    profit: 547,
  },
];

const profitItems: ProfitItem[] = [
  {
    ...reportedSecurity,
    id: 2,
    transactionTypeName: 'Osinko',
    paymentDate: `${year}-05-20T00:00:00`,
    sellValue: 310,
    totalSellValue: 230.95,
    accruedInterest: 0,
    advanceTax: 79.05,
  },
];

export const cannedProfitReport: ProfitReport = {
  startDate,
  endDate,
  capitalGain: 547,
  dividends: 310,
  capitalDistributions: 0,
  interest: 0,
  capitalGainItems,
  profitItems,
};

export const cannedFeeReport: FeeReport = {
  managementFee: 812.4,
  productTerValue: 214.9,
  totalFees: 1027.3,
  totalFeesPercentage: 0.94,
  averageTerPercentage: 0.2,
  events: [
    {
      date: `${year}-03-31T00:00:00`,
      fee: 203.1,
      reason: 'Varainhoitopalkkio',
      reasonSwedish: 'Förvaltningsarvode',
    },
  ],
};
