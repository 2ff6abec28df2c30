import { appStore, appStoreLoaded } from '@core/stores/appStore';
import { fiKey, svKey, translation } from './translation';

type SaveLanguage = (customerId: number, language: string) => Promise<unknown>;

let saveLanguage: SaveLanguage = async () => undefined;

/** Start-up hands over the customer service's function, which itself needs the language. */
export function connectLanguageSaving(save: SaveLanguage) {
  saveLanguage = save;
}

let isChosen = false;

export function setLanguage(language: string) {
  isChosen = true;
  void translation.changeLanguage(language);
  appStore.setLanguage(language);
}

/** Switches between Finnish and Swedish; `save` also tells the back end. */
export function changeLanguage(save?: boolean) {
  const { language } = translation;
  if (language !== fiKey && language !== svKey) return;
  const next = language === fiKey ? svKey : fiKey;
  setLanguage(next);
  if (save && !appStore.adminToken && appStore.customerId) {
    // The switch stands whether or not the back end learns of it.
    saveLanguage(appStore.customerId, next).catch(() => undefined);
  }
}

/** The other language's own name. */
export const getChangeText = () => translation.t('languageChange');

/**
 * Begins in the language last used, as soon as it is read. One chosen before that stands, and takes the place of
 * the saved one in the store.
 */
export async function startLanguage() {
  await appStoreLoaded;
  const saved = appStore.currentLanguage === svKey ? svKey : fiKey;
  setLanguage(isChosen ? translation.language : saved);
}
