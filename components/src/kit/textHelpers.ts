import type { TFunction } from 'i18next';
import {
  FROM_BEGINNING,
  LAST_YEAR,
  PAST_MONTH,
  PAST_YEAR,
  SIX_MONTHS,
  YEAR_TO_DATE,
} from '@core/helpers/dateRanges';
import type { TextKey } from '@core/language/translation';

/** "form.year:2025" names a text and the number that goes with it. */
function splitId(id: string): [key: TextKey, number: number] {
  const parts = id.split(':');
  return [parts[0] as TextKey, parseInt(parts[parts.length - 1], 10)];
}

/** The name of a period of past change, for example "3 kk", "1 vuosi" or "Vuosi 2025". */
export function translateHistoricalChangeId(id: string, t: TFunction): string {
  const [key, number] = splitId(id);
  if (id.includes('form.month-short')) return `${number} ${t(key)}`;
  if (!id.includes('form.year')) return t(id as TextKey);
  return number < 10 ? `${number} ${t(key).toLowerCase()}` : `${t(key)} ${number}`;
}

/** The name of a report's date range. */
export function profitFilterTranslateHelper(id: string, t: TFunction): string {
  if (!id.includes('app.calculator.year')) return t(id as TextKey);
  const [key, value] = splitId(id);
  return t(key, { value });
}

const investmentStyles: readonly [finnishName: string, key: TextKey][] = [
  ['Arvosijoittaminen', 'investmentStyle.value'],
  ['Osinkosijoittaminen', 'investmentStyle.dividend'],
  ['Kasvu- ja pienyhtiösijoittaminen', 'investmentStyle.growth'],
  ['Hajautetut sijoitukset', 'investmentStyle.diversified'],
  ['Hajautetut osakesijoitukset', 'investmentStyle.diversified-equity'],
  ['Hajautetut vaihtoehtoiset sijoitukset', 'investmentStyle.diversified-alternate'],
  ['Hajautetut korkosijoitukset', 'investmentStyle.diversified-interest'],
  ['Lyhyet korkosijoitukset', 'investmentStyle.interest'],
  ['Yrityslainasijoitukset', 'investmentStyle.company'],
  ['Yhdistelmäratkaisut', 'investmentStyle.combined'],
  ['Kiinteistösijoitukset', 'investmentStyle.real-estate'],
];

/** Translates a fund's investment style, which comes in Finnish. Of several names in it the last in the table counts. */
export function investmentStyleLocalization<Style extends string | null | undefined>(
  style: Style,
  t: TFunction,
): Style | string {
  const known = investmentStyles.findLast(([finnishName]) => style?.includes(finnishName));
  return known ? t(known[1]) : style;
}

const benchmarkCategories = new Map<string, TextKey>([
  ['Osakeindeksit', 'graph.benchmark.share'],
  ['Korkoindeksit', 'graph.benchmark.interest'],
  ['Rahamarkkinaindeksit', 'graph.benchmark.currency-index'],
]);

export const translateBenchmarkCategory = (category: string, t: TFunction): string =>
  t(benchmarkCategories.get(category) ?? 'graph.benchmark.other');

interface FilterItem {
  id: string;
  value: string;
}

/** The name of a date range whose value is a text, or a text and its number: "from-start", "months-6". */
export function translateFilterItem({ id, value }: FilterItem, t: TFunction): string {
  switch (id) {
    case FROM_BEGINNING:
    case PAST_YEAR:
    case YEAR_TO_DATE:
    case PAST_MONTH:
      return t(`filter.${value}` as TextKey);
    case LAST_YEAR:
    case SIX_MONTHS: {
      const numberStart = value.lastIndexOf('-');
      return t(`filter.${value.slice(0, numberStart)}` as TextKey, { value: value.slice(numberStart + 1) });
    }
    default:
      return '';
  }
}

/** Joins a text that is broken over lines, its words too. */
export const removeLineBreaks = (text?: string | null): string => (text ?? '').replace(/-?\r?\n/g, '');

/** The items as a list if the condition holds, else none. */
export const insertIf = <Item>(condition: unknown, ...items: Item[]): Item[] => (condition ? items : []);
