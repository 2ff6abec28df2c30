/*
 * Draws an at sign, a telephone and a newspaper. The first two have a fixed size and colour and
 * are stroked centre lines inside a clip region. The newspaper is a filled shape on a bare Svg,
 * with its colour and both dimensions left to the caller.
 */
import { Path, Svg } from 'react-native-svg';
import { Canvas, Clipped, Outline, type ColorProps, type SizeProps } from '@components/icons/canvas';

/**
 * One path makes the whole sign: a closed circle round 8, 8.5, then a line that drops along its
 * right side, hooks outwards and runs round to stop at 11.9, 14. The clip starts at 0.5 to centre
 * 16 units in a height of 17.
 */
export function IconEmail() {
  return (
    <Canvas width={16} height={17}>
      <Clipped y={0.5} width={16} height={16}>
        <Outline color="#2BC9AF" width={1.5}>
          <Path d="M10.75 8.5a2.75 2.75 0 0 1-5.5 0a2.75 2.75 0 0 1 5.5 0M10.75 5.75v3.5a2 2 0 0 0 4 0v-.75a6.75 6.75 0 0 0-6.75-6.75a6.75 6.75 0 0 0 0 13.5a6.75 6.75 0 0 0 3.9-1.25" />
        </Outline>
      </Clipped>
    </Canvas>
  );
}

export function IconPhone() {
  return (
    <Canvas width={17} height={17}>
      <Clipped width={17} height={17}>
        <Outline color="#2BC9AF" width={1.5}>
          <Path d="M1.66 3.05a1.2 1.2 0 0 1 1.13-1.21l1.96-.1a.9.9 0 0 1 .88.57l1.09 2.82a.9.9 0 0 1-.13.87l-.46.6a.6.6 0 0 0-.05.65a9 9 0 0 0 3.67 3.67a.6.6 0 0 0 .65-.05l.6-.46a.9.9 0 0 1 .87-.13l2.82 1.09a.9.9 0 0 1 .57.88l-.1 1.96a1.2 1.2 0 0 1-1.21 1.13a12.4 12.4 0 0 1-12.29-12.29z" />
          <Path d="M10.5 6.5l5-5M11.5 1.5h4v4" />
        </Outline>
      </Clipped>
    </Canvas>
  );
}

/**
 * The fill set on the Svg is inherited by the path, which has none of its own. Lines are 22 units
 * thick on a grid of 442, so at a width and height of 24 they come out about 1.2 thick.
 */
export function NewsIcon({ color, width, height }: ColorProps & SizeProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 442 442" fill={color}>
      <Path d="M33 88a44 44 0 0 1 44-44h232a33 33 0 0 1 34 33v310a11 11 0 0 1-11 11h-255a44 44 0 0 1-44-44zM55 88v266a22 22 0 0 0 22 22h243v-299a11 11 0 0 0-11-11h-232a22 22 0 0 0-22 22zM332 149a11 11 0 0 1 0-22h44a33 33 0 0 1 33 33v194a44 44 0 0 1-89 0a11 11 0 0 1 23 0a22 22 0 0 0 44 0v-194a11 11 0 0 0-11-11zM320 398a11 11 0 0 1 0-22h45a11 11 0 0 1 0 22zM99 133a22 22 0 0 1 23-22l66-1a22 22 0 0 1 22 23v66a22 22 0 0 1-22 22h-66a22 22 0 0 1-23-22zM122 133v66h66v-66zM249 138a11 11 0 0 1 0-22h22a11 11 0 0 1 0 22zM249 215a11 11 0 0 1 0-22h22a11 11 0 0 1 0 22zM110 279a11 11 0 0 1 0-22h161a11 11 0 0 1 0 22zM110 337a11 11 0 0 1 0-22h161a11 11 0 0 1 0 22z" />
    </Svg>
  );
}
