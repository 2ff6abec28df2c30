/*
 * Draws a euro sign as a bare path, for placing inside another icon's SVG.
 */
import { Path } from 'react-native-svg';

interface EuroSignProps {
  /** The middle of the sign. */
  x: number;
  y: number;
  height: number;
  color: string;
}

/**
 * The path is drawn around 0, 0 and is 16 units high, so a height of 8 scales it by 0.5.
 * `translate` stands before `scale`, which keeps x and y in the parent's units.
 */
export function EuroSign({ x, y, height, color }: EuroSignProps) {
  return (
    <Path
      fill={color}
      transform={`translate(${x} ${y}) scale(${height / 16})`}
      d="M4.79 7.48A8 8 0 0 1-5.68 2.42H-7.2V.62h1.16a8 8 0 0 1 0-1.24H-7.2v-1.8h1.52A8 8 0 0 1 7.29-5.95L5.82-4.3A5.75 5.75 0 0 0-.5-5.26a5.8 5.8 0 0 0-2.83 2.84H4.5v1.8h-8.33a6 6 0 0 0 0 1.24h7.69v1.8h-7.19A5.8 5.8 0 0 0 1.74 5.8 5.7 5.7 0 0 0 5.82 4.3L7.3 5.95a8 8 0 0 1-2.5 1.53"
    />
  );
}
