/*
 * Runs the text helpers against the app's own translations, with one translator fixed to Finnish
 * and one to Swedish. The helpers are called while the table is being built, before the first case
 * runs, so one that throws stops the whole table and not just its own row.
 */
import { translation } from '@core/language/translation';
import {
  insertIf,
  investmentStyleLocalization,
  profitFilterTranslateHelper,
  removeLineBreaks,
  translateBenchmarkCategory,
  translateFilterItem,
  translateHistoricalChangeId,
} from './textHelpers';

const t = translation.getFixedT('fi');
const inSwedish = translation.getFixedT('sv');

// Some rows guard a choice. Year 9 counts years and 2025 names one, so the number changes sides.
// "Arvosijoittaminen" stands last in its text but first in the helper's table, and the table's
// order decides. "toString" is a name that plain objects inherit, and it must still count as
// unknown.
test.each([
  ['months', translateHistoricalChangeId('form.month-short:3', t), '3 kk'],
  ['a single-digit year count', translateHistoricalChangeId('form.year:9', t), '9 vuosi'],
  ['a calendar year', translateHistoricalChangeId('form.year:2025', inSwedish), 'År 2025'],
  ['the whole time', translateHistoricalChangeId('form.from-start-short', t), 'Alusta'],

  ['a range', profitFilterTranslateHelper('filter.from-start', t), 'Alusta asti'],
  ['a range of one year', profitFilterTranslateHelper('app.calculator.year:2025', t), 'Vuosi 2025'],
  ['a filter', translateFilterItem({ id: 'PAST_YEAR', value: 'year' }, t), '1 vuosi'],
  ['a filter with a number', translateFilterItem({ id: 'SIX_MONTHS', value: 'months-6' }, t), '6 kuukautta'],
  [
    'a filter with a dash',
    translateFilterItem({ id: 'LAST_YEAR', value: 'year-with-number-2025' }, t),
    'Vuosi 2025',
  ],
  ['an unknown filter', translateFilterItem({ id: 'CUSTOM', value: 'year' }, t), ''],

  [
    'the last of two investment styles',
    investmentStyleLocalization('Kiinteistösijoitukset, Arvosijoittaminen', inSwedish),
    inSwedish('investmentStyle.real-estate'),
  ],
  ['an unknown investment style', investmentStyleLocalization('Muu: tyyli', t), 'Muu: tyyli'],
  ['no investment style', investmentStyleLocalization(undefined, t), undefined],
  [
    'a benchmark',
    translateBenchmarkCategory('Korkoindeksit', inSwedish),
    inSwedish('graph.benchmark.interest'),
  ],
  ['another benchmark', translateBenchmarkCategory('toString', t), 'Muut indeksit'],

  ['a broken word', removeLineBreaks(inSwedish('report.withholding-tax')), 'Förskottsinnehållning'],
  ['a hyphen within a line', removeLineBreaks('ETF-\r\nsalk\nku A-B'), 'ETFsalkku A-B'],
])('%s', (_, text, expected) => expect(text).toBe(expected));

test('optional items of a list', () => {
  // A falsy condition spreads to nothing, so no empty place is left in the list.
  expect([...insertIf(1, 'a', 'b'), ...insertIf('', 'c'), 'd']).toEqual(['a', 'b', 'd']);
});
