import { fundListAll } from '@core/backend/funds/fundService';
import { responseOf } from '@core/http/serviceResult';
import { useReply } from '@core/loading/useReply';
import { appStore } from '@core/stores/appStore';

/** There always are funds: an empty list is a failure. */
async function fetchAllFunds() {
  const funds = responseOf(await fundListAll());
  if (funds.length === 0) throw new Error('No funds');
  appStore.allFunds = funds;
}

/** The catalogue, loaded once for a sign-in. Call it in an observer. */
export function useAllFunds() {
  const { allFunds } = appStore;
  const isKnown = allFunds.length > 0;
  const { error, retry } = useReply(isKnown ? undefined : 'all funds', fetchAllFunds);
  return { allFunds, loading: !isKnown && !error, error: !isKnown && error, retry };
}
