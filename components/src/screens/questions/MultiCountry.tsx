/*
 * Edits a form field that holds a list of countries. A CountryLink serves as the picker: it
 * empties its own helper field after a pick and passes the country here, where it is added to the
 * list. The chips below show the list, and a press on a chip's icon removes that country. The form
 * comes from context, so a FormProvider has to surround it.
 */
import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconCloseCircle } from '@components/icons/MainIcons';
import { useAnnouncement } from '@components/kit/announcement';
import { TextBold, TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import type { Country } from '@core/constants/countries';
import { countryName } from '@core/helpers/countryName';
import { CountryLink } from './CountryLink';

interface MultiCountryProps {
  /** The path of a field that holds a list of countries. */
  name: string;
  /**
   * Shown while the list is empty; after that followingTitle takes over.
   */
  title?: string;
  /** Invites to add one more. */
  followingTitle?: string;
}

/** A form's list of countries. Each is picked on the screen for countries and shown here as a chip. */
export function MultiCountry({ name, title, followingTitle }: MultiCountryProps) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({ name });
  // Not changed in place: adding and removing both give the form a new array, so that it notices
  // the change.
  const countries: readonly Country[] = field.value ?? [];
  const error = fieldState.error?.message;
  const alert = useAnnouncement(error);

  // A country that is already in the list is ignored. With Sweden listed, picking Sweden again
  // changes nothing. The chips rely on this, as the code is their React key and has to be unique.
  const add = (country: Country) => {
    if (!countries.some(({ code }) => code === country.code)) field.onChange([...countries, country]);
  };

  // The picker needs a field of its own, as this one holds a list and not a code. For the name
  // "countries" it is "countriesDropdown", which is registered in the same form and so appears
  // among its values.
  return (
    <>
      <CountryLink
        name={`${name}Dropdown`}
        title={countries.length > 0 ? followingTitle || t('button.next') : title || t('chooseCountry')}
        clearOnChange
        excludeFinland
        onCountryChange={add}
      />
      <View style={styles.chips}>
        {countries.map((country) => (
          <View key={country.code} style={styles.chip}>
            <TextMedium size={14} style={styles.name}>
              {countryName(country.code)}
            </TextMedium>
            <UiTouchable
              accessibilityLabel={`${t('button.remove')}: ${countryName(country.code)}`}
              hitSlop={10}
              onPress={() => field.onChange(countries.filter((other) => other !== country))}
            >
              <IconCloseCircle />
            </UiTouchable>
          </View>
        ))}
      </View>
      {error && (
        <TextBold {...alert} color={Colors.error} style={styles.error}>
          {error}
        </TextBold>
      )}
    </>
  );
}

/**
 * Two chips of 49% and a gap of 2% fill a row exactly, so a third one wraps. A wider chip or gap
 * would leave one chip on each row.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2%', rowGap: 5 },
  chip: {
    width: '49%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: Spacing.S8,
    borderWidth: 2,
    borderColor: Colors.primary,
    borderRadius: 10,
  },
  name: { flexShrink: 1, lineHeight: 24 },
  error: { marginTop: Spacing.S8, paddingLeft: 20 },
});
