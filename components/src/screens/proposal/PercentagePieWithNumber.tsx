/*
 * Draws a ring of shares with one of them written in the middle. The shares are sorted and rounded
 * for `PercentagePie`, and the text lies over the drawing in a view that fills the same square.
 * The theme sets the colour of the text and whether a slice stands out.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { TextDefault } from '@components/kit/text';
import { Colors } from '@core/constants/Colors';
import { toFullPercentage, toFullPercentageText } from '@core/helpers/formatPercentages';
import { PercentagePie } from './PercentagePie';

const textColors = { primary: Colors.white40, ghost: Colors.white70, white: Colors.white } as const;

interface PercentagePieWithNumberProps {
  percentages: readonly number[];
  /** The share that is marked in the ring and written in its middle. */
  percentage: number;
  theme?: keyof typeof textColors;
  size?: number;
  borderWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** One share among all, for dark grounds. */
export function PercentagePieWithNumber({
  percentages,
  percentage,
  theme = 'primary',
  size = 68,
  borderWidth = size / 17,
  style,
}: PercentagePieWithNumberProps) {
  // Sorting changes an array in place, so a copy keeps the caller's list as it was. The largest
  // share comes first in the ring.
  const shares = [...percentages].sort((a, b) => b - a);
  // Compared before rounding, so `percentage` must be the very number from the list; equal shares
  // are marked alike. In the other themes all slices have one colour.
  const isMarked = (share: number) => theme === 'white' && share === percentage;
  return (
    <View style={[{ width: size, height: size }, style]}>
      <Svg width={size} height={size}>
        <PercentagePie
          size={size}
          pieRadius={size / 2}
          borderSize={borderWidth}
          colorScale={shares.map((share) => (isMarked(share) ? Colors.white : Colors.white40))}
          data={shares.map((share) => ({ y: toFullPercentage(share) }))}
        />
      </Svg>
      <View style={styles.middle}>
        <TextDefault type="h5" color={textColors[theme]}>
          {`${toFullPercentageText(percentage)} %`}
        </TextDefault>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
