/*
 * Draws one row for a single purchase lot or for the sum of several: title and gain above,
 * quantity and purchase price below. The gain in euros is worked out by gainOf, while the
 * percentage is taken from the lot as it stands.
 */
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import { isPrivateEquity } from '@core/constants/assetClasses';
import { Colors, getChangeColor } from '@core/constants/Colors';
import { formatCurrency, formatQuantity } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { gainOf } from './totalLot';

interface PurchaseLotRowMobileProps {
  purchaseLot: PurchaseLot;
  title: string;
  /**
   * Rows bring their own top border, so a list needs this just for its last row.
   */
  borderBottom?: boolean;
}

const Separator = () => (
  <TextDefault type="t3" color={Colors.gray20}>
    {'  |  '}
  </TextDefault>
);

/** Commitments to private equity are counted in euros and priced in percent. */
function quantityTexts({ quantity, purchasePrice, securityTypeId }: PurchaseLot) {
  // A quantity of 5000 reads as an amount of money here and as a number of pieces otherwise. A
  // price of 0 or undefined skips the formatter and stays falsy, which makes the row drop both the
  // price and its separator.
  return isPrivateEquity(securityTypeId)
    ? [formatCurrency(quantity), purchasePrice && formatFundProfit(purchasePrice)]
    : [formatQuantity(quantity), purchasePrice && formatCurrency(purchasePrice)];
}

export function PurchaseLotRowMobile({ purchaseLot, title, borderBottom }: PurchaseLotRowMobileProps) {
  // When undefined, the whole gain is left out, percentage included. A gain of 0 is still shown,
  // because the check is against undefined.
  const changeEuro = gainOf(purchaseLot);
  const changePercent = purchaseLot.marketValueChangePercent ?? 0;
  const [quantity, price] = quantityTexts(purchaseLot);
  return (
    <View style={[styles.row, borderBottom && SharedStyles.bottomBorder]}>
      <FlexRow style={styles.line}>
        <TextDefault type="t2">{title}</TextDefault>
        {changeEuro !== undefined && (
          <TextDefault type="h7" color={getChangeColor(changeEuro)} style={styles.gain}>
            {formatCurrency(changeEuro)}
            <Separator />
            <TextDefault type="h7" color={getChangeColor(changePercent)}>
              {formatFundProfit(changePercent, true)}
            </TextDefault>
          </TextDefault>
        )}
      </FlexRow>
      <TextDefault type="t3" color={Colors.textSecondary}>
        {quantity}
        {price ? <Separator /> : null}
        {price || null}
      </TextDefault>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.S16, ...SharedStyles.topBorder },
  // A large gain goes whole into the next line.
  line: { flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacing.S8 },
  gain: { marginLeft: 'auto' },
});
