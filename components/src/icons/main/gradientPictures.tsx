/*
 * Draws four large pictures, a bell, a raised thumb, a speech bubble and a warning triangle, each
 * as a single path inside BrandGradient. No path sets a fill, so the paint is left to that wrapper
 * and callers can pass only a style. The main outlines are 3 units thick, made from an outer
 * contour and an inner one that runs the other way.
 */
import { Path } from 'react-native-svg';
import { BrandGradient, Canvas, type BoxProps } from '@components/icons/canvas';

/**
 * The picture is a bell: the dome lies between radii 16 and 13, with a short stem above and a
 * clapper below. The clapper reaches down to about y 53.8, which is why the canvas needs its
 * height of 54.
 */
export function IconMessageBig({ style }: BoxProps) {
  return (
    <Canvas width={52} height={54} style={style}>
      <BrandGradient>
        <Path d="M10 22.5a16 16 0 0 1 32 0v7.67a3.5 3.5 0 0 0 .46 1.74l3.21 5.61a4 4 0 0 1-3.48 5.98h-32.38a4 4 0 0 1-3.48-5.98l3.21-5.61a3.5 3.5 0 0 0 .46-1.74zM13 22.5v7.67a6.5 6.5 0 0 1-.86 3.23l-3.2 5.6a1 1 0 0 0 .87 1.5h32.38a1 1 0 0 0 .87-1.5l-3.2-5.6a6.5 6.5 0 0 1-.86-3.23v-7.67a13 13 0 0 0-26 0zM24.5 3.25a1.5 1.5 0 0 1 3 0v4.75a1.5 1.5 0 0 1-3 0zM18.04 47.56a1.5 1.5 0 0 1 2.92-.72a5.2 5.2 0 0 0 10.08 0a1.5 1.5 0 0 1 2.92.72a8.2 8.2 0 0 1-15.92 0z" />
      </BrandGradient>
    </Canvas>
  );
}

/**
 * Cuff and hand are separate shapes. The hand is an open band whose two rounded ends stop at x 15,
 * one unit clear of the cuff's right edge at 14. Shifting either part closes or widens that gap.
 */
export function IconThumb({ style }: BoxProps) {
  return (
    <Canvas width={53} height={48} style={style}>
      <BrandGradient>
        <Path d="M1.5 24a3.5 3.5 0 0 1 3.5-3.5h5.5a3.5 3.5 0 0 1 3.5 3.5v19.5a3.5 3.5 0 0 1-3.5 3.5h-5.5a3.5 3.5 0 0 1-3.5-3.5zM4.5 24v19.5a.5.5 0 0 0 .5.5h5.5a.5.5 0 0 0 .5-.5v-19.5a.5.5 0 0 0-.5-.5h-5.5a.5.5 0 0 0-.5.5zM17.88 24.09a1.5 1.5 0 0 1-2.76-1.18l7.67-18.04a4 4 0 0 1 5.4-2.05a8.7 8.7 0 0 1 4.9 8.85a1.5 1.5 0 0 1-.01.09l-1 5.74h8.77a6 6 0 0 1 5.95 6.8l-2.23 16.57a6.5 6.5 0 0 1-6.44 5.63h-15.13a1.5 1.5 0 0 1-.54-.1l-6.5-2.5a1.5 1.5 0 0 1 1.08-2.8l6.24 2.4h14.85a3.5 3.5 0 0 0 3.47-3.03l2.23-16.57a3 3 0 0 0-2.98-3.4h-8.77a3 3 0 0 1-2.95-3.51l.98-5.7a5.7 5.7 0 0 0-3.21-5.76a1 1 0 0 0-1.35.51z" />
      </BrandGradient>
    </Canvas>
  );
}

/**
 * The tail belongs to both contours, so the bubble stays hollow right into its tip. The
 * exclamation mark is centred on x 26, half the canvas width.
 */
export function IconFeedback({ style }: BoxProps) {
  return (
    <Canvas width={52} height={52} style={style}>
      <BrandGradient>
        <Path d="M2 10.5a8.5 8.5 0 0 1 8.5-8.5h31a8.5 8.5 0 0 1 8.5 8.5v21.5a8.5 8.5 0 0 1-8.5 8.5h-15.92l-7.57 6.84a3 3 0 0 1-5.01-2.22v-4.62h-2.5a8.5 8.5 0 0 1-8.5-8.5zM5 10.5v21.5a5.5 5.5 0 0 0 5.5 5.5h3a2.5 2.5 0 0 1 2.5 2.5v5.12l7.77-7.03a2.3 2.3 0 0 1 1.54-.59h16.19a5.5 5.5 0 0 0 5.5-5.5v-21.5a5.5 5.5 0 0 0-5.5-5.5h-31a5.5 5.5 0 0 0-5.5 5.5zM24.3 13.2a1.7 1.7 0 0 1 3.4 0v11.17a1.7 1.7 0 0 1-3.4 0zM23.8 29.8a2.2 2.2 0 0 1 4.4 0a2.2 2.2 0 0 1-4.4 0z" />
      </BrandGradient>
    </Canvas>
  );
}

/**
 * The outer contour ends at y 53 and the inner one at 50, leaving one unit free under the base.
 * Bar and dot share the centre x 32.
 */
export function IconAlert({ style }: BoxProps) {
  return (
    <Canvas width={64} height={54} style={style}>
      <BrandGradient>
        <Path d="M26.46 8.68a6.5 6.5 0 0 1 11.08 0l21.08 34.43a6.5 6.5 0 0 1-5.54 9.89h-42.16a6.5 6.5 0 0 1-5.54-9.89zM29.02 10.25l-21.08 34.42a3.5 3.5 0 0 0 2.98 5.33h42.16a3.5 3.5 0 0 0 2.98-5.33l-21.08-34.42a3.5 3.5 0 0 0-5.96 0zM30.3 20.7a1.7 1.7 0 0 1 3.4 0v14.97a1.7 1.7 0 0 1-3.4 0zM29.7 41.2a2.3 2.3 0 0 1 4.6 0a2.3 2.3 0 0 1-4.6 0z" />
      </BrandGradient>
    </Canvas>
  );
}
