import { countries, toCountry } from '@core/constants/countries';
import { translateText } from '@core/language/translation';

/** In the current language. A country that the table lacks is shown by its code, never as another one. */
export const countryName = (code: string): string =>
  countries.some((country) => country.code === code) ? translateText(toCountry(code).name) : code;
