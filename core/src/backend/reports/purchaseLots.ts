/*
 * Converts the purchase lots of a position from the reply's nested amounts to plain numbers and
 * sorts them by purchase date. Nulls in the list are dropped before conversion.
 */
import { toPercent } from '@core/helpers/numbers';
import { largestFirst } from '@core/helpers/order';
import { listOf } from '@core/http/lists';
import type { AmountReply } from './positionsReply';

export interface PurchaseLotReply {
  quantity: number;
  financialInstrument?: { securityTypeId?: string };
  purchaseDate: string;
  /**
   * Together with marketValue and purchaseValue this must be present down to its base currency;
   * the other amounts may lack it.
   */
  purchasePrice: AmountReply;
  marketValue: AmountReply;
  marketPrice?: Partial<AmountReply>;
  marketPriceWithoutInterests?: Partial<AmountReply>;
  purchaseValue: AmountReply;
  /** A fraction: 0.05 is 5 %. */
  marketValueChangePercent: Partial<AmountReply>;
}

/** One purchase lot of a position. Money in euros, the change in percent. */
export interface PurchaseLot {
  quantity: number;
  securityTypeId?: string;
  /**
   * Compared as text when sorting, so it has to be written year first. Of two lots of one day the
   * later in the reply comes first.
   */
  purchaseDate: string;
  purchasePrice: number;
  /** Now and then the back end has no value for a lot. */
  marketValue?: number;
  marketPrice?: number;
  marketPriceWithoutInterests?: number;
  purchaseValue?: number;
  marketValueChangePercent?: number;
}

/**
 * A change of 0.05 in the reply becomes 5 here, in line with the positions.
 */
function toPurchaseLot(lot: PurchaseLotReply): PurchaseLot {
  // For the market and purchase value a null from the back end is turned into undefined, so that
  // callers have one kind of missing value to check for.
  return {
    quantity: lot.quantity,
    securityTypeId: lot.financialInstrument?.securityTypeId,
    purchaseDate: lot.purchaseDate,
    purchasePrice: lot.purchasePrice.baseCurrency.value,
    marketValue: lot.marketValue.baseCurrency.value ?? undefined,
    marketPrice: lot.marketPrice?.baseCurrency?.value,
    marketPriceWithoutInterests: lot.marketPriceWithoutInterests?.baseCurrency?.value,
    purchaseValue: lot.purchaseValue.baseCurrency.value ?? undefined,
    marketValueChangePercent: toPercent(lot.marketValueChangePercent.baseCurrency?.value),
  };
}

/** Newest first. */
export const toPurchaseLots = (lots: readonly PurchaseLotReply[]): PurchaseLot[] =>
  largestFirst(listOf(lots).map(toPurchaseLot), (lot) => lot.purchaseDate ?? '');
