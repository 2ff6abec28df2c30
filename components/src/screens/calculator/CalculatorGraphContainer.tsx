/*
 * Turns the calculator's inputs into a forecast and lays out the result as a total, its parts and
 * a chart. `calculatorForecast` is called once per render and the total, the figures and both
 * areas use that one result, so they agree. No state is kept here: the switch reports to the
 * parent through `setIncludeMarketValue`, and the new props lead to the next forecast.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault, TextSmall } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { formatCurrencyWithoutCents } from '@core/helpers/formatNumbers';
import { CalculatorFigures } from './CalculatorFigures';
import { type CalculatorInputs, calculatorForecast } from './calculatorForecast';
import { CalculatorGraph } from './CalculatorGraph';
import { CalculatorSwitch } from './CalculatorSwitch';
import { CalculatorYears } from './CalculatorYears';
import { Co2Compensation } from './Co2Compensation';

/**
 * `investmentTime`, `expectedReturn`, `impactShare` and `marketValue` come from
 * `CalculatorInputs`, so the props can be passed to the forecast as they are.
 */
interface CalculatorGraphContainerProps extends CalculatorInputs {
  /**
   * 0 hides the badge in `CalculatorFigures`.
   */
  riskLevel: number;
  /**
   * When it is left out, the title row shows the calendar year alone.
   */
  age?: number;
  setIncludeMarketValue: (include: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** The result, in figures and as a chart. */
export function CalculatorGraphContainer(props: CalculatorGraphContainerProps) {
  const { investmentTime, expectedReturn, riskLevel, age, impactShare, marketValue } = props;
  const { t } = useTranslation();
  const { isWide } = useLayout();
  // Made anew on each render, without a memo, so it follows whichever input has changed.
  const forecast = calculatorForecast(props);

  // The switch stands here only in the narrow layout, since `CalculatorSliders` has it in the wide
  // one; with both conditions alike there would be two or none. The compensation takes a wide
  // layout, and both the kilos and the impact share have to be above 0.
  return (
    <BoxWithPadding
      title={t('app.calculator.estimatedyield')}
      titleRightComponent={<CalculatorYears investmentTime={investmentTime} age={age} />}
      style={props.style}
    >
      <FlexRow style={styles.total}>
        <View>
          <TextSmall>{t('app.calculator.total-title')}</TextSmall>
          <TextDefault type="h3">{formatCurrencyWithoutCents(forecast.finalBalance)}</TextDefault>
        </View>
        {isWide && forecast.co2Kilos > 0 && impactShare > 0 && <Co2Compensation kilos={forecast.co2Kilos} />}
      </FlexRow>
      <CalculatorFigures {...forecast} expectedReturn={expectedReturn} riskLevel={riskLevel} />
      <CalculatorGraph
        revenueTimeseries={forecast.revenueTimeseries}
        capitalTimeseries={forecast.investedCapitalTimeseries}
        style={{ marginTop: Spacing.S8 }}
      />
      <CalculatorSwitch
        visible={!isWide && marketValue > 0}
        value={props.includeMarketValue}
        onValueChange={props.setIncludeMarketValue}
        style={styles.switch}
      />
    </BoxWithPadding>
  );
}

const styles = StyleSheet.create({
  total: { justifyContent: 'space-between', paddingVertical: Spacing.S16, ...SharedStyles.bottomBorder },
  switch: { marginTop: Spacing.S16, paddingTop: Spacing.S16, ...SharedStyles.topBorder },
});
