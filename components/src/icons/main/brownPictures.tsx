/*
 * Draws warning and money pictures, mostly in one shared brown. The warning triangle takes its
 * whole colour from the caller, the sad face takes only part of it, and the money pictures accept
 * no colour at all. Where a euro sign is needed, EuroSign is placed at coordinates that match the
 * shape around it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type BoxProps, type IconProps } from '@components/icons/canvas';
import { EuroSign } from '@components/icons/EuroSign';

/**
 * Used by each icon below except IconWarning, so a change here recolours four pictures at once.
 */
const brown = '#473729';

/**
 * There is no default colour, so the caller has to supply one. The frame is 2 units thick, with
 * its outer bottom edge at y 50.5 and its inner one at 48.5.
 */
export function IconWarning({ color, style }: IconProps) {
  return (
    <Canvas width={56} height={56} style={style}>
      <Path
        fill={color}
        d="M23.25 11.15a5.5 5.5 0 0 1 9.5 0l18.16 31.08a5.5 5.5 0 0 1-4.75 8.27h-36.32a5.5 5.5 0 0 1-4.75-8.27zM24.98 12.15l-18.16 31.08a3.5 3.5 0 0 0 3.02 5.27h36.32a3.5 3.5 0 0 0 3.02-5.27l-18.16-31.08a3.5 3.5 0 0 0-6.04 0zM26.8 21.7a1.2 1.2 0 0 1 2.4 0v14.62a1.2 1.2 0 0 1-2.4 0zM26.3 40.3a1.7 1.7 0 0 1 3.4 0a1.7 1.7 0 0 1-3.4 0z"
      />
    </Canvas>
  );
}

/**
 * Only the eyes and mouth follow the colour prop, while the triangle stays brown. The mouth lies
 * between arcs of radius 9 and 7 that bulge upwards, which turns it into a frown.
 */
export function IconSadNotification({ color, style }: IconProps) {
  return (
    <Canvas width={50} height={42} style={style}>
      <Path
        fill={brown}
        d="M19.82 5.9a6 6 0 0 1 10.36 0l16.24 27.83a5.5 5.5 0 0 1-4.75 8.27h-33.34a5.5 5.5 0 0 1-4.75-8.27zM21.54 6.91l-16.23 27.83a3.5 3.5 0 0 0 3.02 5.26h33.34a3.5 3.5 0 0 0 3.02-5.26l-16.23-27.83a4 4 0 0 0-6.92 0z"
      />
      <Path
        fill={color}
        d="M18.4 22.5a1.6 1.6 0 0 1 3.2 0a1.6 1.6 0 0 1-3.2 0zM28.4 22.5a1.6 1.6 0 0 1 3.2 0a1.6 1.6 0 0 1-3.2 0zM19.75 32.66a1 1 0 0 1-1.5-1.32a9 9 0 0 1 13.5 0a1 1 0 0 1-1.5 1.32a7 7 0 0 0-10.5 0z"
      />
    </Canvas>
  );
}

/**
 * EuroSign gets the circle's own centre, 37 and 21, so the two must move together. It stands
 * outside the group because stroke settings on a G are inherited by everything inside it. The
 * inner group adds round caps to the rays and cuff only, leaving the hand with the default ends.
 */
export function IconMoneyHand() {
  return (
    <Canvas width={64} height={64}>
      <EuroSign color={brown} x={37} y={21} height={14} />
      <G stroke={brown} strokeWidth={1.85321}>
        <Circle cx={37} cy={21} r={12} />
        <G strokeLinecap="round">
          <Path d="M37 5.5V2M28.2 7l-1.8-3M45.8 7l1.8-3" />
          <Path strokeLinejoin="round" d="M3 39h6.5a1.5 1.5 0 0 1 1.5 1.5v19a1.5 1.5 0 0 1-1.5 1.5H3" />
        </G>
        <Path
          strokeLinejoin="round"
          d="M11 42.5h8.6c5 0 7.4 4.4 12 4.4h7.5a3.5 3.5 0 0 1 0 7H28.6M42.4 51.2l12.2-7.2a3.7 3.7 0 0 1 4 6.2L42 60.4c-1.8 1.1-3.8 1.4-5.8.8L21 57.5H11"
        />
      </G>
    </Canvas>
  );
}

/**
 * Both parts of the path start at 18, 15 and meet again at 30, 15. Closing the first part draws
 * the straight line across the neck between those points, and the second part adds the gathered
 * top above it.
 */
export function IconMoneyBag({ style }: BoxProps) {
  return (
    <Canvas width={48} height={48} style={style}>
      <EuroSign color={brown} x={24} y={31} height={13} />
      <Path
        stroke={brown}
        strokeWidth={2}
        d="M18 15C9.5 20 5 28 5 35.5A8.5 8.5 0 0 0 13.5 44h21a8.5 8.5 0 0 0 8.5-8.5C43 28 38.5 20 30 15zM18 15l-4.5-9.5c3.5 1.7 7 1.7 10.5 0 3.5 1.7 7 1.7 10.5 0L30 15"
      />
    </Canvas>
  );
}

/**
 * Each bar stands on the baseline at 45, so y plus height has to equal 45: 33 + 12, 26 + 19 and 19
 * + 26. To make a bar taller, lower its y by the same amount. The trend line and arrow head are
 * filled shapes and therefore sit outside the stroked group.
 */
export function IconRisingStock({ style }: BoxProps) {
  return (
    <Canvas width={49} height={49} style={style}>
      <G stroke={brown} strokeWidth={2}>
        <Path d="M3 45h43" />
        <Rect x={8} y={33} width={7} height={12} />
        <Rect x={21} y={26} width={7} height={19} />
        <Rect x={34} y={19} width={7} height={26} />
      </G>
      <Path
        fill={brown}
        d="M6.67 23.24a1 1 0 0 1-1.34-1.48l11-10a1 1 0 0 1 1.2-.11l7.37 4.61l14.45-12.52a1 1 0 0 1 1.3 1.52l-15 13a1 1 0 0 1-1.18.09l-7.36-4.6zM31.5 5.5a1 1 0 0 1 0-2h8.5a1 1 0 0 1 1 1v8.5a1 1 0 0 1-2 0v-7.5z"
      />
    </Canvas>
  );
}
