/*
 * Gives screens hooks that load a security's purchase lots, its index and the token for documents.
 * Each hook passes a key and a loader to `useReportReply`, which adds the customer to the key and
 * hands back the state with `setRetry`. Service replies that carry a `success` flag are first
 * turned into a value or a thrown error, since a load fails here by throwing.
 */
import {
  getFilteredCombinedIndex,
  getPurchaseLotsByTicker,
  getTransactionToken,
} from '@core/backend/reports/reportsService';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';

async function loadPurchaseLots(ticker: string, date: string) {
  const { success, response, error } = await getPurchaseLotsByTicker(appStore.customerId, ticker, date);
  // An empty list passes, as an array is truthy: a security without lots is no failure.
  if (!success || !response) throw error;
  // Reached only after a good reply, so a failed load leaves the picker as it was.
  appStore.showPicker = false;
  return response;
}

/** Without a token no document opens, so an empty one is a failure. */
async function loadToken() {
  const { success, response, error } = await getTransactionToken(appStore.customerId);
  if (!success || !response) throw error;
  return response;
}

/** The loaders' own way to load again: `setRetry(true)`. */
function useReportReply<Reply>(key: string, load: () => Promise<Reply>) {
  const { reply, loading, error, retry } = useReply(`${appStore.customerId} ${key}`, load);
  return { reply, loading, error, setRetry: (isWanted: boolean) => isWanted && retry() };
}

/**
 * Until a reply comes the list is empty, so `loading` and `error` must be looked at before an
 * empty list is taken to mean no lots.
 */
export function usePurchaseLots(ticker: string, date = '') {
  const { reply = [], ...state } = useReportReply(`${ticker} ${date}`, () => loadPurchaseLots(ticker, date));
  return { purchaseLots: reply, ...state };
}

/**
 * Only the ticker narrows the index: portfolios, categories and dates go out empty.
 */
export function useCombinedIndexByTicker(ticker: string) {
  const { reply, ...state } = useReportReply(ticker, () =>
    getFilteredCombinedIndex(appStore.customerId, [], '', '', '', ticker, '', ''),
  );
  return { combinedIndex: reply, ...state };
}

export function usePdfToken() {
  const { reply, ...state } = useReportReply('token', loadToken);
  return { token: reply, ...state };
}
