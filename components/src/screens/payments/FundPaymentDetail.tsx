/*
 * Lists the fund's name, the sum and, where there is one, the subscription fee of an order. The
 * amounts come from the caller, and only the name is looked up here through `useFund`. Until a
 * fund is found the component renders nothing.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Box, boxPadding } from '@components/kit/boxes';
import { LabelValue } from '@components/kit/labelValues';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { useFund } from '@components/screens/funds/useFund';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';

interface FundPaymentDetailProps {
  fundId?: string;
  investment: number;
  /** In percent. */
  fee: number;
  /**
   * An amount of money, shown as currency, whereas `fee` is the rate in the label. The row needs
   * both: a fee of 1 with an estimate of 0 shows none. The `!!` keeps a bare 0 from being rendered
   * outside a text element, which React Native rejects.
   */
  feeValueEstimate: number;
  style?: StyleProp<ViewStyle>;
}

/** What a fund order costs. The payment goes on without it when the fund cannot be looked up. */
export function FundPaymentDetail({
  fundId,
  investment,
  fee,
  feeValueEstimate,
  style,
}: FundPaymentDetailProps) {
  const { t } = useTranslation();
  // An empty id is turned into undefined, so `useFund` sees one form of "no fund".
  const { fund } = useFund(fundId || undefined);
  if (!fund) return null;
  return (
    <Box style={[styles.box, style]}>
      <TextDefault type="h5" accessibilityRole="header">
        {t('steps.payment')}
      </TextDefault>
      <LabelValue containerStyle={styles.row} label={t('invest.payment-target')} value={fund.name} />
      <LabelValue containerStyle={styles.row} label={t('steps.sum')} value={formatCurrency(investment)} />
      {!!fee && !!feeValueEstimate && (
        <LabelValue
          containerStyle={styles.row}
          label={`${t('fund.subscriptionfee')} (${formatFundProfit(fee)})`}
          value={formatCurrency(feeValueEstimate)}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { padding: boxPadding },
  row: { paddingVertical: Spacing.S16, columnGap: Spacing.S16, ...SharedStyles.bottomBorder },
});
