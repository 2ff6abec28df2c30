import type { TFunction } from 'i18next';
import type { Address } from '@core/backend/customer/address';

/** The street over the postal code and the city; an address that lacks one of them is none. */
export function addressOrUnknown(address: Partial<Address> | null | undefined, t: TFunction): string {
  const { street, postalCode, city } = address ?? {};
  if (!street || !postalCode || !city) return t('utils.not-known');
  return `${street.replace(/\r?\n/, '')}\n${postalCode} ${city}`;
}

export const valueOrUnknown = (value: string | null | undefined, t: TFunction): string =>
  value || t('utils.not-known');
