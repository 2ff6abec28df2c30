/*
 * Shows the asset classes of a fund as a legend beside a pie. Both are drawn from the same list,
 * and the legend keeps the order it is given: nothing is sorted, summed or rounded to a total
 * here.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { assetClassColor } from '@components/screens/portfolio/shares';
import { PercentagePieAsset } from '@components/screens/proposal/PercentagePieAsset';
import { ASSET_CLASS_ID_CASH, nameForAssetClassId } from '@core/constants/assetClasses';
import { formatPercentageTwoDecimal } from '@core/helpers/formatPercentages';
import { translateText } from '@core/language/translation';

interface AssetClassDistributionProps {
  /**
   * The id is the React key, picks the colour of the dot and leads to the name, so it may occur
   * only once in the list.
   */
  namePercentages: readonly { id: string; percentage: number }[];
}

/** A fund's cash has a name of its own. */
const nameKey = (id: string) => (id === ASSET_CLASS_ID_CASH ? 'fund.cash' : nameForAssetClassId(id));

export function AssetClassDistribution({ namePercentages }: AssetClassDistributionProps) {
  // The result is not needed, but the hook is: translateText is called apart from it, and without
  // the hook a change of language would not by itself redraw the legend.
  useTranslation();
  return (
    <FlexRow style={styles.row}>
      <View style={styles.legend}>
        {namePercentages.map(({ id, percentage }) => (
          <FlexRow key={id} style={{ marginBottom: 5 }}>
            <View style={[styles.dot, { backgroundColor: assetClassColor(id) }]} />
            <TextDefault type="t3" style={styles.legend}>
              {`${formatPercentageTwoDecimal(percentage)} %   ${translateText(nameKey(id))}`}
            </TextDefault>
          </FlexRow>
        ))}
      </View>
      <PercentagePieAsset assetClasses={namePercentages} borderWidth={8} />
    </FlexRow>
  );
}

/**
 * legend serves twice: it gives the column the width left by the pie, and the text the width left
 * by the dot.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: Spacing.S16 },
  legend: { flex: 1 },
  dot: { width: 10, height: 10, borderRadius: 5, marginTop: 5, marginRight: 12 },
});
