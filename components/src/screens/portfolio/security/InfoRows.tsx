/*
 * Shows the link to a security's document and its latest price, folded away in one form and side
 * by side in the other. Both forms take the same props, and the link and the price each decide for
 * themselves whether to appear.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { formatCurrency } from '@core/helpers/formatNumbers';
import { formatFundProfit } from '@core/helpers/formatPercentages';
import { Foldable } from '../Foldable';
import { PdfLink } from './PdfLink';

interface MarketPriceProps {
  marketPrice?: number;
  style?: StyleProp<TextStyle>;
  /** Priced in percent. */
  privateEquity?: boolean;
}

/**
 * Leaves out the price's text style, as the rows do not offer it; the remaining price props pass
 * straight through to `MarketPrice`.
 */
interface InfoRowProps extends Omit<MarketPriceProps, 'style'> {
  pdfUrl?: string;
}

export function MarketPrice({ marketPrice, style, privateEquity }: MarketPriceProps) {
  const { t } = useTranslation();
  // A price of 0 is treated like a missing one and shows nothing.
  if (!marketPrice) return null;
  // The flag changes only the format, percent in place of currency; the number itself is not
  // converted.
  const price = privateEquity ? formatFundProfit(marketPrice) : formatCurrency(marketPrice);
  return (
    <TextDefault type="t3" style={style}>
      {`${t('portfolio.latest-price')} ${price}`}
    </TextDefault>
  );
}

/**
 * The foldable heading is drawn even when neither document nor price is there, since those checks
 * are made inside the children.
 */
export function InfoRowMobile({ pdfUrl, ...price }: InfoRowProps) {
  const { t } = useTranslation();
  return (
    <Foldable label={t('portfolio.report-more')}>
      <View style={styles.unfolded}>
        <PdfLink pdfUrl={pdfUrl} style={{ marginBottom: Spacing.S8 }} />
        <MarketPrice {...price} />
      </View>
    </Foldable>
  );
}

/**
 * Keeps its gap on the link instead of the row, so a missing link leaves no space before the
 * price.
 */
export const InfoRowDesktop = ({ pdfUrl, ...price }: InfoRowProps) => (
  <FlexRow style={styles.row}>
    <PdfLink pdfUrl={pdfUrl} style={{ marginRight: Spacing.S24 }} />
    <MarketPrice {...price} />
  </FlexRow>
);

const styles = StyleSheet.create({
  unfolded: { paddingHorizontal: Spacing.PADDING, paddingBottom: Spacing.S16 },
  row: {
    alignItems: 'center',
    paddingHorizontal: Spacing.PADDING,
    paddingVertical: Spacing.S16,
    ...SharedStyles.bottomBorder,
  },
});
