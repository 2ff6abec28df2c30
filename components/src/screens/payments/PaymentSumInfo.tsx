/*
 * Shows the heading of a deposit and its sum as currency, and during onboarding also the kind of
 * portfolio and the risk level. Title and sum come in as props, while the portfolio facts are read
 * from the shared store inside an observer, so a change there redraws the block.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Box } from '@components/kit/boxes';
import { ValueLabel } from '@components/kit/labelValues';
import { Paragraph, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { formatCurrency } from '@core/helpers/formatNumbers';
import type { TextKey } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';

interface PaymentSumInfoProps {
  title: TextKey;
  sum: number;
  /** A new customer also sees what the money goes into. */
  isOnboarding?: boolean;
}

/** The sum of the deposit in progress. */
export const PaymentSumInfo = observer(function PaymentSumInfo({
  title,
  sum,
  isOnboarding,
}: PaymentSumInfoProps) {
  const { t } = useTranslation();
  // The risk level is compared with 0 before it is rounded: exactly 0 marks the row as hidden,
  // while 0.4 would show as 0 and 3.6 as 4.
  const { hasImpactStrategy, riskLevel } = appStore;
  return (
    <>
      <Title>{t(title)}</Title>
      <Paragraph>{t('invest.making-invest')}</Paragraph>
      <Box style={{ marginBottom: Spacing.S24 }}>
        <ValueLabel label={t('steps.sum')} value={formatCurrency(sum)} />
        {isOnboarding && (
          <>
            <ValueLabel
              label={t('portfolio.text')}
              value={hasImpactStrategy ? t('menu.impact') : t('profile.contractSection.etf')}
            />
            <ValueLabel
              label={t('app.calculator.risklevel')}
              value={Math.round(riskLevel)}
              hidden={riskLevel === 0}
            />
          </>
        )}
      </Box>
    </>
  );
});
