import { ridge, sky, sun, type Canvas } from './landscape';
import type { Tone } from './tones';

export type Scene = (canvas: Canvas, tone: Tone) => string;

export const mountains: Scene = (canvas, tone) =>
  sky(canvas, tone.sky) +
  sun(canvas, [0.66, 0.42], canvas.height * 0.07, tone.light) +
  ridge(
    canvas,
    [
      [0, 0.7],
      [0.2, 0.6],
      [0.4, 0.66],
      [0.62, 0.34],
      [0.8, 0.5],
      [1, 0.3],
    ],
    [tone.far, tone.middle],
  ) +
  ridge(
    canvas,
    [
      [0, 0.8],
      [0.3, 0.82],
      [0.6, 0.62],
      [0.85, 0.7],
      [1, 0.6],
    ],
    [tone.middle, tone.near],
  ) +
  ridge(
    canvas,
    [
      [0, 0.88],
      [0.4, 0.95],
      [0.7, 0.86],
      [1, 0.84],
    ],
    [tone.near, tone.near],
  );
