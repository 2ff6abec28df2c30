import AsyncStorage from '@react-native-async-storage/async-storage';

test.each([
  ['sv', undefined, 'sv'],
  ['fi', undefined, 'fi'],
  ['de', undefined, 'fi'],
  ['fi', 'sv', 'sv'],
  ['sv', 'fi', 'fi'],
])('saved %p, chosen before that was read %p: starts in %p', async (saved, chosen, expected) => {
  await AsyncStorage.setItem('appStore', JSON.stringify({ currentLanguage: saved }));
  jest.resetModules();
  const { setLanguage, startLanguage } = await import('./language');
  const { translation } = await import('./translation');
  const { appStore } = await import('@core/stores/appStore');
  if (chosen) setLanguage(chosen);
  await startLanguage();
  expect([translation.language, appStore.currentLanguage]).toEqual([expected, expected]);
});
