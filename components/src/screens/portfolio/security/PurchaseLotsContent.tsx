/*
 * Lays out the detail view of one security: a chart if there is an index, the fund breakdown for
 * an own fund, and then a box with the purchase lots. The data comes in through the props, apart
 * from the fund lookup, which is made here from the ticker.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { useFund } from '@components/screens/funds/useFund';
import type { CombinedIndex } from '@core/backend/reports/combinedIndex';
import type { AssetClassItem } from '@core/backend/reports/portfolio';
import type { PurchaseLot } from '@core/backend/reports/purchaseLots';
import { Colors } from '@core/constants/Colors';
import { FundPieContainerNoLoad } from '../fundHoldings/FundPieContainerNoLoad';
import { PickerClosingArea } from '../chart/PickerClosingArea';
import { PurchaseLotChart } from './PurchaseLotChart';
import { PurchaseLotDetailMobile } from './PurchaseLotDetailMobile';

interface PurchaseLotsContentProps {
  purchaseLots: readonly PurchaseLot[];
  /**
   * When absent, the chart is left out and the lots still appear.
   */
  combinedIndex?: CombinedIndex;
  /**
   * Supplies the ticker for the fund lookup and the flag that decides whether the breakdown is
   * shown; the chart receives it too.
   */
  assetClassItem: AssetClassItem;
  token?: string;
}

/** Everything about one security that the customer holds. */
export function PurchaseLotsContent({
  purchaseLots,
  combinedIndex,
  assetClassItem,
  token,
}: PurchaseLotsContentProps) {
  const { t } = useTranslation();
  // Hooks must run in the same order on each render, so this one is called even when the security
  // is not an own fund and the result goes unused.
  const fundLookup = useFund(assetClassItem.ticker);
  return (
    <PickerClosingArea style={styles.content}>
      {combinedIndex && (
        <PurchaseLotChart
          combinedIndex={combinedIndex}
          assetClassItem={assetClassItem}
          token={token}
          style={styles.section}
        />
      )}
      {assetClassItem.ownFund && <FundPieContainerNoLoad {...fundLookup} containerStyle={styles.section} />}
      <Box style={styles.lots}>
        <FlexRow style={styles.heading}>
          <TextDefault type="h5">{t('portfolio.purchaselots')}</TextDefault>
          <TextDefault type="t3" color={Colors.textSecondary}>
            {t('portfolio.value-change')}
          </TextDefault>
        </FlexRow>
        <PurchaseLotDetailMobile purchaseLots={purchaseLots} />
      </Box>
    </PickerClosingArea>
  );
}

/**
 * The chart and the breakdown carry their own bottom margin, so leaving either out leaves no gap
 * behind.
 */
const styles = StyleSheet.create({
  content: { padding: Spacing.PADDING },
  section: { marginBottom: Spacing.S24 },
  lots: { paddingHorizontal: Spacing.PADDING },
  heading: { justifyContent: 'space-between', alignItems: 'baseline', paddingVertical: Spacing.S16 },
});
