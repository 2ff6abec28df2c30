/*
 * Draws a security's returns as lines of period and percentage. The foldable list first drops the
 * periods without a value and gives the rest to the single line, which can also be used alone.
 * Both take their data from props and hold no state of their own.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { getChangeColor } from '@components/kit/numbers';
import { TextDefault } from '@components/kit/text';
import { translateHistoricalChangeId } from '@components/kit/textHelpers';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { nonBreakingSpaces } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { Foldable } from '../Foldable';
import type { HistoricalChange } from '../store/keyFigures';

interface HistoricalChangeMobileProps {
  historicalChanges: readonly HistoricalChange[];
  style?: StyleProp<ViewStyle>;
}

/** The returns of a security over fixed periods. A period without one is left out. */
export function HistoricalChangeMobile({ historicalChanges, style }: HistoricalChangeMobileProps) {
  const { t } = useTranslation();
  // Tests for truth, so a return of exactly 0 is dropped like a missing one: of 2.5, 0 and
  // undefined only 2.5 gets a line.
  const shown = historicalChanges.filter(({ value }) => value);
  // With no line left the heading goes too, so nobody unfolds an empty list.
  if (shown.length === 0) return null;
  return (
    <Foldable label={t('portfolio.historic-profit')} style={style}>
      <View style={styles.list}>
        {shown.map((change) => (
          <HistoricalChangeSection key={change.id} {...change} />
        ))}
      </View>
    </Foldable>
  );
}

/**
 * Used by itself it may get no value. It then shows '- %' in the colour for 0, and so it does for
 * a value of 0. Inside the list above this case does not arise, as such periods are filtered out.
 */
export function HistoricalChangeSection({
  id,
  value,
  style,
}: HistoricalChange & { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  return (
    <FlexRow style={[styles.line, style]}>
      <TextDefault type="t3" color={Colors.gray70}>
        {translateHistoricalChangeId(id, t)}
      </TextDefault>
      <TextDefault type="h7" color={getChangeColor(value || 0)}>
        {value ? nonBreakingSpaces(formatFundProfit(value)) : '- %'}
      </TextDefault>
    </FlexRow>
  );
}

/**
 * `line` comes before the caller's style in the array, so a style passed in wins where both set
 * the same thing.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.PADDING, paddingVertical: Spacing.S8, ...SharedStyles.topBorder },
  line: { justifyContent: 'space-between', paddingVertical: Spacing.S8 },
});
