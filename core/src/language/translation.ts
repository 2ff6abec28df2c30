import i18n from 'i18next';
import { initReactI18next } from 'react-i18next';
import { isLocal } from '@core/config/buildFlags';
import { logger } from '@core/logger';
import { fiTranslation, type TranslationTable } from '@translations/fiTranslation';
import { svTranslation } from '@translations/svTranslation';

declare module 'i18next' {
  interface CustomTypeOptions {
    resources: { translation: TranslationTable };
    nsSeparator: false;
  }
}

type KeysOf<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string ? Key : `${Key}.${KeysOf<Table[Key]>}`;
}[keyof Table & string];

/** A key of the text tables, for keys held in tables of code. */
export type TextKey = KeysOf<TranslationTable>;

export const fiKey = 'fi';
export const svKey = 'sv';

i18n
  .use(initReactI18next)
  .init({
    lng: fiKey,
    fallbackLng: fiKey,
    resources: { [fiKey]: { translation: fiTranslation }, [svKey]: { translation: svTranslation } },
    initAsync: false,
    saveMissing: isLocal,
    missingKeyHandler: (_languages, _namespace, key) => logger.info(`There is no text "${key}"`),
    // All keys are of one table, which none of them names.
    nsSeparator: false,
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  })
  .catch((error) => console.log('i18n error: ', error));

export const translation = i18n;

/** A finished text may hold dots as well, but doesn't begin with a name of the table. */
const isKey = (keyOrText: string) => Object.hasOwn(fiTranslation, keyOrText.split('.')[0]);

/**
 * The text of a key that is known only at run time, for example one held in a table or sent by the back end.
 * A text that is no key comes back as it is, and the back end's null as an empty text.
 */
export function translateText(keyOrText: string | null | undefined): string {
  if (!keyOrText) return '';
  if (!isKey(keyOrText)) return keyOrText;
  const found: unknown = i18n.t(keyOrText as never, { returnObjects: true });
  return typeof found === 'string' ? found : keyOrText;
}
