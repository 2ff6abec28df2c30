/*
 * Makes up a year of transactions relative to today. Each short row goes through transaction,
 * which derives value, fees and texts from amount, price and source, and the rows are then
 * gathered into one report. Days are counted back once, when the module loads, and the row numbers
 * drive the variety, so amounts and prices are the same on every run.
 */
import { daysAgo } from '@core/backend/cannedDates';
import type { Transaction, TransactionReport } from './transactionReport';

export const cannedPortfolioRef = {
  portfolioId: '3001',
  portfolioNameForCustomer: 'Varainhoitosalkku',
  portfolioNameForCustomerSv: 'Förvaltningsportfölj',
};

export const buy = { transactionTypeName: 'Osto', transactionTypeNameSwedish: 'Köp' };
export const sale = { transactionTypeName: 'Myynti', transactionTypeNameSwedish: 'Försäljning' };
export const dividend = { transactionTypeName: 'Osinko', transactionTypeNameSwedish: 'Dividend' };
export const transfer = { transactionTypeName: 'Tilisiirto', transactionTypeNameSwedish: 'Girering' };

type Row = Pick<
  Transaction,
  'transactionId' | 'transactionSource' | 'transactionTypeName' | 'transactionTypeNameSwedish'
> & { security?: readonly [id: string, name: string]; date: string; amount: number; price: number };

/**
 * In percent, hence the division by 100 where the fee is worked out.
 */
const FEE_PERCENT = 0.25;
const cents = (value: number) => Math.round(value * 100) / 100;

/**
 * Whatever is left in row, such as the id, source and type names, is copied as it stands. The
 * first trade has 20 units at 12.5: a value of 250, a fee of 0.625 rounded to 0.63 and a total of
 * 250.63.
 */
export function transaction({ security = ['', ''], date, amount, price, ...row }: Row): Transaction {
  const [securityId, name] = security;
  const value = cents(amount * price);
  // A cash row has no price or fee and carries a reason and a note instead; any other source
  // counts as a trade.
  const isTrade = row.transactionSource !== 'Cash';
  const fees = isTrade ? cents((value * FEE_PERCENT) / 100) : 0;
  return {
    ...row,
    portfolio: cannedPortfolioRef,
    securityId,
    securityNameFinnish: name,
    securityNameSwedish: name,
    transactionDate: date,
    paymentDate: date,
    amount,
    price: isTrade ? { reportCurrency: { value: price } } : undefined,
    value,
    fees,
    totalValue: value + fees,
    reason: isTrade ? '' : 'Lisäsijoitus',
    reasonSwedish: isTrade ? '' : 'Tilläggsinvestering',
    note: isTrade ? '' : 'Siirto tililtä',
    isDocumentAvailable: row.transactionSource === 'Paid',
  };
}

/**
 * Picked by position: the open sale takes the second entry, and the trades step through the list
 * by threes, so order and length both matter.
 */
const securities = [
  ['POHTAH', 'Pohjantähti Oyj'],
  ['HAVUKA', 'Havukka Metsä Oyj'],
  ['NORSKE', 'Norrsken Industri Ab'],
  ['KOVEUR', 'Kovra Eurooppa'],
] as const;

/**
 * Buying is listed twice, which makes half of the 26 trades purchases. The last of them is 3 + 25
 * * 14 = 353 days back, still inside the report's 365.
 */
const kinds = [buy, sale, buy, dividend];

/** A year of trades, one every other week. */
const trades = Array.from({ length: 26 }, (_, index) =>
  transaction({
    ...kinds[index % kinds.length],
    transactionId: 50_001 + index,
    transactionSource: 'Paid',
    security: securities[(index * 3) % securities.length],
    date: daysAgo(3 + index * 14),
    amount: 20 + ((index * 37) % 180),
    price: 12.5 + ((index * 11) % 60),
  }),
);

/**
 * With a price of 1 the amount is the value in euros, and a negative amount is money going out.
 */
const cashTransfer = (transactionId: number, days: number, amount: number) =>
  transaction({
    ...transfer,
    transactionId,
    transactionSource: 'Cash',
    date: daysAgo(days),
    amount,
    price: 1,
  });

/** Newest first. */
export const cannedTransactionReport: TransactionReport = {
  startDate: daysAgo(365),
  endDate: daysAgo(1),
  transactions: [
    transaction({
      ...sale,
      transactionId: 50_100,
      transactionSource: 'Open',
      security: securities[1],
      date: daysAgo(1),
      amount: 100,
      price: 10.92,
    }),
    ...trades,
    cashTransfer(50_200, 20, 5000),
    cashTransfer(50_201, 140, -1200),
    cashTransfer(50_202, 290, 10_000),
  ],
};
