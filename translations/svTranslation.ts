import type { TranslationTable } from './fiTranslation';
import { start } from './sv/start';

export const svTranslation: TranslationTable = { ...start };
