/*
 * Names the other language in that language, so that a Finnish speaker can recognise it.
 */
import type { start as finnish } from '../fi/start';

export const start: typeof finnish = {
  languageChange: 'Suomi',
};
