/*
 * Draws the pictures at the head of a page. Each takes a scene, cuts it to a circle and puts an
 * object in front. The objects are drawn around or above the origin in their own units, and then
 * moved and scaled to the canvas.
 */
import type { Canvas } from './landscape';
import { quietMountains, quietWoods, stand, type Scene } from './scenes';
import { box, clipped, line, place, shape } from './svg';
import type { Tone } from './tones';

// Pictures at the head of a page: one thing in front of a round view of the landscape.

const paper = '#FFFFFF';
const ink = '#473729';
const orange = '#FFAA4D';

/**
 * On a canvas of 327 by 228 the middle is 163.5, 114 and the radius 106, which leaves 8 units
 * above and below. The width plays no part in the radius, so a canvas narrower than its height
 * would lose the sides.
 */
function roundView({ width, height }: Canvas, scene: Scene, tone: Tone, thing: string): string {
  const [x, y, radius] = [width / 2, height / 2, height / 2 - 8];
  const side = 2 * radius;
  // Two half circles, as an arc that ends where it starts draws nothing.
  const circle = `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${side} 0a${radius} ${radius} 0 1 0 ${-side} 0Z`;
  // The scene gets a square canvas as wide as the circle, so its shares count within the circle
  // and not within the whole picture.
  const view = place(scene({ width: side, height: side }, tone), x - radius, y - radius);
  // The object is added after the clipping and may stand out over the edge of the circle.
  return clipped(circle, view) + thing;
}

/**
 * The post goes 4 units below the origin, into the ground. The second board is the first one
 * turned by half, so it points left.
 */
function signpost(): string {
  const board = 'M-34 -11H30L43 0L30 11H-34Z';
  return (
    box(-4, -98, 8, 102, ink, 2) +
    place(shape(board, paper), 0, -78) +
    place(shape(board, orange), 0, -50, { turn: 180 })
  );
}

function sheet(): string {
  return (
    shape('M-44 -120H24L44 -100V0H-44Z', paper) +
    shape('M24 -120L44 -100H24Z', '#D6E6E3') +
    line('M-28 -92H8M-28 -76H28M-28 -60H28M-28 -44H12', '#B9D3CF', 4)
  );
}

export const start: Scene = (canvas, tone) =>
  roundView(canvas, quietMountains, tone, stand(canvas, signpost(), 0.5, 0.9, 0.7));

export const contract: Scene = (canvas, tone) =>
  roundView(
    canvas,
    quietWoods,
    tone,
    stand(
      canvas,
      sheet() +
        line('M-28 -20C-20 -34 -16 -34 -17 -24S-8 -16 -2 -26S6 -18 14 -20', '#2BC9AF', 3) +
        place(box(-4, -62, 8, 52, orange, 2) + shape('M-4 -10H4L0 0Z', ink), 16, -20, { turn: 38 }),
      0.5,
      0.82,
      0.56,
    ),
  );

/**
 * Each cog reaches from 0.72 to 1.22 of the radius and the ring from 0.62 to 1.02, so they overlap
 * without a gap. With 10 teeth, the cogs are 36 degrees apart.
 */
function gear(radius: number, teeth: number, color: string): string {
  const cogs = Array.from({ length: teeth }, (_, i) =>
    place(box(-radius * 0.17, -radius * 1.22, radius * 0.34, radius * 0.5, color, radius * 0.06), 0, 0, {
      turn: (360 / teeth) * i,
    }),
  );
  const ring = radius * 0.64;
  return (
    cogs.join('') +
    `<circle r="${ring + radius * 0.18}" fill="none" stroke="${color}" stroke-width="${radius * 0.4}"/>`
  );
}

/**
 * At 327 by 228 the middles are about 76 units apart, close to the 46.4 and 30.5 units that the
 * cogs reach, so the gears seem to mesh. Another ratio of width to height would pull them apart or
 * together.
 */
export const maintenance: Scene = (canvas, tone) =>
  roundView(
    canvas,
    quietMountains,
    tone,
    place(gear(38, 10, paper), canvas.width * 0.44, canvas.height * 0.5) +
      place(gear(25, 8, orange), canvas.width * 0.645, canvas.height * 0.66, { turn: 12 }),
  );
