/*
 * Draws the update symbol, a clock inside a circular arrow, in a large and a small form. Both
 * leave their path without a fill and take the paint from a group around it: BrandGradient, or a
 * plain colour that a caller gives to the small form.
 */
import { G, Path } from 'react-native-svg';
import { BrandGradient, Canvas, type BoxProps, type IconProps } from '@components/icons/canvas';

/**
 * Comes in the gradient and at 64 points; a colour is not among its props.
 */
export function IconUpdate({ style }: BoxProps) {
  return (
    <Canvas width={64} height={64} style={style}>
      <BrandGradient>
        <Path d="M52.08 15.27v.08a1.5 1.5 0 0 1-1.13 1.37 2 2 0 0 1-.37.05H39.6a1.5 1.5 0 1 1 0-3h7.23a23.6 23.6 0 0 0-16.74-5.2 23.4 23.4 0 0 0-14.82 6.93A23.4 23.4 0 0 0 8.62 34.4a23.4 23.4 0 0 0 7.6 15 23.4 23.4 0 0 0 18.86 5.89 23.4 23.4 0 0 0 14.77-8.02 23.4 23.4 0 0 0 5.65-14.6 1.5 1.5 0 0 1 2.98.24 26.4 26.4 0 0 1-11.15 20.7 26.4 26.4 0 0 1-17.82 4.76 26.4 26.4 0 0 1-19.45-11.52A26.4 26.4 0 0 1 5.75 28.4 26.4 26.4 0 0 1 17.77 9.64a26.4 26.4 0 0 1 18.58-3.78 26.4 26.4 0 0 1 12.73 5.88V4.4a1.5 1.5 0 0 1 2.5-1.11 1.5 1.5 0 0 1 .5 1.11zM33.5 18v13.15l9.27 5.56a1.5 1.5 0 1 1-1.54 2.58l-10-6A1.5 1.5 0 0 1 30.5 32V18a1.5 1.5 0 1 1 3 0" />
      </BrandGradient>
    </Canvas>
  );
}

/**
 * One number for both sides: width 20 gives a canvas of 20 x 20 that still shows all 44 units.
 */
interface IconUpdateSmallProps extends IconProps {
  width?: number;
}

/** The same symbol with a bolder line, so that it stays clear at the size of a text line. */
export function IconUpdateSmall({ color, width = 44, style }: IconUpdateSmallProps) {
  // Built once, so that both ways of painting below draw the same path.
  const symbol = (
    <Path d="M37.08 9.96v.08a1.7 1.7 0 0 1-1.7 1.62H27.2a1.7 1.7 0 1 1 0-3.4h3.56a16.3 16.3 0 0 0-14-1.7 16.2 16.2 0 0 0-10 9.67A16.3 16.3 0 0 0 8.5 31.14a16.2 16.2 0 0 0 11.97 7.09 16.3 16.3 0 0 0 13.91-5.63 16.2 16.2 0 0 0 3.92-10.2 1.7 1.7 0 0 1 3.39.29 19.7 19.7 0 0 1-8.3 15.38 19.6 19.6 0 0 1-17.26 2.74A19.7 19.7 0 0 1 3.5 28.74a19.6 19.6 0 0 1 1.93-17.37 19.7 19.7 0 0 1 14.98-9 19.6 19.6 0 0 1 13.28 3.76V1.9a1.7 1.7 0 1 1 3.4 0zM23.7 13v8.06l5.6 3.5a1.7 1.7 0 0 1-1.8 2.88l-6.4-4a1.7 1.7 0 0 1-.8-1.44v-9a1.7 1.7 0 1 1 3.4 0" />
  );
  return (
    <Canvas width={width} height={width} viewBox="0 0 44 44" style={style}>
      {color ? <G fill={color}>{symbol}</G> : <BrandGradient>{symbol}</BrandGradient>}
    </Canvas>
  );
}
