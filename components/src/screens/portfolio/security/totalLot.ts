import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import { sum } from '@core/helpers/numbers';

/** In euros. Unknown where one of the two values is. */
export const gainOf = ({ marketValue, purchaseValue }: PurchaseLot) =>
  marketValue === undefined || purchaseValue === undefined ? undefined : marketValue - purchaseValue;

/**
 * All lots of a security as one. Its purchase price is that of an average piece. A lot that lacks one of its values would
 * make a loss or a gain of the other.
 */
export function totalLot(lots: readonly PurchaseLot[]): PurchaseLot {
  const quantity = sum(lots.map((lot) => lot.quantity));
  const valuedLots = lots.filter((lot) => gainOf(lot) !== undefined);
  const marketValue = sum(valuedLots.map((lot) => lot.marketValue));
  const purchaseValue = sum(valuedLots.map((lot) => lot.purchaseValue));
  const paid = sum(lots.map((lot) => lot.quantity * (lot.purchasePrice || 0)));
  return {
    quantity,
    marketValue,
    purchaseValue,
    marketValueChangePercent: purchaseValue
      ? (100 * (marketValue - purchaseValue)) / purchaseValue
      : undefined,
    purchasePrice: quantity ? paid / quantity : 0,
    purchaseDate: '',
    securityTypeId: lots[0]?.securityTypeId,
  };
}
