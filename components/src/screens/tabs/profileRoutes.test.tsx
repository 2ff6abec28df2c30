import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { renderStep } from '@components/screens/app/renderStep';
import { translation } from '@core/language/translation';
import { profileRoutes } from './profileRoutes';
import { headerOptions } from './RouteStack';

function headerOf(name: string) {
  const route = profileRoutes.find((entry) => entry.name === name)!;
  return headerOptions(route, translation.t);
}

test('no two routes of the profile tab share a name, and each has a screen', () => {
  const names = profileRoutes.map(({ name }) => name);
  expect(new Set(names).size).toBe(names.length);
  expect(profileRoutes.filter(({ screen: getScreen }) => !getScreen())).toEqual([]);
});

test.each`
  name                                | title                       | closes
  ${'ProfileChangePassword'}          | ${'Vaihda salasana'}        | ${true}
  ${'ProfileChangeUsername'}          | ${'Kirjautumistunnus'}      | ${false}
  ${'ProfileChangePhoneError'}        | ${'Puhelinnumero'}          | ${true}
  ${'TwoFactorToggleDone'}            | ${'Kaksoisvarmenne'}        | ${false}
  ${'StyleGuide'}                     | ${'StyleGuide'}             | ${false}
  ${'Info'}                           | ${'Tiedotteet'}             | ${true}
  ${'totalDebts'}                     | ${'Perustietojen päivitys'} | ${true}
  ${'OnboardingRequlatoryQuestions'}  | ${'Viranomaisvaatimukset'}  | ${true}
  ${'OnboardingSelectCountry'}        | ${'Maa'}                    | ${false}
  ${'OnboardingFurtherClarification'} | ${'Lisäselvitys'}           | ${false}
  ${'EsgSuitabilityWarning'}          | ${undefined}                | ${true}
`('the header of $name', ({ name, title, closes }) => {
  const header = headerOf(name);
  renderStep(<View>{header.headerRight?.({})}</View>);
  expect([header.title, screen.queryByLabelText('Sulje') !== null]).toEqual([title, closes]);
});
