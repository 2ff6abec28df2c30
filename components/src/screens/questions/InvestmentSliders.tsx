import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { monthlyLadder, oneOffLadder } from '@components/screens/calculator/amountLadders';
import { AmountSlider } from '@components/screens/calculator/AmountSlider';
import { Colors } from '@core/constants/Colors';
import { questionStore } from '@core/stores/questionStore';

const SMALLEST_INVESTED_SUM = 1000;
const labelLook = { labelComponent: 'bold', containerStyle: { marginVertical: Spacing.S8 } } as const;

/** The sum that a new customer plans to begin with. */
export const InitialInvestmentSlider = observer(function InitialInvestmentSlider() {
  const { t } = useTranslation();
  return (
    <AmountSlider
      {...labelLook}
      label={t('app.calculator.oneoffinvestment')}
      ladder={oneOffLadder}
      amount={questionStore.initialInvestment}
      onChange={(euros) => {
        questionStore.initialInvestment = euros;
      }}
    />
  );
});

/** The sum that a new customer plans to add each month. */
export const MonthlyInvestmentSlider = observer(function MonthlyInvestmentSlider() {
  const { t } = useTranslation();
  return (
    <AmountSlider
      {...labelLook}
      label={t('app.calculator.monthlyinvestment')}
      ladder={monthlyLadder}
      amount={questionStore.monthlyInvestment}
      onChange={(euros) => {
        questionStore.monthlyInvestment = euros;
      }}
    />
  );
});

/** Says from which sum on the plan is invested, while the planned one is smaller. */
export const SmallInvestmentRemark = observer(function SmallInvestmentRemark() {
  const { t } = useTranslation();
  if (questionStore.initialInvestment >= SMALLEST_INVESTED_SUM) return null;
  return (
    <Paragraph color={Colors.error} style={{ marginTop: Spacing.S24 }}>
      {t('invest.invest-remark')}
    </Paragraph>
  );
});
