import type { Fund } from '@core/backend/funds/fund';
import { fiKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

/** A fund's texts in the language now shown. Call it in an observer. */
export const fundTexts = (fund: Fund) =>
  appStore.currentLanguage === fiKey
    ? { name: fund.name, shortDescription: fund.shortDescription, description: fund.description }
    : { name: fund.nameSv, shortDescription: fund.shortDescriptionSv, description: fund.descriptionSv };
