/*
 * Draws a magnifying glass from a circle and a line, which have no paint of their own and take it
 * from the Outline around them.
 */
import { Circle, Path } from 'react-native-svg';
import { Canvas, type IconProps, Outline } from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

export function IconSearch({ color = Colors.inactiveTint, style }: IconProps) {
  return (
    <Canvas width={20} height={20} style={style}>
      <Outline color={color} width={1.8}>
        <Circle cx={8.5} cy={8.5} r={5.5} />
        <Path d="M12.8 12.8 17 17" />
      </Outline>
    </Canvas>
  );
}
