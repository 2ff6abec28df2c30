/*
 * Bounds the typed amount between a fixed minimum and a share of the market value, and checks no
 * amount when everything is sold.
 */
import type { TFunction } from 'i18next';
import { mixed, object } from 'yup';
import { enteredSum } from '@components/screens/payments/sumSchemas';
import { appStore } from '@core/stores/appStore';

const MINIMUM_WITHDRAWAL = 5;
/** Prices move until the sale: whoever wants nearly all of it sells everything instead. */
const LARGEST_SHARE = 0.9;

/** What the amount is taken from. */
export function getFundMarketValue(isFundMode: boolean): number {
  const { fundId, discreationaryPortfolioMarketValue } = appStore;
  if (!isFundMode || !fundId) return discreationaryPortfolioMarketValue;
  const position = appStore.getAssetClassItemByTickerFirst(fundId, 'consultative');
  // With no position found the limit is so high that in practice only the minimum applies. A
  // position worth 0 keeps its 0, as ?? replaces just null and undefined.
  return position?.marketValue ?? Number.MAX_SAFE_INTEGER;
}

/**
 * The market value is given first and the translation later, so the form can pass on a function
 * that still waits for t.
 */
export const withdrawalSchema = (marketValue: number) => (t: TFunction) =>
  object({
    amount: mixed().when('sellEverything', ([sellEverything]) =>
      sellEverything
        ? mixed()
        : enteredSum(t)
            .min(MINIMUM_WITHDRAWAL, t('validation.minimum-withdraw', { value: MINIMUM_WITHDRAWAL }))
            .max(LARGEST_SHARE * marketValue, t('validation.greater-than-market-value')),
    ),
  });
