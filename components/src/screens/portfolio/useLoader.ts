import { useCallback, useEffect, useState } from 'react';
import { newestRun } from '@core/helpers/newestRun';
import { ErrorCode } from '@core/http/serviceResult';

interface LoaderState<Value> {
  loading: boolean;
  error: boolean;
  /** Outlives a later failure. */
  value?: Value;
}

/**
 * Loads once for the screen that calls it, and again on `setRetry(true)`. `load` raises its failures and keeps its
 * identity for as long as what it loads stays the same.
 */
export function useLoader<Value>(load: () => Promise<Value>) {
  const [state, setState] = useState<LoaderState<Value>>({ loading: true, error: false });
  const [startRun] = useState(newestRun);

  const run = useCallback(async () => {
    const isNewest = startRun();
    const settle = (change: Partial<LoaderState<Value>>) => {
      if (isNewest()) setState((current) => ({ ...current, loading: false, ...change }));
    };
    try {
      settle({ value: await load() });
    } catch (error) {
      // A cancelled request has a successor, whose end is waited for.
      if (error !== ErrorCode.ABORTERROR) settle({ error: true });
    }
  }, [load, startRun]);

  useEffect(() => {
    void run();
  }, [run]);

  const setRetry = (retry: boolean) => {
    if (!retry) return;
    setState((current) => ({ ...current, loading: true, error: false }));
    void run();
  };
  return { ...state, setRetry };
}
