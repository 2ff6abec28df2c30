/*
 * Ties two amount sliders to questionStore, one for the starting sum and one for the monthly sum.
 * Each observer reads its amount from the store and writes changes straight back, so other
 * observers of the same sum follow along. The sliders differ in their label, their ladder and the
 * field they write.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Spacing } from '@components/kit/tokens';
import { monthlyLadder, oneOffLadder } from '@components/screens/calculator/amountLadders';
import { AmountSlider } from '@components/screens/calculator/AmountSlider';
import { questionStore } from '@core/stores/questionStore';

/**
 * Without "as const" the value 'bold' would widen to string and no longer fit a prop that takes
 * only certain words.
 */
const labelLook = { labelComponent: 'bold', containerStyle: { marginVertical: Spacing.S8 } } as const;

/** What a new customer would invest at the start. */
export const InitialInvestmentSlider = observer(function InitialInvestmentSlider() {
  const { t } = useTranslation();
  return (
    <AmountSlider
      {...labelLook}
      label={t('app.calculator.oneoffinvestment')}
      ladder={oneOffLadder}
      amount={questionStore.initialInvestment}
      onChange={(amount) => {
        // SmallPlanRemark watches this field, so it comes and goes while the slider moves.
        questionStore.initialInvestment = amount;
      }}
    />
  );
});

/** What a new customer would invest each month. */
export const MonthlyInvestmentSlider = observer(function MonthlyInvestmentSlider() {
  const { t } = useTranslation();
  return (
    <AmountSlider
      {...labelLook}
      label={t('app.calculator.monthlyinvestment')}
      ladder={monthlyLadder}
      amount={questionStore.monthlyInvestment}
      onChange={(amount) => {
        questionStore.monthlyInvestment = amount;
      }}
    />
  );
});
