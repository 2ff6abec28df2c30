import type { TextKey } from '@core/language/translation';

const titleKeys: Partial<Record<string, TextKey>> = {
  Kauppa: 'app.lastupdates.trade',
  Tuottotapahtuma: 'app.lastupdates.returns',
  Muu: 'app.lastupdates.other-transactions',
};

/** The text key of a security entry's title. An unknown kind is its own title. */
export const toSecuritySubTypeTitle = (subType = '') => titleKeys[subType] ?? subType;
