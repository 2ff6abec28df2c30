/*
 * Draws an asset class on top of its picture: title and market value on one side, a pie of the
 * weights on the other. It keeps no state, and its figures come in as props. The change in value
 * appears beside the market value when there is one, drawn by a small helper with an arrow.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { IconArrowDownSlim, IconArrowUpSlim } from '@components/icons/ArrowIcons';
import { BackgroundPicture } from '@components/kit/backgroundPicture';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { PercentagePieWithNumber } from '@components/screens/proposal/PercentagePieWithNumber';
import { Colors } from '@core/constants/Colors';
import { formatCurrency, formatNumberWithPrefix } from '@core/helpers/formatNumbers';

interface AssetDetailBoxProps {
  title: string;
  image: ImageSourcePropType;
  /** The shares of all asset classes. */
  weights: readonly number[];
  /** The share of this one. */
  weight: number;
  marketValue: number;
  /**
   * Already in percent, not a fraction: it is printed with a % sign and not multiplied. Both
   * undefined and 0 leave the change out, and the explicit null keeps a bare 0 from being
   * rendered, which React Native does not accept outside a text.
   */
  marketValueChangePercentage?: number;
  /** A lower box that a table joins from below. */
  boxType?: 'special';
}

/** An asset class at a glance, on its picture. */
export const AssetDetailBox = ({
  title,
  image,
  weights,
  weight,
  marketValue,
  marketValueChangePercentage,
  boxType,
}: AssetDetailBoxProps) => (
  <BackgroundPicture
    source={image}
    resizeMode="cover"
    style={[styles.box, boxType === 'special' && styles.joined]}
    imageStyle={styles.picture}
  >
    <View style={styles.texts}>
      <TextDefault type="h4" color={Colors.white} numberOfLines={2}>
        {title}
      </TextDefault>
      <FlexRow style={styles.figures}>
        <TextDefault type="t2" color={Colors.white} style={styles.value}>
          {formatCurrency(marketValue)}
        </TextDefault>
        {marketValueChangePercentage ? <Change percentage={marketValueChangePercentage} /> : null}
      </FlexRow>
    </View>
    <PercentagePieWithNumber percentages={weights} percentage={weight} theme="white" />
  </BackgroundPicture>
);

/**
 * Gets no zero, because the box leaves the change out then. Whatever is not above 0 is therefore a
 * fall, and the arrow down is right for it.
 */
function Change({ percentage }: { percentage: number }) {
  const Arrow = percentage > 0 ? IconArrowUpSlim : IconArrowDownSlim;
  return (
    <FlexRow style={styles.change}>
      <TextDefault type="t3" color={Colors.white} style={styles.percentage}>
        {`${formatNumberWithPrefix(percentage)} %`}
      </TextDefault>
      <Arrow color={Colors.white} />
    </FlexRow>
  );
}

/**
 * In a box 400 wide the picture is still 840, and `overflow` clips the rest along with the rounded
 * corners. `joined` follows `box` in the style array, so its height of 100 replaces 135 and its
 * lower corners become square. The texts may shrink to leave room for the pie, and the change
 * wraps below the value when both do not fit on one line.
 */
const styles = StyleSheet.create({
  box: {
    height: 135,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.S24,
    borderRadius: BorderRadius.default,
    overflow: 'hidden',
    backgroundColor: Colors.imageBackground,
  },
  // Its own width, or that of a wider box: its calm left part keeps the white letters readable.
  picture: { minWidth: 840 },
  joined: { height: 100, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  texts: { flexShrink: 1, marginRight: Spacing.S16 },
  figures: { alignItems: 'center', flexWrap: 'wrap', columnGap: Spacing.S8 },
  value: { letterSpacing: 0.1 },
  change: { alignItems: 'center' },
  percentage: { letterSpacing: -0.8, marginRight: Spacing.S4 },
});
