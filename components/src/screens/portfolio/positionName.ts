import type { AssetClassItem } from '@core/backend/reports/portfolio';
import { fiKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

/** In the language now shown. */
export const positionName = ({ name, nameFi, nameSv }: Pick<AssetClassItem, 'name' | 'nameFi' | 'nameSv'>) =>
  (appStore.currentLanguage === fiKey ? nameFi : nameSv) || name;
