/*
 * Shows the inputs of the calculator: two amounts, a number of years and, in the wide layout, the
 * switch for the market value. The values come in as props and each change goes straight to a
 * setter of the parent, so nothing is kept here. The amounts use ladders because their steps grow
 * with the amount, while the years are evenly spaced and go to `UiSlider` directly.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { LabelValue } from '@components/kit/labelValues';
import { Divider } from '@components/kit/layoutPieces';
import { UiSlider } from '@components/kit/sliders';
import { Spacing } from '@components/kit/tokens';
import { monthlyLadder, oneOffLadder } from './amountLadders';
import { AmountSlider } from './AmountSlider';
import { CalculatorSwitch } from './CalculatorSwitch';

interface CalculatorSlidersProps {
  /**
   * In euros, up to 5000. The slider counts positions: 100 is at position 10, after the ten steps
   * from 0 to 90.
   */
  monthlyInvestment: number;
  setMonthlyInvestment: (euros: number) => void;
  /**
   * In euros, up to 500 000. A step is 100 at the low end and 100 000 at the high one; 10 000 is
   * at position 19.
   */
  initialInvestment: number;
  setInitialInvestment: (euros: number) => void;
  /**
   * Whole years from 1 to 50, so the slider can't ask for a forecast over no time at all.
   */
  investmentTime: number;
  setInvestmentTime: (years: number) => void;
  includeMarketValue: boolean;
  setIncludeMarketValue: (include: boolean) => void;
  /**
   * At 0 there is nothing to count in, and the switch stays hidden.
   */
  marketValue: number;
}

/** What the customer would save, and for how long. */
export function CalculatorSliders(props: CalculatorSlidersProps) {
  const { t } = useTranslation();
  const { isWide } = useLayout();
  // The horizon's label and value are given twice, because the slider has to announce by itself
  // what `LabelValue` only shows above it.
  return (
    <BoxWithPadding
      title={t('app.calculator.headerquestion')}
      titleStyle={{ marginBottom: Spacing.S16 }}
      style={isWide && { flex: 1 }}
    >
      <AmountSlider
        label={t('app.calculator.monthlyinvestment')}
        ladder={monthlyLadder}
        amount={props.monthlyInvestment}
        onChange={props.setMonthlyInvestment}
      />
      <AmountSlider
        label={t('app.calculator.oneoffinvestment')}
        ladder={oneOffLadder}
        amount={props.initialInvestment}
        onChange={props.setInitialInvestment}
      />
      <LabelValue label={t('app.calculator.investmenthorizon')} value={`${props.investmentTime} v`} />
      <UiSlider
        aria-label={t('app.calculator.investmenthorizon')}
        aria-valuetext={`${props.investmentTime} v`}
        min={1}
        max={50}
        step={1}
        initialValue={props.investmentTime}
        onChange={props.setInvestmentTime}
      />
      {isWide && (
        <View>
          <Divider style={{ marginVertical: Spacing.S32 }} />
          <CalculatorSwitch
            visible={props.marketValue > 0}
            value={props.includeMarketValue}
            onValueChange={props.setIncludeMarketValue}
          />
        </View>
      )}
    </BoxWithPadding>
  );
}
