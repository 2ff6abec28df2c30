import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { useLayout } from '@components/kit/layout';
import { LabelValue } from '@components/kit/labelValues';
import { Divider } from '@components/kit/layoutPieces';
import { UiSlider } from '@components/kit/sliders';
import { Spacing } from '@components/kit/tokens';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { monthlyLadder, oneOffLadder, positionFromValue, valueFromPosition } from './amountLadders';
import { CalculatorSwitch } from './CalculatorSwitch';

interface CalculatorSlidersProps {
  monthlyInvestment: number;
  setMonthlyInvestment: (euros: number) => void;
  initialInvestment: number;
  setInitialInvestment: (euros: number) => void;
  investmentTime: number;
  setInvestmentTime: (years: number) => void;
  includeMarketValue: boolean;
  setIncludeMarketValue: (include: boolean) => void;
  marketValue: number;
}

/** What the customer would save, and for how long. */
export function CalculatorSliders(props: CalculatorSlidersProps) {
  const { t } = useTranslation();
  const { isWide } = useLayout();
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

interface AmountSliderProps {
  label: string;
  ladder: readonly number[];
  amount: number;
  onChange: (amount: number) => void;
}

const AmountSlider = ({ label, ladder, amount, onChange }: AmountSliderProps) => (
  <>
    <LabelValue label={label} value={formatCurrency(amount)} />
    <UiSlider
      aria-label={label}
      aria-valuetext={formatCurrency(amount)}
      min={0}
      max={ladder.length - 1}
      step={1}
      initialValue={positionFromValue(ladder, amount)}
      onChange={(position) => onChange(valueFromPosition(ladder, position))}
    />
  </>
);
