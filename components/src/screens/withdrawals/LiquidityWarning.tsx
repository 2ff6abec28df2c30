import { observer } from 'mobx-react-lite';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { WarningContainer } from '@components/kit/borderContainers';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { LiquidityPieContainer } from '@components/screens/liquidity/LiquidityPieContainer';
import { appStore } from '@core/stores/appStore';
import { enteredAmount, isFundSale, type WithdrawalFormValues } from './withdrawal';

/** A part stays free for what the market does until the sale. */
const SAFE_SHARE = 0.95;

/** Whether the withdrawal reaches into what can be redeemed only four times a year. */
export function isPartlyIlliquid({ amount, sellEverything }: WithdrawalFormValues): boolean {
  const { impactShare, discreationaryPortfolioMarketValue } = appStore;
  if (isFundSale() || impactShare === 0) return false;
  const liquid = (SAFE_SHARE * discreationaryPortfolioMarketValue * (100 - impactShare)) / 100;
  return sellEverything || liquid < enteredAmount(amount);
}

/** Follows the surrounding form as it is filled in. */
export const LiquidityWarning = observer(function LiquidityWarning() {
  const { t } = useTranslation();
  const values = useWatch() as WithdrawalFormValues;
  if (!isPartlyIlliquid(values)) return null;
  return (
    <WarningContainer style={{ marginBottom: Spacing.S24 }}>
      <TextDefault type="h5" accessibilityRole="header" style={{ marginBottom: Spacing.S16 }}>
        {t('withdraw.impact-withdraw-notification')}
      </TextDefault>
      <TextDefault style={{ marginBottom: Spacing.S16 }}>
        {t('withdraw.impact-withdraw-notification-2')}
      </TextDefault>
      <LiquidityPieContainer impactShare={Math.round(appStore.impactShare)} />
    </WarningContainer>
  );
});
