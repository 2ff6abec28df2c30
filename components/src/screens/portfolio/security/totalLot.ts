import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import { sum } from '@core/helpers/numbers';

/** All lots of a security as one. Its purchase price is that of an average piece. */
export function totalLot(lots: readonly PurchaseLot[]): PurchaseLot {
  const quantity = sum(lots.map((lot) => lot.quantity));
  const marketValue = sum(lots.map((lot) => lot.marketValue));
  const purchaseValue = sum(lots.map((lot) => lot.purchaseValue));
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
