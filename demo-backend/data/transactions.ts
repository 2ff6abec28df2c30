/*
 * Makes up each customer's transactions from the securities they hold. transactionsOf spreads paid
 * rows over the time of custom, adds up to three open ones and a third as many cash rows as paid
 * ones, and sorts them together. For paid and open rows securityTransaction takes its figures from
 * amountsOf, which asks priceAt for the price. They share one generator seeded by the customer id,
 * so an added or moved draw changes the rows made after it.
 */
import { daysAgo } from '@core/backend/cannedDates';
import { worth } from '@core/backend/reports/cannedPositions';
import { randomNumbers } from '@core/backend/reports/cannedSeries';
import { transfer } from '@core/backend/reports/cannedTransactions';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { Transaction } from '@core/backend/reports/transactionReport';
import { ASSET_CLASS_ID_CASH } from '@core/constants/assetClasses';
import { largestFirst } from '@core/helpers/order';
import { LARGE_CUSTOMER_ID } from '../customerKinds';
import { roundToCents } from '../performance';
import { perCustomer } from './perCustomer';
import { daysAsCustomer, portfolioOf, portfoliosOf, securitiesOf } from './portfolios';
import { eventsOf, isIncome, isSale, type TransactionType } from './transactionTypes';

const LARGE_CUSTOMER_ROWS = 7500;
/** How long the others wait between two trades. */
const DAYS_BETWEEN = 9;
/**
 * Settled rows are at least this old, so their payment date is never in the future.
 */
const SETTLED_AFTER_DAYS = 2;

const FEE = 0.0025;
const TAX = 0.255;
/** What a security pays in a year, as a share of its price. */
const YIELD = 0.03;

/**
 * Without a ticker, as for cash, the customer's first portfolio is meant.
 */
const portfolioRef = (customerId: string, ticker?: string) => {
  const { id, name, nameSv } = portfolioOf(customerId, ticker);
  return { portfolioId: id, portfolioNameForCustomer: name, portfolioNameForCustomerSv: nameSv };
};

/** On its way from the purchase price to today's, give or take a little. */
function priceAt({ purchasePrice, marketPrice }: PositionReply, timeHeld: number, random: () => number) {
  // A missing price counts as 0.
  const bought = purchasePrice?.baseCurrency?.value ?? 0;
  const now = marketPrice?.baseCurrency?.value ?? 0;
  // Bought at 100, now 120 and halfway through, the price is 110, varied by up to 5 % either way:
  // 104.5 to 115.5.
  return roundToCents((bought + (now - bought) * timeHeld) * (0.95 + random() / 10));
}

/** Units, price and what is left of their worth after fees or taxes. */
function amountsOf(held: PositionReply, type: TransactionType, timeHeld: number, random: () => number) {
  const price = priceAt(held, timeHeld, random);
  // Trades 5 to 17.5 % of the holding, but at least one unit: 32 to 112 of 640.
  const amount = Math.max(1, Math.round((held.quantity ?? 0) * (0.05 + random() / 8)));
  const worthOfUnits = worth(amount, price, held.financialInstrument.securityTypeId);
  // Income has no unit price and no fee, only tax. Units worth 1,000 pay 30, of which 22.35 is
  // left.
  if (isIncome(type)) {
    const value = roundToCents(worthOfUnits * YIELD);
    return { amount, price: undefined, value, fees: 0, totalValue: roundToCents(value * (1 - TAX)) };
  }
  const value = roundToCents(worthOfUnits);
  const fees = roundToCents(value * FEE);
  // The fee lowers what a seller receives and raises what a buyer pays: on 10,000 it is 25,
  // leaving 9,975 or costing 10,025.
  const totalValue = roundToCents(isSale(type) ? value - fees : value + fees);
  return { amount, price: { reportCurrency: { value: price } }, value, fees, totalValue };
}

/** Written out whole, as thousands of them are made at once. */
function securityTransaction(
  customerId: string,
  transactionId: number,
  held: PositionReply,
  type: TransactionType,
  daysPast: number,
  random: () => number,
): Transaction {
  // A security without a Swedish name uses its ordinary one in both languages.
  const { ticker = '', name, securityNameSwedish = name } = held.financialInstrument;
  // Near 0 for the oldest rows and 1 for today, so old trades lie close to the purchase price.
  // Adding 1 keeps the share above 0 on the very first day.
  const timeHeld = 1 - daysPast / (daysAsCustomer(customerId) + 1);
  const { amount, price, value, fees, totalValue } = amountsOf(held, type, timeHeld, random);
  return {
    transactionId,
    transactionSource: 'Paid',
    portfolio: portfolioRef(customerId, ticker),
    transactionTypeName: type.transactionTypeName,
    transactionTypeNameSwedish: type.transactionTypeNameSwedish,
    securityId: ticker,
    securityNameFinnish: name,
    securityNameSwedish,
    transactionDate: daysAgo(daysPast),
    paymentDate: daysAgo(daysPast - SETTLED_AFTER_DAYS),
    amount,
    price,
    value,
    fees,
    totalValue,
    reason: '',
    reasonSwedish: '',
    note: '',
    isDocumentAvailable: true,
  };
}

/** Amounts of the customer's own money are round, those of the portfolio aren't. */
const cashReasons = [
  { reason: 'Lisäsijoitus', reasonSwedish: 'Tilläggsinvestering', note: 'Siirto omalta tililtä', unit: 500 },
  { reason: 'Varainhoitopalkkio', reasonSwedish: 'Förvaltningsarvode', note: '', unit: -13.37 },
  { reason: 'Osinko', reasonSwedish: 'Dividend', note: 'Osinkojen maksu', unit: 41.6 },
  { reason: 'Nosto', reasonSwedish: 'Uttag', note: 'Siirto omalle tilille', unit: -250 },
  { reason: 'Talletuskorko', reasonSwedish: 'Depositionsränta', note: '', unit: 1.18 },
];

function cashTransaction(
  customerId: string,
  transactionId: number,
  index: number,
  daysPast: number,
): Transaction {
  // Draws no random numbers: the reason repeats every 5 rows and the multiplier every 7, so the
  // pairs start over after 35.
  const { unit, reason, reasonSwedish, note } = cashReasons[index % cashReasons.length];
  // Row 3 is a withdrawal of -250 * 4 = -1,000.
  const amount = roundToCents(unit * (1 + (index % 7)));
  return {
    transactionId,
    transactionSource: 'Cash',
    portfolio: portfolioRef(customerId),
    transactionTypeName: transfer.transactionTypeName,
    transactionTypeNameSwedish: transfer.transactionTypeNameSwedish,
    securityId: '',
    securityNameFinnish: '',
    securityNameSwedish: '',
    transactionDate: daysAgo(daysPast),
    paymentDate: daysAgo(daysPast),
    amount,
    value: amount,
    fees: 0,
    totalValue: amount,
    reason,
    reasonSwedish,
    note,
    isDocumentAvailable: false,
  };
}

/**
 * Room for ids per customer, more than anybody has rows.
 */
const ROWS_OF_EACH_CUSTOMER = 100_000;

/** Everything that has happened to a customer's money: paid, open and on the account, the newest first. */
export const transactionsOf = perCustomer((customerId): Transaction[] => {
  // Cash is left out, since it isn't bought or sold; its rows are made separately.
  const securities = securitiesOf(customerId).filter(
    ({ financialInstrument }) => financialInstrument.assetClassId !== ASSET_CLASS_ID_CASH,
  );
  const days = daysAsCustomer(customerId);
  // Without a history there is no time to spread rows over, without securities nothing to pick,
  // and without portfolios portfolioOf would have none to give.
  if (!days || !securities.length || !portfoliosOf(customerId).length) return [];

  const random = randomNumbers(Number(customerId));
  // 400 days give 45 paid rows and 15 cash rows.
  const paidRows = customerId === LARGE_CUSTOMER_ID ? LARGE_CUSTOMER_ROWS : Math.ceil(days / DAYS_BETWEEN);
  const cashRows = Math.ceil(paidRows / 3);
  // Customer 125849 starts from 84,900,000. Only the last three digits count, so customers who
  // share them would get the same ids.
  const firstId = (Number(customerId) % 1000) * ROWS_OF_EACH_CUSTOMER;
  /** Spreads settled rows evenly over the time since the customer came. */
  const daysPast = (index: number, rows: number) =>
    SETTLED_AFTER_DAYS + Math.floor((index * (days - SETTLED_AFTER_DAYS)) / rows);

  // Index 0 is the newest, two days old. With 92 days and 11 rows the last one is 83 days old,
  // still within the time of custom.
  const paid = Array.from({ length: paidRows }, (_, index) => {
    const held = securities[Math.floor(random() * securities.length)];
    const events = eventsOf(held);
    const type = events[Math.floor(random() * events.length)];
    return securityTransaction(customerId, firstId + index, held, type, daysPast(index, paidRows), random);
  });
  // Dated today, yesterday and the day before, so payment falls between two days ahead and today.
  const open = securities.slice(0, 3).map((held, index): Transaction => {
    const [type] = eventsOf(held);
    const row = securityTransaction(customerId, firstId + paidRows + index, held, type, index, random);
    return { ...row, transactionSource: 'Open', isDocumentAvailable: false };
  });
  // Ids start 10 after the paid ones, which leaves the open rows theirs.
  const onAccount = Array.from({ length: cashRows }, (_, index) =>
    cashTransaction(customerId, firstId + paidRows + 10 + index, index, daysPast(index, cashRows)),
  );
  // The lists in profits.ts rely on this order.
  return largestFirst([...open, ...paid, ...onAccount], (row) => row.transactionDate);
});
