/*
 * Shows the country of a form field as a link, and opens the selection screen when it is pressed.
 * The present code and a callback travel with the navigation; the picked code comes back through
 * that callback into the field and on to the parent. The form reaches the component through
 * context, so it has to be rendered inside a FormProvider.
 */
import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnnouncement } from '@components/kit/announcement';
import { BoxWithPaddingInside } from '@components/kit/boxes';
import { BoxLink } from '@components/kit/boxLink';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { type Country, findCountryByCode } from '@core/constants/countries';
import { ROUTE_ONBOARDING_SELECT_COUNTRY } from '@core/constants/OnboardingRoutes';
import { countryName } from '@core/helpers/countryName';
import { NavigationService } from '@core/navigation/navigationService';

interface CountryLinkProps {
  /** The path of a field that holds a country's code. */
  name: string;
  /**
   * The caption of the field; "Maa" stands in for it when it is missing or empty.
   */
  title?: string;
  editable?: boolean;
  /**
   * Passed on to the selection screen; a Finland that the field already holds is still shown.
   */
  excludeFinland?: boolean;
  /** Hands the picked country on and keeps the field empty. */
  clearOnChange?: boolean;
  onCountryChange?: (country: Country) => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A form's country. It is chosen on a screen of its own. */
export function CountryLink({
  name,
  title,
  editable = true,
  excludeFinland,
  clearOnChange,
  onCountryChange,
  style,
  containerStyle,
}: CountryLinkProps) {
  // Watches the language.
  useTranslation();
  const { field, fieldState } = useController({ name });
  // A field without a value counts as empty, and the caption is shown in place of a country.
  const country: string = field.value ?? '';
  const caption = title || 'Maa';
  const error = fieldState.isTouched ? fieldState.error?.message : undefined;
  const alert = useAnnouncement(error);

  // Called from the selection screen. The field changes first, so a parent that reads the form in
  // onCountryChange finds the new value. With clearOnChange, picking "SE" leaves '' in the field
  // and still hands the country for "SE" to the parent.
  const onSelect = (code: string) => {
    field.onChange(clearOnChange ? '' : code);
    onCountryChange?.(findCountryByCode(code));
  };

  // While the field is empty the caption is the title of the box. Once a country is picked its
  // name takes that place, and the caption moves to the label.
  return (
    <View style={[error && styles.withError, containerStyle]}>
      <BoxLink
        title={country ? countryName(country) : caption}
        label={country ? caption : undefined}
        disabled={!editable}
        style={[styles.box, error && styles.boxWithError, style]}
        onPress={() =>
          NavigationService.navigate(ROUTE_ONBOARDING_SELECT_COUNTRY, { country, excludeFinland, onSelect })
        }
      />
      {error && (
        <TextDefault {...alert} color={Colors.error} style={styles.error}>
          {error}
        </TextDefault>
      )}
    </View>
  );
}

export const CountryLinkWithPadding = (props: CountryLinkProps) => (
  <BoxWithPaddingInside>
    <CountryLink {...props} />
  </BoxWithPaddingInside>
);

/**
 * With an error the box gives up its bottom margin so that the message sits close to it, and the
 * wrapper takes over the space below.
 */
const styles = StyleSheet.create({
  box: { borderColor: Colors.gray20 },
  boxWithError: { borderWidth: 2, borderColor: Colors.error, marginBottom: 0 },
  withError: { marginBottom: Spacing.S24 },
  error: { marginTop: 6, marginLeft: Spacing.S16 },
});
