/*
 * Draws whole-screen pictures as strings of SVG, each a sum of layers. SVG paints in the order of
 * the text, so the scenes run from back to front and a later layer covers an earlier one. A forest
 * comes before the land that shares its crest, so that the land is painted over it. The last scene
 * ignores the tone and has colours of its own.
 */
import { forest, island, land, sky, sun, water, type Crest } from './landscape';
import { walker } from './motifs';
import { stand, type Scene } from './scenes';
import { shape } from './svg';

// Pictures behind a whole screen: the story is told in the upper half, texts and buttons stand below.

const ridge: Crest = [0.19, 0.13, 0.19, 0.12];
const hilltop: Crest = [0.24, 0.21, 0.23, 0.28];

/** What lies below the walker is calm enough to write on. */
export const pathWithWalker: Scene = (canvas, tone) => {
  // Shares keep the path in place on any canvas: 0.5 is 200 on a width of 400.
  const x = (share: number) => share * canvas.width;
  const y = (share: number) => share * canvas.height;
  // Down the left edge, along the bottom and up the right one, widening from 0.02 of the width to
  // 0.45. Each S mirrors the control point before it, so the bends join smoothly: (0.3, 0.3) about
  // (0.34, 0.38) gives (0.38, 0.46).
  const path = [
    `M${x(0.56)} ${y(0.224)}`,
    `C${x(0.7)} ${y(0.27)} ${x(0.3)} ${y(0.3)} ${x(0.34)} ${y(0.38)}S${x(0.7)} ${y(0.7)} ${x(0.5)} ${y(1)}`,
    `H${x(0.95)}`,
    `C${x(1)} ${y(0.7)} ${x(0.5)} ${y(0.48)} ${x(0.5)} ${y(0.38)}S${x(0.78)} ${y(0.27)} ${x(0.58)} ${y(0.224)}Z`,
  ];
  return (
    sky(canvas, tone.sky) +
    sun(canvas, [0.62, 0.09], 0.025, tone.light) +
    forest(canvas, ridge, [0, 1], 0.04, tone.far) +
    land(canvas, ridge, [tone.far, tone.middle]) +
    forest(canvas, hilltop, [0, 0.4], 0.07, tone.middle) +
    forest(canvas, hilltop, [0.74, 1], 0.09, tone.middle) +
    land(canvas, hilltop, [tone.middle, tone.near, tone.near]) +
    shape(path.join(''), [tone.light, tone.near], 0.3) +
    stand(canvas, walker(tone.light, '#F3D3B5', tone.near), 0.49, 0.29, 0.07)
  );
};

const farShore: Crest = [0.47, 0.45, 0.49, 0.46];
const headland: Crest = [1.1, 0.98, 0.86, 0.77, 0.74];

export const archipelago: Scene = (canvas, tone) =>
  sky(canvas, tone.sky) +
  sun(canvas, [0.62, 0.38], 0.05, tone.light) +
  forest(canvas, farShore, [0, 1], 0.03, tone.far) +
  land(canvas, farShore, [tone.far, tone.middle]) +
  water(canvas, [0.62, 0.5], [tone.far, tone.near], tone.light) +
  forest(canvas, [0.57, 0.57], [0, 0.42], 0.09, tone.middle) +
  island(canvas, [-0.3, 0.54], 0.58, tone.middle) +
  forest(canvas, headland, [0.5, 1], 0.14, tone.near) +
  land(canvas, headland, tone.near);

/**
 * One outline, only shifted: mist(0.29) gives 0.29, 0.26, 0.30, 0.25.
 */
const mist = (crest: number): Crest => [crest, crest - 0.03, crest + 0.01, crest - 0.04];

/** Pale enough for dark texts and white boxes. */
export const morning: Scene = (canvas) =>
  sky(canvas, ['#FFFFFF', '#EEF7F5']) +
  sun(canvas, [0.72, 0.17], 0.03, '#D5EFEA') +
  forest(canvas, mist(0.29), [0, 1], 0.02, '#DCEFEC') +
  land(canvas, mist(0.29), ['#DCEFEC', '#F1F8F7']) +
  forest(canvas, mist(0.4), [0, 1], 0.03, '#D3EAE7') +
  land(canvas, mist(0.4), ['#D3EAE7', '#F1F8F7', '#FFFFFF']);
