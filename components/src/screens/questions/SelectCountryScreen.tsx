/*
 * Shows the countries in sections with a search field above them and hands the chosen code to the
 * caller's onSelect. The sections come from countrySections, and each letter typed narrows them
 * through searchCountries. The choice travels back through the callback in the route's parameters,
 * not through a store.
 */
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet } from 'react-native';
import { ListItem } from '@components/kit/lists';
import { Screen } from '@components/kit/screens';
import { SearchBar } from '@components/kit/searchBar';
import { TextDemiBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { StackScreenProps } from '@components/screens/app/stackScreen';
import { Colors } from '@core/constants/Colors';
import { COUNTRIES_COMMON_TITLE } from '@core/constants/countries';
import type { ROUTE_ONBOARDING_SELECT_COUNTRY } from '@core/constants/OnboardingRoutes';
import { NavigationService } from '@core/navigation/navigationService';
import type { RouteParams } from '@core/navigation/routeParams';
import { countrySections, searchCountries } from './countrySections';

type Params = RouteParams[typeof ROUTE_ONBOARDING_SELECT_COUNTRY];

/** Lets a form's country be picked. Going back picks nothing. */
export function SelectCountryScreen({ route }: StackScreenProps<Params>) {
  // The parameters may be missing. Then no row has a checkmark, Finland stays in the list and a
  // pick only goes back.
  const { country, excludeFinland, onSelect } = route.params ?? {};
  const { i18n } = useTranslation();
  const [searched, setSearched] = useState('');
  // Translating and sorting all the countries is done once for each language and exclusion. Typing
  // only filters the finished sections.
  const sections = useMemo(
    () => countrySections(i18n.language, excludeFinland),
    [i18n.language, excludeFinland],
  );

  const pick = (code: string) => {
    onSelect?.(code);
    NavigationService.goBack();
  };

  // Taps persist so that a row can be picked while the keyboard is open. Otherwise the first tap
  // would only close it. The common section keeps its title as a mark and shows no header.
  return (
    <Screen>
      <SearchBar onChangeText={setSearched} />
      <SectionList
        sections={[...searchCountries(sections, searched)]}
        // The common countries stand in two sections.
        keyExtractor={({ code }, index) => `${code}${index}`}
        keyboardShouldPersistTaps="always"
        initialNumToRender={20}
        renderSectionHeader={({ section: { title } }) =>
          title === COUNTRIES_COMMON_TITLE ? null : <TextDemiBold style={styles.header}>{title}</TextDemiBold>
        }
        renderItem={({ item: { code, text } }) => (
          <ListItem
            title={text}
            checkmark={code === country}
            bottomDivider={false}
            onPress={() => pick(code)}
          />
        )}
      />
    </Screen>
  );
}

/**
 * On iOS section headers stick to the top, and the background keeps the rows from showing through
 * as they scroll beneath.
 */
const styles = StyleSheet.create({
  header: {
    paddingVertical: Spacing.S16,
    paddingHorizontal: Spacing.PADDING,
    backgroundColor: Colors.background,
  },
});
