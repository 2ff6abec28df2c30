/*
 * Draws calendars, a pair of exchange arrows and a document with an information badge, each as one
 * filled path. Line thickness comes from the distance between contours, so it cannot be set by a
 * prop. Only the document can be resized by the caller.
 */
import { Path } from 'react-native-svg';
import { Canvas, type IconProps, type SquareProps } from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

/**
 * A drawing on a grid of 24 is shown at 16, a factor of two thirds, so its 2-unit lines come out
 * about 1.33 thick. New coordinates belong on the larger grid.
 */
export function IconCalendar({ color = Colors.primary, style }: IconProps) {
  return (
    <Canvas width={16} height={16} viewBox="0 0 24 24" style={style}>
      <Path
        fill={color}
        d="M1.25 7.5a3.75 3.75 0 0 1 3.75-3.75h14a3.75 3.75 0 0 1 3.75 3.75v11.5a3.75 3.75 0 0 1-3.75 3.75h-14a3.75 3.75 0 0 1-3.75-3.75zM3.25 7.5v11.5a1.75 1.75 0 0 0 1.75 1.75h14a1.75 1.75 0 0 0 1.75-1.75v-11.5a1.75 1.75 0 0 0-1.75-1.75h-14a1.75 1.75 0 0 0-1.75 1.75zM2.25 11.02a1 1 0 0 1 0-2h19.5a1 1 0 0 1 0 2zM6.25 2.25a1 1 0 0 1 2 0v3.87a1 1 0 0 1-2 0zM15.75 2.25a1 1 0 0 1 2 0v3.87a1 1 0 0 1-2 0z"
      />
    </Canvas>
  );
}

/**
 * Drawn separately from IconCalendar, with thinner lines of 1.5 units (x 2.5 to 4) and a fixed
 * colour. A change to one calendar does not reach the other.
 */
export function IconCalendarFilter() {
  return (
    <Canvas width={24} height={25}>
      <Path
        fill="#00C2A1"
        d="M2.5 7.5a3 3 0 0 1 3-3h13a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3h-13a3 3 0 0 1-3-3zM4 7.5v12a1.5 1.5 0 0 0 1.5 1.5h13a1.5 1.5 0 0 0 1.5-1.5v-12a1.5 1.5 0 0 0-1.5-1.5h-13a1.5 1.5 0 0 0-1.5 1.5zM3.25 11.12a.75.75 0 0 1 0-1.5h17.5a.75.75 0 0 1 0 1.5zM6.5 3a.75.75 0 0 1 1.5 0v3.49a.75.75 0 0 1-1.5 0zM16 3a.75.75 0 0 1 1.5 0v3.49a.75.75 0 0 1-1.5 0z"
      />
    </Canvas>
  );
}

/**
 * Falls back to the warning colour, not the primary one. The lower arrow is the upper one turned
 * by half a circle round 10, 10: the point 5.5, 8 becomes 14.5, 12. Work out a change to one arrow
 * for the other by subtracting both coordinates from 20.
 */
export function IconCashTransaction({ color = Colors.warning, style }: IconProps) {
  return (
    <Canvas width={20} height={20} style={style}>
      <Path
        fill={color}
        d="M1 5.75a4.75 4.75 0 0 1 4.75-4.75h8.5a4.75 4.75 0 0 1 4.75 4.75v8.5a4.75 4.75 0 0 1-4.75 4.75h-8.5a4.75 4.75 0 0 1-4.75-4.75zM2.5 5.75v8.5a3.25 3.25 0 0 0 3.25 3.25h8.5a3.25 3.25 0 0 0 3.25-3.25v-8.5a3.25 3.25 0 0 0-3.25-3.25h-8.5a3.25 3.25 0 0 0-3.25 3.25zM5.5 8a.75.75 0 0 1 0-1.5h8.5a.75.75 0 0 1 0 1.5zM11.47 5.53a.75.75 0 0 1 1.06-1.06l2.25 2.25a.75.75 0 0 1 0 1.06l-2.25 2.25a.75.75 0 0 1-1.06-1.06l1.72-1.72zM14.5 12a.75.75 0 0 1 0 1.5h-8.5a.75.75 0 0 1 0-1.5zM7.47 9.97a.75.75 0 0 1 1.06 1.06l-1.72 1.72l1.72 1.72a.75.75 0 0 1-1.06 1.06l-2.25-2.25a.75.75 0 0 1 0-1.06z"
      />
    </Canvas>
  );
}

/**
 * The page outline stops at about x 13.7 along the bottom and y 12.3 on the right, leaving its
 * lower right corner to the badge, a ring of radius 4.75 round 17.25, 17.25. A larger badge would
 * run into those two ends.
 */
export function DocumentInfoIcon({ size = 24, color = Colors.primary, style }: IconProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <Path
        fill={color}
        d="M12.91 20.5a.75.75 0 0 1 0 1.5h-6.41a3 3 0 0 1-3-3v-14a3 3 0 0 1 3-3h6.75a.75.75 0 0 1 .53.22l5.5 5.5a.75.75 0 0 1 .22.53v3.29a.75.75 0 0 1-1.5 0v-2.98l-5.06-5.06h-6.44a1.5 1.5 0 0 0-1.5 1.5v14a1.5 1.5 0 0 0 1.5 1.5zM12.5 2.75a.75.75 0 0 1 1.5 0v4.5a.25.25 0 0 0 .25.25h4.5a.75.75 0 0 1 0 1.5h-4.5a1.75 1.75 0 0 1-1.75-1.75zM12.5 17.25a4.75 4.75 0 0 1 9.5 0a4.75 4.75 0 0 1-9.5 0zM14 17.25a3.25 3.25 0 0 0 6.5 0a3.25 3.25 0 0 0-6.5 0zM16.6 17.25a.65.65 0 0 1 1.3 0v1.35a.65.65 0 0 1-1.3 0zM16.45 15.25a.8.8 0 0 1 1.6 0a.8.8 0 0 1-1.6 0z"
      />
    </Canvas>
  );
}
