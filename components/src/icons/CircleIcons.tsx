/*
 * Draws round icons: a tick in a ring, an empty ring, a cross in a ring and a refresh arrow, and
 * passes on two more from the main icons. The tick and the cross are drawn on a 24-unit grid and
 * scaled to the size asked for.
 */
import { Circle, G, Path } from 'react-native-svg';
import { Canvas, Outline, type ColorProps, type IconProps, type SizeProps } from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

export { IconCheckCircle, IconExclamationCircle } from '@components/icons/MainIcons';

/**
 * The scale comes from the width alone: 48 gives 2, 12 gives 0.5. Pass a height equal to the
 * width, since the drawing is not stretched to fit another.
 */
export function IconCheckCircleWhite({
  color = Colors.primary,
  width = 24,
  height = 24,
  style,
}: IconProps & SizeProps) {
  // The group's fill colours both ring and tick. The ring's inner circle runs the opposite way to
  // the outer one, which keeps the middle open.
  return (
    <Canvas width={width} height={height} scale={width / 24} style={style}>
      <G fill={color}>
        <Path d="M1 12A11 11 0 0 1 12 1a11 11 0 0 1 11 11 11 11 0 0 1-11 11A11 11 0 0 1 1 12m2 0a8.98 8.98 0 0 0 12.31 8.37 9 9 0 0 0 5.06-11.68A9 9 0 0 0 8.69 3.63 9 9 0 0 0 3 12" />
        <Path d="m8.1 11.7 2.47 2.46 5.5-5.94a1 1 0 0 1 1.65 1.07 1 1 0 0 1-.19.29l-6.2 6.7a1 1 0 0 1-1.44.03l-3.2-3.2a1 1 0 1 1 1.42-1.42" />
      </G>
    </Canvas>
  );
}

/** Solid in the primary colour; in any other it is faint, as a place still to be filled. */
export function IconCircle({ color = Colors.text, style }: IconProps) {
  // The test compares the colour with the constant itself, so the same shade written differently
  // would be drawn at 0.15.
  return (
    <Canvas width={20} height={20} style={style}>
      <Circle
        cx={10}
        cy={10}
        r={9}
        stroke={color}
        strokeWidth={2}
        strokeOpacity={color === Colors.primary ? 1 : 0.15}
      />
    </Canvas>
  );
}

export function IconCircleClose({ color = Colors.text, width = 24, height = 24 }: ColorProps & SizeProps) {
  return (
    <Canvas width={width} height={height} scale={width / 24}>
      <Circle cx={12} cy={12} r={10} stroke={color} strokeWidth={2} />
      <Path
        fill={color}
        d="m9.3 7.9 2.7 2.69 2.7-2.7a1 1 0 0 1 1.4 1.42L13.42 12l2.7 2.7a1 1 0 1 1-1.42 1.4L12 13.42l-2.7 2.7a1 1 0 0 1-1.4-1.42L10.58 12l-2.7-2.7a1 1 0 0 1 1.42-1.4"
      />
    </Canvas>
  );
}

/**
 * The arc ends at 39.86, 11.62, which is also the corner of the arrowhead in the second path; move
 * one and the other has to follow.
 */
export function RefreshIconCircle({ color = Colors.black, width = 50, height = 50 }: ColorProps & SizeProps) {
  return (
    <Canvas width={width} height={height} scale={0.5}>
      <Outline color={color} width={2}>
        <Path d="M44.99 25.7a20 20 0 1 1-5.13-14.08" />
        <Path d="M39.86 2v9.62H30" />
      </Outline>
    </Canvas>
  );
}
