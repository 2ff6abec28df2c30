/*
 * Checks the sums, the average price and the percentage that totalLot gives for several lots.
 */
import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import { totalLot } from './totalLot';

const lot = (quantity: number, purchasePrice: number, marketValue?: number): PurchaseLot => ({
  quantity,
  purchasePrice,
  marketValue,
  purchaseValue: quantity * purchasePrice,
  purchaseDate: '2024-01-01',
});

// For two lots, (1 × 10 + 3 × 20) / 4 gives 17.5 a piece, and 105 against 70 paid is a gain of 50
// percent.
test.each([
  ['two lots', [lot(1, 10, 20), lot(3, 20, 85)], { purchasePrice: 17.5, marketValueChangePercent: 50 }],
  ['lots that cancel out', [lot(1, 10, 5), lot(-1, 20, 5)], { purchasePrice: 0 }],
  [
    'lots of which one has no value',
    [lot(1, 10, 13), lot(1, 90)],
    { quantity: 2, marketValue: 13, purchaseValue: 10, marketValueChangePercent: 30 },
  ],
  ['a gift', [lot(2, 0, 50)], { marketValue: 50, marketValueChangePercent: undefined }],
])('%s together', (_, lots, expected) => expect(totalLot(lots)).toMatchObject(expected));
