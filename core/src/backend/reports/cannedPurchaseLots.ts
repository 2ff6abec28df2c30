/*
 * Makes purchase lots in the shape of the back end's reply, valued by the same rule as the canned
 * positions.
 */
import { worth } from './cannedPositions';
import type { PurchaseLotReply } from './purchaseLots';

/**
 * Does not round, because the change passes through it as a fraction.
 */
const amount = (value: number) => ({ baseCurrency: { value } });

export const purchaseLot = (
  purchaseDate: string,
  quantity: number,
  purchasePrice: number,
  marketPrice: number,
  securityTypeId = '1',
): PurchaseLotReply => ({
  quantity,
  financialInstrument: { securityTypeId },
  purchaseDate: `${purchaseDate}T00:00:00`,
  purchasePrice: amount(purchasePrice),
  marketPrice: amount(marketPrice),
  marketPriceWithoutInterests: amount(marketPrice),
  marketValue: amount(worth(quantity, marketPrice, securityTypeId)),
  purchaseValue: amount(worth(quantity, purchasePrice, securityTypeId)),
  marketValueChangePercent: amount(marketPrice / purchasePrice - 1),
});

/**
 * Together these lots make up the first canned position: 120 + 200 + 100 = 420 units, bought for
 * 3288 + 6210 + 3606 = 13104 euros, or 31.2 each. Change both or neither.
 */
export const cannedPurchaseLots: PurchaseLotReply[] = [
  purchaseLot('2021-03-15', 120, 27.4, 44.85),
  purchaseLot('2022-11-02', 200, 31.05, 44.85),
  purchaseLot('2024-05-20', 100, 36.06, 44.85),
];
