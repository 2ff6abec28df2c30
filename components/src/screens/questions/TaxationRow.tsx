/*
 * Draws one row of the list in Taxation: the country, a button to remove it where that is allowed,
 * and the tax number. The row is bound to the form by its index alone and has to stand inside the
 * form's provider.
 */
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconCloseCircle } from '@components/icons/MainIcons';
import { UiTextInputForm } from '@components/kit/forms';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { FINLAND, USA } from '@core/constants/countries';
import { CountryLink } from './CountryLink';
import { formText } from './RegulatoryBox';

interface TaxationRowProps {
  index: number;
  isUnderUsTaxation: boolean;
  /** Absent where the row has to stay. */
  onRemove?: () => void;
}

/**
 * Built once outside the component, so each row passes on the same array.
 */
const tinExplanation = [{ text: formText('tax-tin-info') }, { text: formText('tin-example') }];

/** A tax country and, outside Finland, the number that the customer has there. */
export function TaxationRow({ index, isUnderUsTaxation, onRemove }: TaxationRowProps) {
  const { t } = useTranslation();
  // The path of this row in the form: index 1 gives "taxationCountries.1", with ".country" and
  // ".tin" below it.
  const row = `taxationCountries.${index}`;
  // Watches this one field, so picking a country redraws the row and shows or hides its number.
  const country: string = useWatch({ name: `${row}.country` });
  const isFinland = country === FINLAND.code;
  // Finland can't be changed and is left out of the picker as well. The USA is locked only while
  // the customer is under US taxation. In another case it is a country like the others.
  const isFixed = isFinland || (country === USA.code && isUnderUsTaxation);
  // The number is hidden for Finland only, which matches the schema: it requires one for each
  // other country.
  return (
    <View>
      <FlexRow>
        <CountryLink
          name={`${row}.country`}
          title={isFinland ? '' : t(formText('foreign-tax'))}
          editable={!isFixed}
          excludeFinland
          containerStyle={styles.country}
        />
        {onRemove && (
          <UiTouchable
            accessibilityLabel={t('button.remove')}
            hitSlop={10}
            onPress={onRemove}
            style={styles.remove}
          >
            <IconCloseCircle />
          </UiTouchable>
        )}
      </FlexRow>
      {!isFinland && (
        <UiTextInputForm
          name={`${row}.tin`}
          label={t(formText('foreign-tax-tin'))}
          infoLabel={tinExplanation}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  country: { flex: 1 },
  // Level with the middle of the country's box.
  remove: { paddingTop: Spacing.S16, paddingLeft: Spacing.S10 },
});
