/*
 * Holds the inputs of the savings calculator and hands them to its two halves. The sliders write
 * them through the setters, the change renders this component again, and the graph container makes
 * its forecast from the same values. Strategy, market value and age are read from `appStore`
 * inside an observer, so that observable changes there redraw the result too. What is entered here
 * stays in local state and is not written to the store.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { appStore } from '@core/stores/appStore';
import { CalculatorGraphContainer } from './CalculatorGraphContainer';
import { CalculatorSliders } from './CalculatorSliders';

/**
 * A share, not a percentage: 0.05 is shown as 5,00 %. It also replaces an expected return of 0,
 * because the fallback uses `||`.
 */
const USUAL_RETURN = 0.05;

interface CalculatorContentProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Shows how savings could grow with the customer's own strategy. */
export const CalculatorContent = observer(function CalculatorContent({
  containerStyle,
}: CalculatorContentProps) {
  const { t } = useTranslation();
  const { isWide } = useLayout();
  // In euros. 100 is a step of `monthlyLadder`, so the slider starts exactly on it.
  const [monthlyInvestment, setMonthlyInvestment] = useState(100);
  const [initialInvestment, setInitialInvestment] = useState(0);
  // In years, within the 1 to 50 that the slider allows.
  const [investmentTime, setInvestmentTime] = useState(20);
  const [includeMarketValue, setIncludeMarketValue] = useState(false);

  const strategy = appStore.getCurrentStrategy;
  // Spread into both children, so the sliders and the forecast can't differ. The setter of the
  // switch is here too, since the switch stands in one child or the other, depending on the width.
  const inputs = {
    monthlyInvestment,
    initialInvestment,
    investmentTime,
    includeMarketValue,
    setIncludeMarketValue,
    marketValue: appStore.portfolioMarketValue,
  };

  // Without a strategy the risk level and the impact share are 0, which hides the badge and the
  // compensation. The share is multiplied by 100 on its way down.
  return (
    <View style={containerStyle}>
      <View style={isWide && styles.sideBySide}>
        <CalculatorSliders
          {...inputs}
          setMonthlyInvestment={setMonthlyInvestment}
          setInitialInvestment={setInitialInvestment}
          setInvestmentTime={setInvestmentTime}
        />
        <CalculatorGraphContainer
          {...inputs}
          expectedReturn={strategy?.expectedReturn || USUAL_RETURN}
          riskLevel={strategy?.riskLevel ?? 0}
          impactShare={100 * (strategy?.impactShare ?? 0)}
          age={appStore.customerAge}
          isPrivateEquity={appStore.isPrivateCustomer}
          actualizedCo2Kilos={appStore.customerCo2Actualized}
          style={isWide ? styles.besideSliders : styles.belowSliders}
        />
      </View>
      <View style={styles.disclaimer}>
        <TextDefault type="t5" style={{ textTransform: 'none' }}>
          {t('app.savingsplantooltip')}
        </TextDefault>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  sideBySide: { flexDirection: 'row' },
  besideSliders: { flex: 1, marginLeft: Spacing.S24 },
  belowSliders: { marginTop: Spacing.S16 },
  disclaimer: { marginTop: Spacing.S32, paddingTop: Spacing.S16, ...SharedStyles.topBorder },
});
