import { useEffect, useState } from 'react';
import { appStore } from '@core/stores/appStore';

const MOST_LOADS = 5;
const PAUSE_MS = 2000;

/** A list of the store. The object must stay the same from one drawing to the next. */
interface StoredList<Item> {
  read: () => readonly Item[];
  load: () => Promise<void>;
}

interface Outcome<Item> {
  items: readonly Item[];
  /** Nothing has come, and not because there is nothing. */
  hasFailed: boolean;
}

/**
 * Asks for a list again and again until there is something in it. One that was loaded earlier shows at once; the
 * outcome is absent while the list is on its way.
 */
export function useRepeatedLoad<Item>(source: StoredList<Item>) {
  const [attempt, setAttempt] = useState(0);
  const [outcome, setOutcome] = useState<Outcome<Item> | undefined>(() => {
    const items = source.read();
    return items.length > 0 ? { items, hasFailed: false } : undefined;
  });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const find = async (loads: number, hasFailed: boolean) => {
      const items = source.read();
      if (items.length > 0) return setOutcome({ items, hasFailed: false });
      if (loads === MOST_LOADS) return setOutcome({ items, hasFailed });
      await source.load();
      const { error } = appStore;
      if (!isOver) timer = setTimeout(() => void find(loads + 1, error), PAUSE_MS);
    };
    void find(0, false);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [source, attempt]);

  const retry = () => {
    setOutcome(undefined);
    setAttempt((last) => last + 1);
  };
  return { items: outcome?.items, hasFailed: Boolean(outcome?.hasFailed), retry };
}
