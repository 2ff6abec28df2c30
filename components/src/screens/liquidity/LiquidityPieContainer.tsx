/*
 * Draws a two-part pie beside a legend that explains both parts, all from a single percentage. The
 * container hands impactShare to the pie and works out the same two shares for the legend lines,
 * so both sides have to keep 100 - impactShare with the primary colour and impactShare with the
 * gray one. Shares are neither rounded nor clamped here: callers pass a number from 0 to 100.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { PercentagePie } from '@components/screens/proposal/PercentagePie';
import { Colors } from '@core/constants/Colors';

interface LiquidityPieProps {
  /** In percent. */
  impactShare: number;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The order of data has to match colorScale. With impactShare 30 the primary slice gets 70 and the
 * gray one 30. Screen readers skip the drawing, since the legend gives the same shares as text.
 */
const LiquidityPie = ({ impactShare, size = 120, style }: LiquidityPieProps) => (
  <View aria-hidden style={[{ width: size, height: size }, style]}>
    <Svg width={size} height={size}>
      <PercentagePie
        size={size}
        pieRadius={size / 2}
        borderSize={12}
        colorScale={[Colors.primary, Colors.gray30]}
        data={[{ y: 100 - impactShare }, { y: impactShare }]}
      />
    </Svg>
  </View>
);

interface LegendLineProps {
  color: string;
  share: number;
  children: string;
}

/**
 * The dot ties a line to its slice, so color has to be the one that the pie uses for that share.
 */
function LegendLine({ color, share, children }: LegendLineProps) {
  const { isWide } = useLayout();
  const type = isWide ? 't2' : 't3';
  return (
    <View>
      <FlexRow style={styles.share}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <TextDefault type={type}>{`esim. ${share} %`}</TextDefault>
      </FlexRow>
      <TextDefault type={type}>{children}</TextDefault>
    </View>
  );
}

/** How much of an impact portfolio can be redeemed at once, and how much only every three months. */
export function LiquidityPieContainer({ impactShare }: { impactShare: number }) {
  const { t } = useTranslation();
  return (
    <FlexRow>
      <View style={[styles.half, styles.pieSide]}>
        <LiquidityPie impactShare={impactShare} style={styles.pie} />
      </View>
      <View style={[styles.half, styles.legend]}>
        <LegendLine color={Colors.primary} share={100 - impactShare}>
          {t('questions.liquidity-info')}
        </LegendLine>
        <LegendLine color={Colors.gray30} share={impactShare}>
          {t('questions.liquidity-pie-text')}
        </LegendLine>
      </View>
    </FlexRow>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, justifyContent: 'center' },
  pieSide: {
    alignItems: 'center',
    paddingHorizontal: Spacing.S24,
    borderRightWidth: 1,
    borderRightColor: Colors.border,
  },
  pie: { marginVertical: Spacing.S24 },
  legend: { paddingLeft: Spacing.S24, rowGap: Spacing.S8 },
  share: { alignItems: 'center' },
  dot: { width: 16, height: 6, borderRadius: 3, marginRight: Spacing.S8 },
});
