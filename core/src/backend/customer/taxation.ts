/*
 * Reads the tax countries out of the basic info and answers two questions from the resulting list.
 * Callers build the list first and hand it to the other two functions.
 */
import { FINLAND, USA } from '@core/constants/countries';
import type { BasicInfoReply } from './basicInfoReply';

/** A country in which the customer pays taxes. */
export interface TaxationCountry {
  country: string;
  /** The tax identification number. Finland needs none. */
  tin: string;
}

/**
 * The test matters for an empty text, which `split` would turn into a list with one empty entry.
 */
const split = (list?: string | null) => (list ? list.split(',') : []);

export function toTaxationCountries(basicInfo: BasicInfoReply['basicInfo']): TaxationCountry[] {
  const extraTins = split(basicInfo.extraTins);
  // Numbers are paired by position before the filter runs, as filtering first would shift them.
  // "SE,DE" with "11" keeps SE alone.
  const extra = split(basicInfo.extraTaxCountries)
    .map((country, index) => ({ country, tin: extraTins[index] }))
    .filter(({ tin }) => tin);
  // Unused places drop out, and so does a foreign country without a number. Finland stays, with an
  // empty number.
  return [
    { country: basicInfo.taxCountry1, tin: basicInfo.tin1 },
    { country: basicInfo.taxCountry2, tin: basicInfo.tin2 },
    { country: basicInfo.taxCountry3, tin: basicInfo.tin3 },
    ...extra,
  ].flatMap(({ country, tin }) =>
    country && (tin || country === FINLAND.code) ? [{ country, tin: tin ?? '' }] : [],
  );
}

export function toTaxationChoise(countries: readonly TaxationCountry[]) {
  if (!countries.some(({ country }) => country === FINLAND.code)) return 'OnlyAbroad';
  // Finland is known to be in the list here, so a single entry must be Finland.
  return countries.length === 1 ? 'OnlyFinland' : 'FinlandAndAbroad';
}

/** Empty while no tax country is known. */
export function toUsTaxation(countries: readonly TaxationCountry[]) {
  if (countries.length === 0) return '';
  return countries.some(({ country }) => country === USA.code) ? 'Yes' : 'No';
}
