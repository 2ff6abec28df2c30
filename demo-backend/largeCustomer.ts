/*
 * Builds the holdings, the index series and the transactions of one customer with a great deal of
 * data, once, when the module loads. The positions come first, because each transaction takes its
 * security from them. Both draw from one shared number generator, so an extra draw anywhere shifts
 * the numbers of whatever is made after it. Transaction dates count back from the day of loading.
 */
import { subDays } from 'date-fns/subDays';
import { cannedPortfolioRef } from '@core/backend/reports/cannedEvents';
import { cash, position, positionsReply } from '@core/backend/reports/cannedPositions';
import { indexSeries, randomNumbers } from '@core/backend/reports/cannedSeries';
import type { PositionReply, PositionsReply } from '@core/backend/reports/positionsReply';
import type { Transaction } from '@core/backend/reports/transactionReport';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';
import { formatDateDash } from '@core/helpers/formatDates';

export const LARGE_CUSTOMER_ID = '518258';

const POSITIONS = 300;
const TRANSACTIONS = 10_000;
/**
 * 15 × 365.25 is 5478.75, which makes 5479 days. The series and the transactions span the same
 * stretch.
 */
const DAYS = Math.round(15 * 365.25);

const places = [
  'Inari',
  'Kemijoki',
  'Saimaa',
  'Puruvesi',
  'Pielinen',
  'Näsi',
  'Oulu',
  'Kolari',
  'Hanko',
  'Kökar',
];
const trades = [
  'Metsä',
  'Energia',
  'Satama',
  'Kiinteistöt',
  'Teollisuus',
  'Terveys',
  'Verkot',
  'Laivat',
  'Teräs',
];
const classes = [
  { assetClassId: 'A', assetCategoryId: 'A01', assetCategoryName: 'Suorat osakkeet' },
  { assetClassId: 'A', assetCategoryId: 'A02', assetCategoryName: 'Osakerahastot' },
  { assetClassId: 'B', assetCategoryId: 'B01', assetCategoryName: 'Yrityslainat' },
  { assetClassId: 'B', assetCategoryId: 'B05', assetCategoryName: 'Strukturoidut tuotteet' },
  { assetClassId: 'D', assetCategoryId: 'D01', assetCategoryName: 'Pääomarahastot' },
  { assetClassId: 'I', assetCategoryId: 'I01', assetCategoryName: 'Vaikuttavuussijoitukset' },
];

function createPosition(index: number, random: () => number): PositionReply {
  // Ten places and nine trades go round at different paces, and the number rises after each round
  // of trades, so no name comes twice. Index 12 gives "Saimaan Kiinteistöt 2 Oyj".
  const name = `${places[index % places.length]}n ${trades[index % trades.length]} ${1 + Math.floor(index / 9)} Oyj`;
  const purchasePrice = 5 + random() * 120;
  return position({
    ...classes[index % classes.length],
    name,
    ticker: `LARGE${index}`,
    quantity: Math.round(10 + random() * 900),
    purchasePrice,
    marketPrice: purchasePrice * (0.7 + random()),
  });
}

const random = randomNumbers(Number(LARGE_CUSTOMER_ID));

/**
 * One place is left for the cash, which brings the count to POSITIONS.
 */
export const largePositions: PositionsReply = positionsReply([
  ...Array.from({ length: POSITIONS - 1 }, (_, index) => createPosition(index, random)),
  cash(1_204_377.12),
]);

export const largeSeries: TimeSeriesPoint[] = indexSeries({
  days: DAYS,
  seed: 518258,
  drift: 0.00025,
  swing: 0.014,
});

const kinds = [
  { transactionSource: 'Paid', transactionTypeName: 'Osto', transactionTypeNameSwedish: 'Köp' },
  { transactionSource: 'Paid', transactionTypeName: 'Myynti', transactionTypeNameSwedish: 'Försäljning' },
  { transactionSource: 'Paid', transactionTypeName: 'Osinko', transactionTypeNameSwedish: 'Dividend' },
  { transactionSource: 'Cash', transactionTypeName: 'Tilisiirto', transactionTypeNameSwedish: 'Girering' },
] as const;

function createTransaction(index: number): Transaction {
  // Goes round the positions again and again: index 300 is back at the first.
  const instrument = largePositions.positions[index % POSITIONS]!.financialInstrument;
  // Spreads the transactions evenly, about two a day: indexes 0 and 1 fall on today, 2 on
  // yesterday and 9999 on 5478 days ago.
  const date = `${formatDateDash(subDays(new Date(), Math.floor((index * DAYS) / TRANSACTIONS)))}T00:00:00`;
  const amount = Math.round(1 + random() * 400);
  const price = 5 + random() * 120;
  // Rounded to cents. The fees below are a quarter of a percent of it: 201 pieces at 65 make
  // 13065, with fees of 32.66.
  const value = Math.round(amount * price * 100) / 100;
  return {
    ...kinds[index % kinds.length],
    transactionId: 900_000 + index,
    portfolio: cannedPortfolioRef,
    securityId: instrument.ticker ?? '',
    securityNameFinnish: instrument.name,
    securityNameSwedish: instrument.name,
    transactionDate: date,
    paymentDate: date,
    amount,
    price: { reportCurrency: { value: price } },
    value,
    fees: Math.round(value * 0.25) / 100,
    totalValue: value,
    reason: '',
    reasonSwedish: '',
    note: '',
    isDocumentAvailable: index % 3 === 0,
  };
}

/** Newest first. */
export const largeTransactions = Array.from({ length: TRANSACTIONS }, (_, index) => createTransaction(index));
