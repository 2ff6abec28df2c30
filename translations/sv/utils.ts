/*
 * Gives the Swedish messages about discount codes, both for a valid discount and for the reasons a
 * code is refused.
 */
import type * as finnish from '../fi/utils';

/**
 * One month has its own text because the noun changes: "en månad", but with `{{months}}` as 3, "3
 * månader".
 */
export const utils: typeof finnish.utils = {
  'not-known': 'Okänt/Okänd',
  'discount-one-month': 'Rabatten gäller en månad',
  'discount-months': 'Rabatten gäller {{months}} månader',
  'discount-until': 'Rabatten gäller fram till {{day}}',
  discount: 'Rabatten gäller',
  'discount-expired': 'Koden gäller inte längre',
  'code-invalid': 'Det finns ingen kampanjkod',
  'out-of-codes': 'Alla kampanjkoder har redan delats ut',
  'can-not-use-code': 'Du kan inte använda denna kampanjkod',
  'onboarding-only': 'Kampanjkoden är avsedd endast för nya kunder',
  'only-not-digi': 'Kampanjkoden är avsedd endast för kunder som har en ETF- eller Impact-portfölj',
  'discount-already-in-use': 'Du utnyttjar redan denna förmån',
};
