import { start } from './fi/start';

export const fiTranslation = { ...start };

/** The keys of the Finnish table; the Swedish one has the same. */
export type TranslationTable = typeof fiTranslation;
