/*
 * Lists the periods to choose from as buttons and reports the identifier of the one pressed. It
 * keeps no state, so marking the new period and closing the panel are left to the caller.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { InfoContainer } from '@components/kit/borderContainers';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { dateRangeValues } from './dateRangePresets';
import { DateButton } from './FilterButton';

interface DateFilterMobileProps {
  dateRange: string;
  onDateRangePress: (dateRange: string) => void;
}

/** The periods of a report, one below the other. */
export function DateFilterMobile({ dateRange, onDateRangePress }: DateFilterMobileProps) {
  const { t } = useTranslation();
  // The button's selected state and its text colour rest on the same comparison and have to change
  // together. An identifier that is not in the list leaves every button unselected.
  return (
    <InfoContainer style={styles.panel}>
      {dateRangeValues(t).map(({ id, value }) => (
        <DateButton key={id} selected={id === dateRange} onPress={() => onDateRangePress(id)}>
          <TextDefault type="t2" color={id === dateRange ? Colors.white : Colors.text}>
            {value}
          </TextDefault>
        </DateButton>
      ))}
    </InfoContainer>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', marginTop: Spacing.S8, paddingTop: Spacing.S8 },
});
