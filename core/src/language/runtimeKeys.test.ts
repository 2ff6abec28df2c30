/*
 * Guards text keys that code holds as plain strings, by looking each one up in both language
 * tables.
 */
import { countries } from '@core/constants/countries';
import { fiTranslation } from '@translations/fiTranslation';
import { fiKey, svKey, translation } from './translation';

const families = {
  countries: countries.map(({ name }) => name),
  greetings: ['hi', 'morning', 'hello', 'hello-moi', 'greeting', 'evening', 'good-evening'].map(
    (id) => `app.greeting.${id}`,
  ),
  'portfolio types': ['impact-portfolio', 'etf-portfolio'],
  'historical changes': ['form.month-short', 'form.year', 'form.from-start-short'],
  'date ranges': ['app.calculator.year', 'filter.from-start', 'filter.start-of-year', 'filter.month'],
};

describe.each([fiKey, svKey])('in %s', (language) => {
  test.each(Object.entries(families))('every key of the %s has a text', (_, keys) => {
    // Reads the one language's table directly, without the Finnish fallback that would hide a
    // missing Swedish text.
    const missing = keys.filter(
      (key) => typeof translation.getResource(language, 'translation', key) !== 'string',
    );
    expect(missing).toEqual([]);
  });
});

test('every country name belongs to a country', () => {
  // Array equality includes order, so the table has to list its codes in the same sequence as the
  // countries.
  expect(Object.keys(fiTranslation.countryCode)).toEqual(countries.map(({ code }) => code));
});
