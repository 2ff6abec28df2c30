/*
 * Draws a twig of rowan over a plain sky and one stretch of land. One leaf and one bunch of
 * berries are built around their own origin, then placed, turned and scaled along the twig by
 * shares of the canvas.
 */
import { land, sky } from './landscape';
import type { Scene } from './scenes';
import { disc, line, place, shape } from './svg';

/** Seven pairs of leaflets and one at the tip, 100 units long. */
function rowanLeaf(color: string, light: string): string {
  // Points right from the origin, where it is attached, so it can be turned around that end.
  const leaflet = shape('M0 0C4 -7 17 -9 27 -2C17 4 6 5 0 0Z', color) + line('M2 -1L22 -2', light, 0.7, 0.5);
  // The middle pair has full size and the outer ones 0.76 of it, from 14 to 80 along the stem. The
  // flip lies outside the turn, so both sides slant towards the tip.
  const pairs = Array.from({ length: 7 }, (_, i) =>
    [-1, 1].map((side) =>
      place(`<g transform="scale(1 ${side})">${place(leaflet, 0, 0, { turn: -58 })}</g>`, 14 + i * 11, 0, {
        scale: 1 - Math.abs(i - 3) * 0.08,
      }),
    ),
  );
  return line('M0 0H92', color, 1.6) + pairs.flat().join('') + place(leaflet, 90, 0);
}

/**
 * Places of the berries as x and y, parted by commas.
 */
const berries = '0 0,11 -5,21 2,-9 8,3 11,14 9,25 13,-4 21,8 22,19 22,3 32,14 32'
  .split(',')
  .map((place) => place.split(' ').map(Number));

/**
 * The stalks all start at one point above the berries. A later stalk may cross an earlier berry.
 */
function bunch(color: string, light: string): string {
  return berries
    .map(
      ([x, y]) =>
        line(`M6 -22L${x} ${y}`, '#5B3A3A', 0.8) +
        disc(x, y, 6.2, color) +
        disc(x - 2, y - 2, 1.5, light, 0.7),
    )
    .join('');
}

/** A twig with ripe berries reaching in from the lower right; the left and the top stay free for texts. */
export const rowan: Scene = (canvas, tone) => {
  const { width, height } = canvas;
  const leaf = rowanLeaf(tone.soft, tone.light);
  // The twig is drawn before the leaves, which cover it where they are attached; the last leaf
  // sits exactly on its end.
  return (
    sky(canvas, tone.sky) +
    land(canvas, [0.9, 0.83, 0.86, 0.94], tone.middle) +
    line(
      `M${width + 4} ${height * 0.45}C${width * 0.92} ${height * 0.46} ${width * 0.84} ${height * 0.5} ${width * 0.76} ${height * 0.59}`,
      '#5B3A3A',
      2.6,
    ) +
    place(leaf, width * 0.91, height * 0.47, { turn: 108, scale: 0.58 }) +
    place(leaf, width * 0.82, height * 0.53, { turn: 174, scale: 0.62 }) +
    place(leaf, width * 0.76, height * 0.59, { turn: 146, scale: 0.56 }) +
    place(bunch('#F2553D', '#FFE3D6'), width * 0.81, height * 0.7, { scale: 0.72 })
  );
};
