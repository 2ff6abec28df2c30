import { useCallback, useEffect, useState } from 'react';
import type { Fund } from '@core/backend/funds/fund';
import { findFund } from '@core/backend/funds/fundService';
import { ASSET_CLASS_ID_CASH, isMoney, MONEY } from '@core/constants/assetClasses';
import { formatDateDash } from '@core/helpers/formatDates';
import { newestRun } from '@core/helpers/newestRun';
import { ErrorCode } from '@core/http/serviceResult';
import { appStore } from '@core/stores/appStore';

/** Cash is handled as a fund that can be redeemed today. */
const cashFund = (): Fund => ({
  ticker: MONEY,
  name: 'Käteinen',
  assetClassId: ASSET_CLASS_ID_CASH,
  fundRedemption: formatDateDash(new Date()),
  isAvailableForRedemption: true,
});

/** The fund found last serves all screens. */
function knownFund(ticker: string): Fund | undefined {
  if (appStore.fund?.ticker === ticker) return appStore.fund;
  return isMoney(ticker) ? cashFund() : undefined;
}

interface Lookup {
  ticker?: string;
  fund?: Fund;
  error?: boolean;
  notFound?: boolean;
}

async function lookUpFund(ticker: string): Promise<Lookup> {
  const known = knownFund(ticker);
  if (known) return { ticker, fund: known };

  appStore.loadingFund = true;
  const { success, response: fund, error } = await findFund(ticker, true);
  if (success && fund) appStore.fund = fund;
  appStore.loadingFund = false;

  if (success && fund) return { ticker, fund };
  const notFound = error === ErrorCode.NOTFOUND;
  return { ticker, notFound, error: !notFound };
}

/** The catalogue record of one fund. Without a ticker there is nothing to look up. */
export function useFund(ticker?: string) {
  const [lookup, setLookup] = useState<Lookup>({});
  const [startRun] = useState(newestRun);

  const fetchFund = useCallback(() => {
    const isNewest = startRun();
    if (typeof ticker !== 'string') return;
    void lookUpFund(ticker).then((result) => isNewest() && setLookup(result));
  }, [ticker, startRun]);

  useEffect(fetchFund, [fetchFund]);

  const retry = () => {
    setLookup({});
    fetchFund();
  };
  // One fund's name must never stand over an order of another.
  const { fund, error = false, notFound = false } = lookup.ticker === ticker ? lookup : {};
  return { fund, error, notFound, retry };
}
