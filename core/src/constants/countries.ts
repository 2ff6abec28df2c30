import { groupBy } from '@core/helpers/groupBy';

export interface Country {
  code: string;
  /** A translation key. */
  name: string;
}

export interface CountrySection {
  title: string;
  data: Country[];
}

/** By code, with W counted as V. Some codes are the service's own. */
const codes =
  'AA AD AE AF AG AI AL AM AN AO AQ AR AS AT AU AW AX AZ BA BB BD BE BF BG BH BI BJ BM BN BO BR BS BT ' +
  'BV BW BY BZ CA CC CF CG CH CI CK CL CM CN CO CR CU CV CW CX CY CZ DE DJ DK DM DO DZ EC EE EG EH ER ' +
  'ES ET EU FI FJ FK FL FM FO FR GA GB GD GE GF GG GH GI GL GM GN GP GQ GR GS GT GU GW GY HK HM HN HR ' +
  'HT HU ID IE IL IM IN IQ IR IS IT JE JM JO JP KE KG KH KI KM KN KP KR KV KW KY KZ LA LB LC LI LK LR ' +
  'LS LT LU LV LY MA MC MD ME MG MH MK ML MM MN MO MP MQ MR MS MT MU MV MW MX MY MZ NA NC NE NF NG NI ' +
  'NL NO NP NR NU NZ OM PA PE PF PG PH PK PL PM PN PR PS PT PW PY QA RE RO RS RU RW SA SB SC SD SE SG ' +
  'SH SI SJ SK SL SM SN SNA SO SR ST SV SY SZ TC TD TF TG TH TJ TK TL TM TN TO TR TT TU TV TW TZ UA UG ' +
  'UM US UY UZ VA VC VE WF VG VI VN WS VU XK YE YT ZA ZM ZW ZZ';

/** Also for codes that the table lacks. */
export const toCountry = (code: string): Country => ({ code, name: `countryCode.${code}` });

export const countries: readonly Country[] = codes.split(' ').map(toCountry);

export const FINLAND = toCountry('FI');
export const USA = toCountry('US');
export const CommonCountries: readonly Country[] = ['FI', 'SE', 'EE', 'RU'].map(toCountry);
export const CountriesExcludingFinland = countries.filter(({ code }) => code !== FINLAND.code);
export const COUNTRIES_COMMON_TITLE = 'Common';

/** Finland for a code that is not in the table. */
export const findCountryByCode = (code: string): Country =>
  countries.find((country) => country.code === code) ?? FINLAND;

/** The common countries first, then the others by the first character of their stored name. */
export function CountriesGroupedByFirstChar(withoutFinland: boolean): CountrySection[] {
  const isOffered = ({ code }: Country) => !withoutFinland || code !== FINLAND.code;
  const sections = groupBy(countries.filter(isOffered), ({ name }) => name[0]);
  return [
    { title: COUNTRIES_COMMON_TITLE, data: CommonCountries.filter(isOffered) },
    ...[...sections].map(([title, data]) => ({ title, data })),
  ];
}
