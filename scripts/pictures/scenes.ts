/*
 * Builds landscapes as strings of SVG from a canvas and a tone. Layers are joined from back to
 * front, as later ones cover earlier ones: the sky first, then the sun and far land, and the near
 * ground towards the end. Places and sizes are shares of the canvas, which lets a scene fill a
 * square as well as a strip. Motifs are set down by their foot, and the land or water drawn after
 * them often hides where they end.
 */
import { forest, island, land, peak, sky, sun, water, type Canvas, type Crest } from './landscape';
import { bridge, cairn, houses, sailingBoat, solarPanels, sprout, turbine } from './motifs';
import { mirrored, place } from './svg';
import type { Tone } from './tones';

// White texts stand on the left of these pictures and a pie chart on the right, so what is bright
// stays in a column right of the middle.

export type Scene = (canvas: Canvas, tone: Tone) => string;

/**
 * Smaller numbers are higher. The three crests lie below one another, so each land leaves a strip
 * of the one behind it in view.
 */
const hills: Crest = [0.62, 0.55, 0.6, 0.52, 0.58];
const lowHills: Crest = [0.76, 0.72, 0.78, 0.7];
const foreground: Crest = [0.86, 0.9, 0.88, 0.83];

/** Puts a motif of 100 units into a landscape; place and size are shares of the canvas. */
export function stand({ width, height }: Canvas, motif: string, x: number, y: number, size: number): string {
  // Only the height sets the scale, so a motif keeps its proportions in a wide picture. A size of
  // 0.5 on a height of 400 scales by 2 and makes 100 units 200 high.
  return place(motif, x * width, y * height, { scale: (size * height) / 100 });
}

/**
 * The hills come after the sun and hide what is below their crest.
 */
function horizon(canvas: Canvas, tone: Tone, sunX: number, sunY: number, radius: number): string {
  return (
    sky(canvas, tone.sky) +
    sun(canvas, [sunX, sunY], radius, tone.light) +
    land(canvas, hills, [tone.far, tone.middle])
  );
}

function nearGround(canvas: Canvas, tone: Tone): string {
  return land(canvas, lowHills, [tone.middle, tone.near]) + land(canvas, foreground, tone.near);
}

/** Mountains without a sun, to write on. */
export const quietMountains: Scene = (canvas, tone) => sky(canvas, tone.sky) + range(canvas, tone);

export const mountains: Scene = (canvas, tone) =>
  sky(canvas, tone.sky) + sun(canvas, [0.665, 0.27], 0.055, tone.light) + range(canvas, tone);

/**
 * The highest peak comes last of the three and stands before the others; the ground then covers
 * their straight lower edges.
 */
function range(canvas: Canvas, tone: Tone): string {
  return (
    peak(canvas, [0.3, 0.46], [tone.far, tone.middle], tone.light) +
    peak(canvas, [0.93, 0.44], [tone.far, tone.middle], tone.light) +
    peak(canvas, [0.6, 0.25], [tone.far, tone.near], tone.light) +
    nearGround(canvas, tone)
  );
}

/** Woods without a sun, to write on. */
export const quietWoods: Scene = (canvas, tone) => sky(canvas, tone.sky) + treeLines(canvas, tone);

export const woods: Scene = (canvas, tone) =>
  sky(canvas, tone.sky) + sun(canvas, [0.6, 0.4], 0.13, tone.light) + treeLines(canvas, tone);

/**
 * Each row of trees comes just before the land it grows on, as the trees start a little below the
 * crest and the land has to cover their feet. In front, trees stand only at the sides, which keeps
 * the view open between 0.3 and 0.86 of the width.
 */
function treeLines(canvas: Canvas, tone: Tone): string {
  return (
    forest(canvas, hills, [0, 1], 0.12, tone.far) +
    land(canvas, hills, [tone.far, tone.middle]) +
    forest(canvas, lowHills, [0, 1], 0.2, tone.middle) +
    land(canvas, lowHills, [tone.middle, tone.near]) +
    forest(canvas, foreground, [0, 0.3], 0.3, tone.near) +
    forest(canvas, foreground, [0.86, 1], 0.34, tone.near) +
    land(canvas, foreground, tone.near)
  );
}

/**
 * The island runs past the right edge, so it looks like a headland with the trees on it. The last
 * land sinks below the canvas before the middle, as 1.04 is under the lower edge, and leaves a
 * bank on the left.
 */
export const lake: Scene = (canvas, tone) =>
  horizon(canvas, tone, 0.6, 0.4, 0.08) +
  water(canvas, [0.6, 0.62], [tone.far, tone.near], tone.light) +
  forest(canvas, [0.72, 0.72], [0.83, 1], 0.13, tone.middle) +
  island(canvas, [0.78, 1.2], 0.735, tone.middle) +
  land(canvas, [0.8, 0.92, 1.04, 1.04, 1.04], tone.near);

/**
 * The stones stand at 0.78, below the shore at 0.68, and so in the water. The reflection turns
 * around that same 0.78; the two have to change together.
 */
export const balance: Scene = (canvas, tone) => {
  const stones = stand(canvas, cairn([tone.light, tone.soft, tone.far]), 0.58, 0.78, 0.5);
  return (
    horizon(canvas, tone, 0.66, 0.3, 0.055) +
    water(canvas, [0.66, 0.68], [tone.middle, tone.near], tone.light) +
    mirrored(stones, canvas.height * 0.78, 0.2) +
    stones
  );
};

/**
 * The bridge stands right on the shore line at 0.7, which is also the line of its reflection.
 */
export const crossing: Scene = (canvas, tone) => {
  const arches = stand(canvas, bridge(tone.near), 0.6, 0.7, 0.42);
  return (
    horizon(canvas, tone, 0.6, 0.36, 0.08) +
    water(canvas, [0.6, 0.7], [tone.far, tone.near], tone.light) +
    mirrored(arches, canvas.height * 0.7, 0.3) +
    arches
  );
};

/**
 * The foot of the shoot at 0.9 lies just under the crest of the foreground, which is drawn last
 * and covers it.
 */
export const growth: Scene = (canvas, tone) =>
  horizon(canvas, tone, 0.72, 0.2, 0.045) +
  land(canvas, lowHills, [tone.middle, tone.near]) +
  stand(canvas, sprout(tone.soft, tone.light), 0.58, 0.9, 0.62) +
  land(canvas, foreground, tone.near);

/**
 * The small turbine comes before the hills and seems to stand behind them; the other two come
 * before the near ground. Different turns keep the blades from looking alike.
 */
export const windmills: Scene = (canvas, tone) =>
  sky(canvas, tone.sky) +
  sun(canvas, [0.48, 0.55], 0.05, tone.light) +
  stand(canvas, turbine(tone.soft, 20), 0.36, 0.6, 0.36) +
  land(canvas, hills, [tone.far, tone.middle]) +
  stand(canvas, turbine(tone.soft, 48), 0.84, 0.78, 0.54) +
  stand(canvas, turbine(tone.light, 8), 0.6, 0.82, 0.76) +
  nearGround(canvas, tone);

/**
 * The same panels twice: small behind the low hills, and nearly double the size before them.
 */
export const sunfield: Scene = (canvas, tone) => {
  const panels = solarPanels(tone.light, [tone.soft, tone.far]);
  return (
    horizon(canvas, tone, 0.6, 0.28, 0.09) +
    stand(canvas, panels, 0.6, 0.71, 0.28) +
    land(canvas, lowHills, [tone.middle, tone.near]) +
    stand(canvas, panels, 0.5, 0.93, 0.52) +
    land(canvas, foreground, tone.near)
  );
};

/**
 * The boat floats at 0.72, in front of the shore at 0.62, and its reflection uses the same line.
 */
export const sailing: Scene = (canvas, tone) => {
  const boat = stand(canvas, sailingBoat(tone.light, tone.near), 0.58, 0.72, 0.4);
  return (
    horizon(canvas, tone, 0.72, 0.38, 0.06) +
    water(canvas, [0.72, 0.62], [tone.far, tone.near], tone.light) +
    mirrored(boat, canvas.height * 0.72, 0.2) +
    boat
  );
};

/**
 * Here the water comes after the street, as the walls reach a little below the shore and it has to
 * cover them. The reflection follows last, or the water would hide it.
 */
export const town: Scene = (canvas, tone) => {
  const street = stand(canvas, houses(tone.near, tone.middle, tone.light), 0.64, 0.72, 0.44);
  return (
    horizon(canvas, tone, 0.5, 0.32, 0.07) +
    street +
    water(canvas, [0.5, 0.72], [tone.middle, tone.near], tone.light) +
    mirrored(street, canvas.height * 0.72, 0.25)
  );
};
