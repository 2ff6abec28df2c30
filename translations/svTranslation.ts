/*
 * Assembles the complete Swedish table from the namespaces and the composed `app` texts.
 */
import type { TranslationTable } from './fiTranslation';
import { appWording } from './sv/app';
import { namespaces } from './sv/namespaces';
import { appTexts } from './wholeScreens/appTexts';

/**
 * Taking these two out lets `app` stand third, the place the order check in the test requires.
 */
const { signin, frontpage, ...others } = namespaces;

export const svTranslation: TranslationTable = {
  signin,
  frontpage,
  app: appTexts(namespaces, appWording),
  ...others,
};
