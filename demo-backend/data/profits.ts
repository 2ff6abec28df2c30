/*
 * Derives capital gains, income and fees for the profit and fee reports. Gains and income are both
 * read from the customer's paid transactions, with purchase prices and security types looked up
 * among the securities now held. Fees don't come from transactions but from today's market value
 * and the length of custom. Each list is worked out once per customer.
 */
import { daysAgo } from '@core/backend/cannedDates';
import type { FeeEvent } from '@core/backend/reports/feeReport';
import type { CapitalGainItem, ProfitItem } from '@core/backend/reports/profitReport';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { roundToCents } from '../performance';
import { perCustomer } from './perCustomer';
import { daysAsCustomer, positionsOf, securityOf } from './portfolios';
import { transactionsOf } from './transactions';
import { BOND_TYPE_ID, isIncome, isSale } from './transactionTypes';

/** What a profit has in common with the transaction that brought it. */
const reported = (row: Transaction) => ({
  ...row.portfolio!,
  id: row.transactionId,
  securityId: row.securityId,
  securityNameFinnish: row.securityNameFinnish,
  securityNameSwedish: row.securityNameSwedish,
  transactionTypeName: row.transactionTypeName,
  transactionDate: row.transactionDate,
});

/** Holders of ten years may count two fifths of the price as cost of purchase. */
const LONG_HELD = { days: 3652, share: 0.4 };

/**
 * Leaves out open orders and cash rows. Filtering keeps the order of transactionsOf, which is why
 * the lists below come newest first.
 */
const paidRows = (customerId: string) =>
  transactionsOf(customerId).filter(({ transactionSource }) => transactionSource === 'Paid');

/** The lots that a customer has sold, the newest first. */
export const capitalGainsOf = perCustomer((customerId): CapitalGainItem[] =>
  paidRows(customerId)
    .filter(isSale)
    .map((row, index) => {
      // Spreads holding times between 200 and 4199 days: the first sale gets 200, the second 813.
      // Some therefore pass the ten-year limit and some don't.
      const daysHeld = 200 + ((index * 613) % 4000);
      const sellPrice = row.price?.reportCurrency.value ?? 0;
      // Without a known purchase price the sale price stands in, so the lot shows no gain before
      // fees.
      const purchasePrice =
        securityOf(customerId, row.securityId)?.purchasePrice?.baseCurrency?.value ?? sellPrice;
      // Scales the sale value by the ratio of prices: 1,100 sold at 11 and bought at 10 cost
      // 1,000.
      const purchaseValue = roundToCents((row.value / sellPrice) * purchasePrice);
      const assumed = daysHeld > LONG_HELD.days ? roundToCents(row.value * LONG_HELD.share) : 0;
      // The assumed cost is used only when it beats the real cost and fees together, and it then
      // replaces both. For a sale of 10,000 it is 4,000; against a cost of 3,000 and fees of 25
      // the profit becomes 6,000 instead of 6,975.
      const isAssumed = assumed > purchaseValue + row.fees;
      return {
        ...reported(row),
        purchaseDate: daysAgo(daysHeld + daysSince(row.transactionDate)),
        amount: row.amount,
        purchaseValue,
        purchasePrice,
        sellValue: row.value,
        sellPrice,
        profitCosts: row.fees,
        purchaseCostAssumption: isAssumed ? assumed : undefined,
        profit: roundToCents(row.value - (isAssumed ? assumed : purchaseValue + row.fees)),
      };
    }),
);

/**
 * Stands below capitalGainsOf, which uses it. That works because the callback there runs only when
 * a customer is asked for, after the module has loaded.
 */
const daysSince = (date: string) => Math.round((Date.now() - new Date(date).getTime()) / 86_400_000);

const INTEREST = 'Koronmaksu';
/** What the buyer of a bond pays for the interest since its last payment. */
const AFTERMARKET_INTEREST = 'Jälkimarkkinahyvitys';

/**
 * A sold bond appears in both lists under the same id: as a gain, and here for the interest its
 * buyer pays.
 */
const isSoldBond = (customerId: string, row: Transaction) =>
  isSale(row) && securityOf(customerId, row.securityId)?.financialInstrument.securityTypeId === BOND_TYPE_ID;

/** Dividends, interest and the like, the newest first. */
export const incomesOf = perCustomer((customerId): ProfitItem[] =>
  paidRows(customerId)
    .filter((row) => isIncome(row) || isSoldBond(customerId, row))
    .map((row) => {
      const isInterest = isSale(row) || row.transactionTypeName === INTEREST;
      // For a sale only the interest part counts as income, set at 1.1 % of the value: 10,000
      // gives 110, of which 28.05 is tax and 81.95 is left.
      const gross = isSale(row) ? roundToCents(row.value * 0.011) : row.value;
      const advanceTax = roundToCents(gross * 0.255);
      return {
        ...reported(row),
        transactionTypeName: isSale(row) ? AFTERMARKET_INTEREST : row.transactionTypeName,
        paymentDate: row.paymentDate,
        sellValue: gross,
        totalSellValue: roundToCents(gross - advanceTax),
        accruedInterest: isInterest ? gross : 0,
        advanceTax,
      };
    }),
);

const MONTHLY_FEE = 0.009 / 12;
const CORRECTED_EVERY = 7;

/** One fee a month, and now and then some of it back. */
export const feesOf = perCustomer((customerId): FeeEvent[] => {
  // Only full periods of 30 days count, so somebody newer than that has no fees. The oldest fee
  // still falls within the time of custom.
  const months = Math.floor(daysAsCustomer(customerId) / 30);
  // A portfolio of 200,000 has a usual fee of 150 a month.
  const usualFee = positionsOf(customerId).marketValue.value * MONTHLY_FEE;
  return Array.from({ length: months }, (_, index) => {
    const date = daysAgo(5 + index * 30);
    const fee = usualFee * (1 - index / 100 + Math.sin(index) / 20);
    // Indexes 6, 13, 20 and so on are corrections. One takes the place of that month's fee and has
    // the opposite sign, a fifth of its size: -30 where the fee would be 150.
    const isCorrection = index % CORRECTED_EVERY === CORRECTED_EVERY - 1;
    return isCorrection
      ? {
          date,
          fee: roundToCents(fee * -0.2),
          reason: 'Palkkion oikaisu',
          reasonSwedish: 'Rättelse av arvode',
        }
      : { date, fee: roundToCents(fee), reason: 'Varainhoitopalkkio', reasonSwedish: 'Förvaltningsarvode' };
  });
});
