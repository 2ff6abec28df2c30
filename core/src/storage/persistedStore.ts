import { reaction, runInAction, toJS } from 'mobx';
import { keyValueStorage } from '@core/platform/keyValueStorage';

export interface Persisted {
  /** Resolves once the first load is over, whether or not it found anything. */
  loaded: Promise<void>;
  /** Reads the saved object again. Fails when the saved text is not JSON. */
  reload(): Promise<void>;
}

/** Keeps the named fields of a store as one JSON object under `key`, and reads them back now. */
export function persist<Store extends object>(
  store: Store,
  key: string,
  fields: readonly (keyof Store & string)[],
): Persisted {
  const savedText = () =>
    JSON.stringify(Object.fromEntries(fields.map((field) => [field, toJS(store[field])])));

  async function reload() {
    const saved: unknown = JSON.parse((await keyValueStorage.get(key)) ?? 'null');
    if (typeof saved !== 'object' || saved === null) return;
    runInAction(() => {
      for (const field of fields) {
        if (Object.hasOwn(saved, field)) store[field] = (saved as Store)[field];
      }
    });
  }

  // A failed write is no loss: the next change writes the whole object again.
  reaction(savedText, (text) => void keyValueStorage.set(key, text).catch(() => undefined));
  return { loaded: reload().catch(() => undefined), reload };
}
