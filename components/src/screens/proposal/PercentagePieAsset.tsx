/*
 * Draws a ring of asset classes by handing their percentages and colours to `PercentagePie` in an
 * `Svg` of the same size. Shares are rounded up, so one of 0.3 counts as 1 and stays visible,
 * while a zero stays zero and gets no slice.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';
import { assetClassColor } from '@components/screens/portfolio/shares';
import { PercentagePie } from './PercentagePie';

interface PercentagePieAssetProps {
  assetClasses: readonly { id: string; percentage: number }[];
  size?: number;
  borderWidth?: number;
  /** In place of the class colours. */
  colorScale?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** How something is divided between asset classes. */
export const PercentagePieAsset = ({
  assetClasses,
  size = 68,
  borderWidth = 16,
  colorScale = assetClasses.map(({ id }) => assetClassColor(id)),
  style,
}: PercentagePieAssetProps) => (
  <View style={style}>
    <Svg width={size} height={size}>
      <PercentagePie
        size={size}
        pieRadius={size / 2}
        borderSize={borderWidth}
        colorScale={colorScale}
        data={assetClasses.map(({ percentage }) => ({ y: Math.ceil(percentage) }))}
      />
    </Svg>
  </View>
);
