/*
 * Draws a ring of the shares of the asset classes and under it a legend with one line for each
 * class. Both are made from the same assetClasses array in the same order. The number of classes
 * sets the size of the ring, and the id of a class sets the colour of its dot in the legend.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { PercentagePieAsset } from '@components/screens/proposal/PercentagePieAsset';
import type { AssetClass, Portfolio } from '@core/backend/reports/portfolio';
import { Colors } from '@core/constants/Colors';
import { formatCurrencyNoDecimal } from '@core/helpers/formatNumbers';
import { toFullPercentageText } from '@core/helpers/formatPercentages';
import { translateText } from '@core/language/translation';
import { assetClassColor } from './shares';

/** A longer legend takes its room from the ring. */
const sizeByClassCount: Readonly<Record<number, number | undefined>> = {
  1: 192,
  2: 192,
  3: 169,
  4: 146,
  5: 123,
  6: 100,
};

/** How the portfolio is divided between asset classes. */
export function PortfolioPie({ portfolio: { assetClasses } }: { portfolio: Portfolio }) {
  // Draws the names again when the language changes.
  useTranslation();
  // From two classes on, each further one takes 23 from the ring: three give 169 and four give
  // 146. With no class, or more than six, the table yields undefined and PercentagePieAsset gets
  // no size from here.
  return (
    <BoxWithPadding>
      <PercentagePieAsset
        size={sizeByClassCount[assetClasses.length]}
        assetClasses={assetClasses.map(({ id, percentageOfTotal }) => ({
          id,
          percentage: percentageOfTotal,
        }))}
        style={styles.pie}
      />
      {assetClasses.map((assetClass) => (
        <LegendLine key={assetClass.id} {...assetClass} />
      ))}
    </BoxWithPadding>
  );
}

/**
 * A class that makes up the whole portfolio shows no share, while with 62 and 38 both lines do.
 * The name is translated by a plain call that does not subscribe to the language, so this line
 * relies on PortfolioPie to draw it again.
 */
const LegendLine = ({ id, name, marketValue, percentageOfTotal }: AssetClass) => (
  <FlexRow style={styles.line}>
    <View style={[styles.dot, { backgroundColor: assetClassColor(id) }]} />
    <TextDefault type="t2" numberOfLines={1} style={styles.name}>
      {translateText(name)}
    </TextDefault>
    <TextDefault type="t2" style={styles.value}>
      {formatCurrencyNoDecimal(marketValue)}
    </TextDefault>
    {percentageOfTotal < 100 && (
      <TextDefault
        type="t2"
        style={styles.share}
      >{`${toFullPercentageText(percentageOfTotal)} %`}</TextDefault>
    )}
  </FlexRow>
);

/**
 * The fixed width of the share keeps the dividers of all lines under each other, however many
 * digits they have. The name takes the room that is left and is cut to one line.
 */
const styles = StyleSheet.create({
  pie: { alignSelf: 'center', marginBottom: Spacing.S24 },
  line: { alignItems: 'center', paddingVertical: Spacing.S4 },
  dot: { width: 10, height: 10, borderRadius: 5, marginRight: Spacing.S8 },
  name: { flex: 1, marginRight: Spacing.S4 },
  value: { textAlign: 'right' },
  share: {
    width: 48,
    marginLeft: Spacing.S8,
    textAlign: 'right',
    borderLeftWidth: 1,
    borderLeftColor: Colors.border,
  },
});
