/*
 * Keeps the chosen environment and one flag in a MobX store, persisted under the key configStore;
 * await configStoreLoaded first, or the defaults may still show.
 */
import { makeAutoObservable } from 'mobx';
import { persist } from '@core/storage/persistedStore';

export class ConfigStoreInternal {
  /** "Prod", "Test" or "Mock". */
  environment = 'Test';
  useActualTupasResult = false;

  constructor() {
    makeAutoObservable(this);
  }
}

export const configStore = new ConfigStoreInternal();

const persisted = persist(configStore, 'configStore', ['environment', 'useActualTupasResult']);

export const configStoreLoaded = persisted.loaded;
export const rehydrateConfigStore = persisted.reload;
