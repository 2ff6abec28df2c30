/*
 * Draws small arrows as SVG, each with a default colour that a caller can replace. The plain left
 * and right arrows share one stroked component and differ only in their path. The slim ones draw
 * themselves: up and down are filled shapes, right is a thin stroke.
 */
import { Path } from 'react-native-svg';
import { Canvas, Outline, type IconProps } from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

/**
 * The default also applies when the wrappers below hand on an undefined `color`, so they need none
 * of their own.
 */
function IconArrow({ color = Colors.text, style, path }: IconProps & { path: string }) {
  return (
    <Canvas width={19} height={10} style={style}>
      <Outline color={color} width={2}>
        <Path d={path} />
      </Outline>
    </Canvas>
  );
}

/**
 * The shaft ends at x 1.5, and the head runs through that same point, from y 1 to y 9; this leaves
 * room for half the stroke within the height of 10.
 */
export function IconArrowLeft({ color, style }: IconProps) {
  return <IconArrow color={color} style={style} path="M17.5 5h-16m4-4-4 4 4 4" />;
}

export function IconArrowRight({ color, style }: IconProps) {
  return <IconArrow color={color} style={style} path="M1.5 5h16m-4-4 4 4-4 4" />;
}

export function IconArrowDownSlim({ color = Colors.error, style }: IconProps) {
  return (
    <Canvas width={5} height={12} style={style}>
      <Path fill={color} d="M2 .4h1v6.4h1.8l-2.3 4.8L.2 6.8H2z" />
    </Canvas>
  );
}

export function IconArrowUpSlim({ color = Colors.primary, style }: IconProps) {
  return (
    <Canvas width={6} height={12} style={style}>
      <Path fill={color} d="M2.5 11.6h1V5.2h1.8L3 .4.7 5.2h1.8z" />
    </Canvas>
  );
}

export function IconArrowRightSlim({ color = Colors.inactiveTint, style }: IconProps) {
  return (
    <Canvas width={13} height={7} style={style}>
      <Outline color={color} width={0.5}>
        <Path d="M.5 3.5h12m-3-3 3 3-3 3" />
      </Outline>
    </Canvas>
  );
}
