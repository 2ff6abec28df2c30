/*
 * Draws chevrons as filled SVG outlines, so their thickness is part of the path and no stroke
 * width can change it. Some take a colour, while the left one and the two small ones have theirs
 * fixed. The boxes differ between the variants, which matters when one is exchanged for another.
 */
import { Path } from 'react-native-svg';
import { Canvas, type ColorProps, type IconProps } from '@components/icons/canvas';
import { Colors } from '@core/constants/Colors';

export function IconChevronLeft() {
  return (
    <Canvas width={8} height={12}>
      <Path
        fill="#6E6763"
        d="M6.71 2.19 3.08 6 6.7 9.81A.85.85 0 1 1 5.5 11l-4.2-4.4a.85.85 0 0 1 0-1.18l4.2-4.4A.85.85 0 0 1 6.7 2.2"
      />
    </Canvas>
  );
}

/**
 * Sits in a 24 by 24 box with space around it, whereas `IconChevronLeft` fills one of 8 by 12;
 * side by side they take up different room.
 */
export function IconChevronRight({ color = Colors.text, style }: IconProps) {
  return (
    <Canvas width={24} height={24} style={style}>
      <Path
        fill={color}
        d="m10.51 7.01 4.2 4.4a.85.85 0 0 1 0 1.18l-4.2 4.4a.9.9 0 0 1-.78.24.85.85 0 0 1-.44-1.42L12.92 12 9.3 8.19A.85.85 0 1 1 10.5 7"
      />
    </Canvas>
  );
}

interface IconChevronDownProps extends ColorProps {
  /** Keeps the place, shows nothing. */
  hidden?: boolean;
}

/**
 * Hiding sets the opacity to 0 and still renders the canvas, so its 12 by 8 box remains and the
 * neighbours do not shift.
 */
export function IconChevronDown({ color = Colors.black, hidden }: IconChevronDownProps) {
  return (
    <Canvas width={12} height={8}>
      <Path
        fill={color}
        opacity={hidden ? 0 : 1}
        d="M2.19 1.29 6 4.92 9.81 1.3A.85.85 0 0 1 11 2.5l-4.4 4.2a.85.85 0 0 1-1.18 0l-4.4-4.2A.85.85 0 1 1 2.2 1.3"
      />
    </Canvas>
  );
}

/**
 * Has the same box as `IconChevronDown`, so the two can be swapped in place. Their default colours
 * are different constants; pass `color` to both where they must match.
 */
export function IconChevronUp({ color = Colors.text }: ColorProps) {
  return (
    <Canvas width={12} height={8}>
      <Path
        fill={color}
        d="m1.01 5.49 4.4-4.2a.85.85 0 0 1 1.18 0l4.4 4.2A.85.85 0 1 1 9.8 6.7L6 3.08 2.19 6.7A.85.85 0 1 1 1 5.5"
      />
    </Canvas>
  );
}

/**
 * Always white, so it needs a darker ground. It shares its 13 by 13 box with `IconChevronUpSmall`.
 */
export function IconChevronDownSmall() {
  return (
    <Canvas width={13} height={13}>
      <Path
        fill="white"
        d="m3.92 4.56 2.58 2.5 2.58-2.5a.7.7 0 0 1 .84-.14.75.75 0 0 1 .2 1.22l-3.1 3a.75.75 0 0 1-1.04 0l-3.1-3a.75.75 0 0 1 1.04-1.08"
      />
    </Canvas>
  );
}

export function IconChevronUpSmall() {
  return (
    <Canvas width={13} height={13}>
      <Path
        fill="white"
        d="m2.88 7.36 3.1-3a.75.75 0 0 1 1.04 0l3.1 3a.75.75 0 0 1-1.04 1.08L6.5 5.94l-2.58 2.5a.75.75 0 1 1-1.04-1.08"
      />
    </Canvas>
  );
}
