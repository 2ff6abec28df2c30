/*
 * Builds one very large portfolio and its value series from a fixed seed when the module loads.
 * One number generator is passed through the positions in index order, so each position's figures
 * depend on how many numbers were drawn before it.
 */
import { cash, position } from '@core/backend/reports/cannedPositions';
import { indexSeries, randomNumbers } from '@core/backend/reports/cannedSeries';
import type { PositionReply } from '@core/backend/reports/positionsReply';
import type { TimeSeriesPoint } from '@core/backend/reports/yieldHistory';

const POSITIONS = 300;
/**
 * 15 * 365.25 is 5478.75, rounded to 5479 days.
 */
const DAYS = Math.round(15 * 365.25);

const places = [
  'Inarin',
  'Kemijoen',
  'Saimaan',
  'Puruveden',
  'Pielisen',
  'Näsin',
  'Oulun',
  'Kolarin',
  'Hangon',
  'Kökarin',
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
  // Index 0 gives "Inarin Metsä 1 Oyj" and index 9 "Kökarin Metsä 2 Oyj". Trade and number
  // together determine the index, so no name comes twice.
  const name = `${places[index % places.length]} ${trades[index % trades.length]} ${1 + Math.floor(index / 9)} Oyj`;
  const purchasePrice = 5 + random() * 120;
  // Draws run in the order purchase price, quantity, market price; moving one changes the figures
  // of this and later positions.
  return position({
    ...classes[index % classes.length],
    name,
    ticker: `LARGE${index}`,
    quantity: Math.round(10 + random() * 900),
    purchasePrice,
    marketPrice: purchasePrice * (0.7 + random()),
  });
}

const random = randomNumbers(518258);

export const largePositions: PositionReply[] = [
  ...Array.from({ length: POSITIONS - 1 }, (_, index) => createPosition(index, random)),
  cash(1_204_377.12),
];

export const largeSeries: TimeSeriesPoint[] = indexSeries({
  days: DAYS,
  seed: 518258,
  drift: 0.00025,
  swing: 0.014,
});
