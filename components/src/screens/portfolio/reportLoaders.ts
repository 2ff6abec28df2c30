import { useCallback } from 'react';
import {
  getFilteredCombinedIndex,
  getPurchaseLotsByTicker,
  getTransactionToken,
} from '@core/backend/reports/reportsService';
import { appStore } from '@core/stores/appStore';
import { useLoader } from './useLoader';

async function loadPurchaseLots(ticker: string, date: string) {
  const { success, response, error } = await getPurchaseLotsByTicker(appStore.customerId, ticker, date);
  if (!success || !response) throw error;
  appStore.showPicker = false;
  return response;
}

/** Without a token no document opens, so an empty one is a failure. */
async function loadToken() {
  const { success, response, error } = await getTransactionToken(appStore.customerId);
  if (!success || !response) throw error;
  return response;
}

export function usePurchaseLots(ticker: string, date = '') {
  const load = useCallback(() => loadPurchaseLots(ticker, date), [ticker, date]);
  const { value: purchaseLots = [], ...state } = useLoader(load);
  return { purchaseLots, ...state };
}

export function useCombinedIndexByTicker(ticker: string) {
  const load = useCallback(
    () => getFilteredCombinedIndex(appStore.customerId, [], '', '', '', ticker, '', ''),
    [ticker],
  );
  const { value: combinedIndex, ...state } = useLoader(load);
  return { combinedIndex, ...state };
}

export function usePdfToken() {
  const { value: token, ...state } = useLoader(loadToken);
  return { token, ...state };
}
