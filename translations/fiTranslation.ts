import { appWording } from './fi/app';
import { namespaces } from './fi/namespaces';
import { appTexts } from './wholeScreens/appTexts';

const { signin, frontpage, ...others } = namespaces;

export const fiTranslation = {
  signin,
  frontpage,
  app: appTexts(namespaces, appWording),
  ...others,
};

/** The keys of the Finnish table; the Swedish one has the same. */
export type TranslationTable = typeof fiTranslation;
