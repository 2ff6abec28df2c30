/*
 * Splits the final balance into what was paid in and what it has earned, and adds a badge when
 * there is a risk level to show. The amounts arrive computed; here they are only formatted.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextBold, TextSmall } from '@components/kit/text';
import { FontSize, SharedStyles, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { formatCurrencyWithoutCents } from '@core/helpers/formatNumbers';
import { formatPercentageTwoDecimal } from '@core/helpers/formatPercentages';

interface CalculatorFiguresProps {
  /**
   * Holds the market value as well once that is counted in: 10 000 € paid in and 20 000 € owned
   * make 30 000 €.
   */
  investedCapital: number;
  revenue: number;
  /**
   * A share such as 0.05, printed beside the profit label; `revenue` is not computed from it here.
   */
  expectedReturn: number;
  /** 0 when the customer has no strategy. */
  riskLevel: number;
}

/** What the final balance is made of. */
export function CalculatorFigures(props: CalculatorFiguresProps) {
  const { t } = useTranslation();
  // 0.05 becomes 5 and is written as `5,00`; the percent sign is added in the label.
  const percentage = formatPercentageTwoDecimal(100 * props.expectedReturn);
  return (
    <FlexRow style={styles.row}>
      <Figure label={t('app.calculator.saved-principal-title')} value={props.investedCapital} />
      <Figure label={`${t('app.calculator.for-profit')} (${percentage} %)`} value={props.revenue} />
      {props.riskLevel !== 0 && (
        <View>
          <TextSmall>{t('app.calculator.risklevel').toUpperCase()}</TextSmall>
          <View style={styles.badge}>
            <TextBold size={FontSize.S12} color={Colors.white}>
              {props.riskLevel}
            </TextBold>
          </View>
        </View>
      )}
    </FlexRow>
  );
}

/**
 * Both amounts go through it, so they keep the same look and leave out the cents.
 */
const Figure = ({ label, value }: { label: string; value: number }) => (
  <View>
    <TextSmall>{label}</TextSmall>
    <TextBold size={FontSize.S14}>{formatCurrencyWithoutCents(value)}</TextBold>
  </View>
);

/**
 * A radius of half the 24 makes the badge a circle. `rowGap` matters only once the figures wrap
 * onto a second line.
 */
const styles = StyleSheet.create({
  row: {
    flexWrap: 'wrap',
    columnGap: Spacing.S24,
    rowGap: Spacing.S8,
    paddingVertical: Spacing.S16,
    ...SharedStyles.bottomBorder,
  },
  badge: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary,
  },
});
