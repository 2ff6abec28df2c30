/*
 * Checks which language the app starts in and what text lookup returns and logs. The first test
 * saves a language in AsyncStorage, reloads the modules and runs the start, optionally with a
 * choice made beforehand. The second runs keys and finished texts through the lookup in Swedish.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

// The second test spies on the console, so messages have to pass through the real logger.
jest.unmock('@core/logger');

test.each([
  ['sv', undefined, 'sv'],
  ['fi', undefined, 'fi'],
  ['de', undefined, 'fi'],
  ['fi', 'sv', 'sv'],
  ['sv', 'fi', 'fi'],
])('saved %p, chosen before that was read %p: starts in %p', async (saved, chosen, expected) => {
  await AsyncStorage.setItem('appStore', JSON.stringify({ currentLanguage: saved }));
  jest.resetModules();
  const { setLanguage, startLanguage } = jest.requireActual<typeof import('./language')>('./language');
  const { translation } = jest.requireActual<typeof import('./translation')>('./translation');
  // Required after the reset, this is the same store instance that the fresh language module
  // writes to.
  const { appStore } = jest.requireActual<typeof import('@core/stores/appStore')>('@core/stores/appStore');
  if (chosen) setLanguage(chosen);
  await startLanguage();
  expect([translation.language, appStore.currentLanguage]).toEqual([expected, expected]);
});

test('a development run logs the texts that are missing, and nothing else', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  jest.resetModules();
  const { translation, translateText } = jest.requireActual<typeof import('./translation')>('./translation');
  void translation.changeLanguage('sv');
  const finished = ['Tiliote - FI00 0000 1258 4900 01', 'Metsä Oy. Raportit: Q3', '4,50 %', ''];
  expect(['button.close', 'cash', 'button.nothing', ...finished].map(translateText)).toEqual([
    'Stäng',
    'Kontanter',
    'button.nothing',
    ...finished,
  ]);
  expect(log.mock.calls).toEqual([['There is no text "button.nothing"']]);
});
