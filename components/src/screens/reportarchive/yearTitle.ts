import type { TFunction } from 'i18next';

/** What the archive keeps without a year has to stand somewhere. */
export const yearTitle = (year: number | string, t: TFunction) => (Number(year) ? String(year) : t('other'));
