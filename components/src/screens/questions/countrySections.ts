/*
 * Builds the sections of the country list and narrows them to a search text. Both work on
 * translated names.
 */
import {
  CommonCountries,
  COUNTRIES_COMMON_TITLE,
  countries,
  type Country,
  FINLAND,
} from '@core/constants/countries';
import { groupBy } from '@core/helpers/groupBy';
import { translateText } from '@core/language/translation';

interface NamedCountry extends Country {
  /** In the language of the list. */
  text: string;
}

interface NamedSection {
  title: string;
  data: NamedCountry[];
}

/** The common countries first, then all by the first letter of their name in the given language. */
export function countrySections(language: string, excludeFinland?: boolean): NamedSection[] {
  const named = (list: readonly Country[]) =>
    list
      .filter(({ code }) => !excludeFinland || code !== FINLAND.code)
      .map((country) => ({ ...country, text: translateText(country.name) }));
  // Names are translated before sorting, as the order depends on them. The language matters too:
  // Finnish puts Ä after Z. The sort works on the new array from named, so the shared list stays
  // as it is.
  const sorted = named(countries).sort((a, b) => a.text.localeCompare(b.text, language));
  return [
    { title: COUNTRIES_COMMON_TITLE, data: named(CommonCountries) },
    ...[...groupBy(sorted, ({ text }) => text[0])].map(([title, data]) => ({ title, data })),
  ];
}

/**
 * Matches the start of a name, whatever its case, and drops sections left empty. A common country
 * can be found twice.
 */
export function searchCountries(sections: readonly NamedSection[], text: string): readonly NamedSection[] {
  if (!text) return sections;
  const start = text.toLowerCase();
  return sections
    .map(({ title, data }) => ({
      title,
      data: data.filter((country) => country.text.toLowerCase().startsWith(start)),
    }))
    .filter(({ data }) => data.length > 0);
}
