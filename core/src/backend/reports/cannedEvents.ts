/*
 * Builds the canned profit and fee reports. Small helpers turn a security, an age in days and a
 * few prices into complete items, and the two report functions derive the totals from the items
 * they are given. The totals therefore stay in step with the lists when an item is added or
 * removed. The ready-made reports at the end are built once, at load.
 */
import { daysAgo } from '@core/backend/cannedDates';
import { cannedPortfolioRef, dividend, sale } from './cannedTransactions';
import type { FeeEvent, FeeReport } from './feeReport';
import type { CapitalGainItem, ProfitItem, ProfitReport } from './profitReport';

/**
 * Rounds to cents, which is why single values are also passed through it as lists of one. An empty
 * list gives 0.
 */
const sum = (values: number[]) => Math.round(values.reduce((total, value) => total + value, 0) * 100) / 100;

const reported = (id: number, securityId: string, name: string, days: number) => ({
  ...cannedPortfolioRef,
  id,
  securityId,
  securityNameFinnish: name,
  securityNameSwedish: name,
  transactionDate: daysAgo(days),
});

/**
 * The purchase is dated 900 days before the sale. The fixed cost of 9 is taken off the profit: 40
 * shares bought at 58.1 and sold at 72 give 556 - 9 = 547.
 */
const soldLot = (
  id: number,
  [securityId, name]: [string, string],
  days: number,
  amount: number,
  purchasePrice: number,
  sellPrice: number,
): CapitalGainItem => ({
  ...reported(id, securityId, name, days),
  transactionTypeName: sale.transactionTypeName,
  purchaseDate: daysAgo(days + 900),
  amount,
  purchaseValue: sum([amount * purchasePrice]),
  purchasePrice,
  sellValue: sum([amount * sellPrice]),
  sellPrice,
  profitCosts: 9,
  profit: sum([amount * (sellPrice - purchasePrice), -9]),
});

/**
 * Splits the gross sum into 25.5% advance tax and 74.5% paid out: 310 gives 79.05 and 230.95. The
 * payment follows the transaction by five days. Only a "Koronmaksu" item has accrued interest,
 * equal to its gross sum.
 */
const income = (
  id: number,
  [securityId, name]: [string, string],
  transactionTypeName: string,
  days: number,
  gross: number,
): ProfitItem => ({
  ...reported(id, securityId, name, days),
  transactionTypeName,
  paymentDate: daysAgo(days - 5),
  sellValue: gross,
  totalSellValue: sum([gross * 0.745]),
  accruedInterest: transactionTypeName === 'Koronmaksu' ? gross : 0,
  advanceTax: sum([gross * 0.255]),
});

/**
 * The second lot is a loss: 300 × (10.85 - 12.4) - 9 = -474. With 547, 699 and 176 from the
 * others, the report's capital gain is 948.
 */
const capitalGains = [
  soldLot(1, ['NORSKE', 'Norrsken Industri Ab'], 40, 40, 58.1, 72),
  soldLot(2, ['HAVUKA', 'Havukka Metsä Oyj'], 150, 300, 12.4, 10.85),
  soldLot(3, ['POHTAH', 'Pohjantähti Oyj'], 420, 60, 27.4, 39.2),
  soldLot(4, ['POHTAH', 'Pohjantähti Oyj'], 500, 25, 31.2, 38.6),
];

const incomes = [
  income(11, ['NORSKE', 'Norrsken Industri Ab'], dividend.transactionTypeName, 60, 310),
  income(12, ['SAIM29', 'Saimaan Energia 2029'], 'Koronmaksu', 185, 1062.5),
  income(13, ['POHTAH', 'Pohjantähti Oyj'], dividend.transactionTypeName, 430, 274.4),
  income(14, ['KALL31', 'Kallavesi Kiinteistöt 2031'], 'Koronmaksu', 520, 918),
];

/** The profits of a period, with the sums that go with them. */
export function profitReport(
  startDate: string,
  endDate: string,
  capitalGainItems: CapitalGainItem[],
  profitItems: ProfitItem[],
): ProfitReport {
  // Adds the gross values of the items whose type name matches exactly. An item of a type not
  // asked for below stays in the list but enters none of the sums.
  const grossOf = (...types: string[]) =>
    sum(profitItems.filter((item) => types.includes(item.transactionTypeName)).map((item) => item.sellValue));
  // The dates are only copied into the report. Items are not filtered by them, so the caller must
  // pass those of the period.
  return {
    startDate,
    endDate,
    capitalGain: sum(capitalGainItems.map((item) => item.profit)),
    dividends: grossOf(dividend.transactionTypeName),
    capitalDistributions: grossOf('Pääomanpalautus'),
    interest: grossOf('Koronmaksu', 'Jälkimarkkinahyvitys'),
    capitalGainItems,
    profitItems,
  };
}

const fees: FeeEvent[] = [30, 120, 210, 300, 390, 480].map((days) => ({
  date: daysAgo(days),
  fee: 203.1,
  reason: 'Varainhoitopalkkio',
  reasonSwedish: 'Förvaltningsarvode',
}));

/**
 * Six fees of 203.1 make 1218.6. The product cost is 27% of that, 329.02 after rounding, and the
 * total is 1547.62. The two percentages are fixed figures, not derived from the events, and drop
 * to 0 when there are none.
 */
export function feeReport(events: FeeEvent[]): FeeReport {
  const managementFee = sum(events.map((event) => event.fee));
  const productTerValue = sum([managementFee * 0.27]);
  return {
    managementFee,
    productTerValue,
    totalFees: sum([managementFee, productTerValue]),
    totalFeesPercentage: events.length > 0 ? 0.94 : 0,
    averageTerPercentage: events.length > 0 ? 0.2 : 0,
    events,
  };
}

export const cannedProfitReport = profitReport(daysAgo(730), daysAgo(1), capitalGains, incomes);
export const cannedFeeReport = feeReport(fees);
