/*
 * Draws three icons, one in a plain colour and two in a gradient from blue to green. The gradient
 * ones put their paths inside EcoGradient, which defines the gradient under an id of its own and
 * fills a group with it, so the paths carry no fill. Top and bottom are given in view box units,
 * which keeps the gradient in place on the drawing when the canvas size changes.
 */
import { type ReactNode, useId } from 'react';
import { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { Canvas, type BoxProps, type IconProps, type SquareProps } from '@components/icons/canvas';

/**
 * The fill sits on the group, and the bubble, eyes and mouth inherit it.
 */
export function IconRecommend({ color = '#2BC9AF', style }: IconProps) {
  return (
    <Canvas width={24} height={24} style={style}>
      <G fill={color}>
        <Path d="M3.37 19.73 4 16.57a9.8 9.8 0 0 1 .46-10.93 9.8 9.8 0 0 1 9.97-3.83 9.8 9.8 0 0 1 7.77 8.49 9.8 9.8 0 0 1-7.25 10.67 9.8 9.8 0 0 1-6.5-.5l-4.2.28a.85.85 0 0 1-.88-1.02m5.17-.98a1 1 0 0 1 .42.08 8.13 8.13 0 0 0 11.21-4.88A8.13 8.13 0 0 0 14.1 3.47a8.1 8.1 0 0 0-9.26 5 8.1 8.1 0 0 0 .85 7.59 1 1 0 0 1 .05.5l-.48 2.42z" />
        <Path d="M7.75 9.2a1.15 1.15 0 1 1 2.3 0 1.15 1.15 0 0 1-2.3 0m6.2 0a1.15 1.15 0 0 1 2.29-.17 1.15 1.15 0 1 1-2.29.17" />
        <Path d="M7.6 11.9h8.8a.4.4 0 0 1 .4.48 4.9 4.9 0 0 1-4.8 3.88 4.9 4.9 0 0 1-4.78-4.07.4.4 0 0 1 .38-.29" />
      </G>
    </Canvas>
  );
}

/**
 * Heights in the drawing where the run starts and ends. In IconGraphRising, from 1.44 to 23.94,
 * the base line begins at 22.4 and is thus (22.4 - 1.44) / 22.5, about 93 percent, of the way to
 * green.
 */
interface EcoGradientProps {
  top: number;
  bottom: number;
  children: ReactNode;
}

/** One run from blue to green over the whole picture, not over each shape. */
function EcoGradient({ top, bottom, children }: EcoGradientProps) {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={12} y1={top} x2={12} y2={bottom}>
          <Stop offset={0} stopColor="#00AADA" />
          <Stop offset={1} stopColor="#00C2A1" />
        </LinearGradient>
      </Defs>
      <G fill={`url(#${id})`}>{children}</G>
    </>
  );
}

/**
 * The view box stays at 24 units whatever the size, so size 48 doubles the paths and the gradient
 * with them. Without it Canvas would show 48 units and leave the drawing in the upper left
 * quarter.
 */
export function IconBriefcaseEcoGradient({ size = 24, style }: BoxProps & SquareProps) {
  return (
    <Canvas width={size} height={size} viewBox="0 0 24 24" style={style}>
      <EcoGradient top={1.469} bottom={23.034}>
        <Path d="M3.2 7.2a1 1 0 0 0-.93.63 1 1 0 0 0-.07.37v9.6a1 1 0 0 0 .63.93 1 1 0 0 0 .37.07h7.4a.8.8 0 1 1 0 1.6H3.2a2.6 2.6 0 0 1-2.42-1.64Q.6 18.3.6 17.8V8.2a2.6 2.6 0 0 1 1.64-2.42q.47-.18.96-.18H7V4.4a2.4 2.4 0 0 1 1.52-2.23Q8.94 2 9.4 2h4a2.4 2.4 0 0 1 2.23 1.52q.17.42.17.88v1.2h3.8a2.6 2.6 0 0 1 2.42 1.64q.18.46.18.96v2a.8.8 0 1 1-1.6 0v-2a1 1 0 0 0-.63-.93 1 1 0 0 0-.37-.07zm11-1.6V4.4a.8.8 0 0 0-.5-.74 1 1 0 0 0-.3-.06h-4a.8.8 0 0 0-.74.5 1 1 0 0 0-.06.3v1.2z" />
        <Path d="M5.6 9.9h9.8a.8.8 0 1 1 0 1.6H5.6a.8.8 0 1 1 0-1.6m0 3.7h4.8a.8.8 0 1 1 0 1.6H5.6a.8.8 0 1 1 0-1.6" />
        <Path d="M13.06 19.58q-.22-.91-.17-1.79a5 5 0 0 1 1.39-3.1q.6-.64 1.43-1.14.81-.49 1.82-.8 1.02-.33 2.2-.47a16 16 0 0 1 2.69-.05.8.8 0 0 1 .58.72q.07 1.29-.03 2.46-.12 1.16-.4 2.18-.3 1.02-.74 1.85-.46.86-1.06 1.49a5 5 0 0 1-1.38 1.04 5 5 0 0 1-1.63.51q-.87.12-1.79-.08-.58-.12-1.17-.37l-1.31 1.41a.8.8 0 0 1-1.18-1.08l1.28-1.37a7 7 0 0 1-.53-1.41m5.73-1.84-2.8 3.01.32.08q.65.15 1.25.07a3 3 0 0 0 1.09-.35q.51-.27.96-.73.46-.48.81-1.13.37-.69.6-1.54.26-.87.35-1.89.07-.72.06-1.48-.79 0-1.52.1-1.02.1-1.9.39-.82.26-1.48.66a5 5 0 0 0-1.08.85q-.43.47-.68 1-.24.54-.28 1.13a4 4 0 0 0 .28 1.8l2.84-3.05a.8.8 0 1 1 1.18 1.08" />
      </EcoGradient>
    </Canvas>
  );
}

/**
 * Takes no size; the default view box of 24 x 25 matches the canvas, one unit to a point.
 */
export function IconGraphRising({ style }: BoxProps) {
  return (
    <Canvas width={24} height={25} style={style}>
      <EcoGradient top={1.44409} bottom={23.9441}>
        <Path d="M2 22.4h20a.8.8 0 1 1 0 1.6H2a.8.8 0 1 1 0-1.6" />
        <Path d="M17 9.8h2.4a.6.6 0 0 1 .6.6v10.2a.6.6 0 0 1-.6.6H17a.6.6 0 0 1-.6-.6V10.4a.6.6 0 0 1 .6-.6M13.2 13a.6.6 0 0 1 .6.6v7a.6.6 0 0 1-.6.6h-2.4a.6.6 0 0 1-.6-.6v-7a.6.6 0 0 1 .6-.6zm-8.6 3.2H7a.6.6 0 0 1 .58.45l.02.15v3.8a.6.6 0 0 1-.6.6H4.6a.6.6 0 0 1-.6-.6v-3.8a.6.6 0 0 1 .6-.6" />
        <Path d="M15.4 1.8H20a.8.8 0 0 1 .8.8v4.6a.8.8 0 1 1-1.6 0V4.4l-6.28 5.4a.8.8 0 0 1-.9.1L9.09 8.36 4.1 12.23a.8.8 0 0 1-.98-1.26l5.4-4.2a.8.8 0 0 1 .86-.08l2.92 1.55 5.62-4.84H15.4a.8.8 0 1 1 0-1.6" />
      </EcoGradient>
    </Canvas>
  );
}
