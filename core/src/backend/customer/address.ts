import { FINLAND } from '@core/constants/countries';

export interface Address {
  street: string;
  postalCode: string;
  city: string;
  /** Country code. */
  country: string;
}

/** A new record on each call, so that editing one address never changes another. */
export const emptyAddress = (country = FINLAND.code): Address => ({
  street: '',
  postalCode: '',
  city: '',
  country,
});
