/*
 * Draws a chart in a ring, the letters of a carbon dioxide sign and a globe between two branches.
 * The chart has a fixed size, while the other two take a size and scale a drawing made on a grid
 * of 24 units. All fall back to the primary colour.
 */
import { Path } from 'react-native-svg';
import {
  Canvas,
  Clipped,
  Outline,
  type ColorProps,
  type IconProps,
  type SquareProps,
} from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

export function IconGraph({ color = Colors.primary }: ColorProps) {
  return (
    <Canvas width={24} height={24}>
      <Path
        fill={color}
        d="M2 12a10 10 0 0 1 20 0a10 10 0 0 1-20 0zM3.5 12a8.5 8.5 0 0 0 17 0a8.5 8.5 0 0 0-17 0zM7 7.25a.75.75 0 0 1 1.5 0v8h8.25a.75.75 0 0 1 0 1.5h-9a.75.75 0 0 1-.75-.75zM11.09 13.47a.75.75 0 0 1-1.18-.94l2-2.5a.75.75 0 0 1 1.08-.1l1.15.99l2.27-2.88a.75.75 0 0 1 1.18.92l-2.75 3.5a.75.75 0 0 1-1.08.11l-1.16-1z"
      />
    </Canvas>
  );
}

/**
 * The letters are open lines, so they depend on being stroked: filled, the C would become a solid
 * segment. The 2 starts at y 13.9, below the letters' middle at 10.9, and so reads as a subscript.
 */
export function IconCo2({ size = 24, color = Colors.primary, style }: IconProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Outline color={color} width={1.5}>
        <Path d="M2 12a10 10 0 0 1 20 0a10 10 0 0 1-20 0zM8.3 9.3a2.3 2.3 0 0 0-3.9 1.6a2.3 2.3 0 0 0 3.9 1.6M10.3 10.9a2.2 2.2 0 0 1 4.4 0a2.2 2.2 0 0 1-4.4 0zM15.6 13.9a1.1 1.1 0 0 1 2 .8l-2 2.2h2.3" />
      </Outline>
    </Canvas>
  );
}

/**
 * The five leaves on each side mirror one another about x 12, which means their x values add up to
 * 24, as in 12.87 and 11.13 for the lowest pair. Change leaves in pairs to keep the wreath even.
 * The clip region of 24 counts in viewBox units, not in the size passed in.
 */
export function IconUnitedNations({ size = 24, color = Colors.primary }: ColorProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24">
      <Clipped width={24} height={24}>
        <Path
          fill={color}
          d="M6.35 11.3a5.65 5.65 0 0 1 11.3 0a5.65 5.65 0 0 1-11.3 0zM7.45 11.3a4.55 4.55 0 0 0 9.1 0a4.55 4.55 0 0 0-9.1 0zM6.9 11.85a.55.55 0 0 1 0-1.1h10.2a.55.55 0 0 1 0 1.1zM11.62 5.8a.55.55 0 0 1 .76.8a6.46 6.46 0 0 0 0 9.4a.55.55 0 0 1-.76.8a7.56 7.56 0 0 1 0-11zM11.62 6.6a.55.55 0 0 1 .76-.8a7.56 7.56 0 0 1 0 11a.55.55 0 0 1-.76-.8a6.46 6.46 0 0 0 0-9.4zM12.87 19.55a2.85 2.85 0 0 1 4.41 1.61a2.85 2.85 0 0 1-4.41-1.61zM16.76 18.1a2.85 2.85 0 0 1 4.4-.7a2.85 2.85 0 0 1-4.4.7zM19.4 15.07a2.85 2.85 0 0 1 3.35-2.53a2.85 2.85 0 0 1-3.35 2.53zM20.3 11.3a2.85 2.85 0 0 1 1.73-3.55a2.85 2.85 0 0 1-1.73 3.55zM19.46 7.66a2.85 2.85 0 0 1 0-3.7a2.85 2.85 0 0 1 0 3.7zM11.13 19.55a2.85 2.85 0 0 1-4.41 1.61a2.85 2.85 0 0 1 4.41-1.61zM7.24 18.1a2.85 2.85 0 0 1-4.4-.7a2.85 2.85 0 0 1 4.4.7zM4.6 15.07a2.85 2.85 0 0 1-3.35-2.53a2.85 2.85 0 0 1 3.35 2.53zM3.7 11.3a2.85 2.85 0 0 1-1.73-3.55a2.85 2.85 0 0 1 1.73 3.55zM4.54 7.66a2.85 2.85 0 0 1 0-3.7a2.85 2.85 0 0 1 0 3.7z"
        />
      </Clipped>
    </Canvas>
  );
}
