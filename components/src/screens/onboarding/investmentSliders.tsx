import { observer } from 'mobx-react-lite';
import { runInAction } from 'mobx';
import { useTranslation } from 'react-i18next';
import { LabelValueWithMargin } from '@components/kit/labelValues';
import { UiSlider } from '@components/kit/sliders';
import { Spacing } from '@components/kit/tokens';
import { monthlyLadder, oneOffLadder, valueFromPosition } from '@components/screens/calculator/amountLadders';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { questionStore } from '@core/stores/questionStore';

interface InvestmentSliderProps {
  label: string;
  ladder: readonly number[];
  amount: number;
  onChange: (amount: number) => void;
}

/** An amount that is no step of the ladder stands at its lower end. */
const InvestmentSlider = ({ label, ladder, amount, onChange }: InvestmentSliderProps) => (
  <>
    <LabelValueWithMargin
      labelComponent="bold"
      label={label}
      value={formatCurrency(amount)}
      containerStyle={{ marginVertical: Spacing.S8 }}
    />
    <UiSlider
      aria-label={label}
      aria-valuetext={formatCurrency(amount)}
      min={0}
      max={ladder.length - 1}
      step={1}
      initialValue={ladder.indexOf(amount)}
      onChange={(position) => onChange(valueFromPosition(ladder, position))}
    />
  </>
);

/** What a new customer would invest at the start. */
export const InitialInvestmentSlider = observer(function InitialInvestmentSlider() {
  const { t } = useTranslation();
  return (
    <InvestmentSlider
      label={t('app.calculator.oneoffinvestment')}
      ladder={oneOffLadder}
      amount={questionStore.initialInvestment}
      onChange={(amount) => runInAction(() => (questionStore.initialInvestment = amount))}
    />
  );
});

/** What a new customer would invest each month. */
export const MonthlyInvestmentSlider = observer(function MonthlyInvestmentSlider() {
  const { t } = useTranslation();
  return (
    <InvestmentSlider
      label={t('app.calculator.monthlyinvestment')}
      ladder={monthlyLadder}
      amount={questionStore.monthlyInvestment}
      onChange={(amount) => runInAction(() => (questionStore.monthlyInvestment = amount))}
    />
  );
});
