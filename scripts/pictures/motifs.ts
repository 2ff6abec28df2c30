/*
 * Draws single objects for the landscapes as strings of SVG. Up is negative, and the ground lies
 * at 0, so a scene can set an object down by its foot and scale it from there. Parts are joined
 * from back to front, since later ones cover earlier ones. Colors come from the caller, and no
 * random numbers are used, so the same arguments give the same drawing.
 */
import { box, disc, line, place, shape, type Paint } from './svg';

// Each motif stands on the origin and is about 100 units high.

export function turbine(color: string, turn: number): string {
  // The blade starts at the origin, so that a turn swings it around the hub and not around its own
  // middle.
  const blade = shape('M-1.6 0C-2.6 -12 -1.4 -30 0 -40C1.2 -30 2 -12 1.6 0Z', color);
  // A turn of 20 puts the blades at 20, 140 and 260 degrees.
  const blades = [0, 120, 240].map((angle) => place(blade, 0, -62, { turn: turn + angle }));
  return shape('M-1.2 -62h2.4L2.6 0h-5.2Z', color) + blades.join('') + disc(0, -62, 2.6, color);
}

/**
 * From the bottom up; y is the middle of a stone and rise half its height. Neighbours overlap a
 * little: the first reaches up to -27, the second down to -25. A changed rise needs a new y for
 * the stones above.
 */
const pebbles = [
  { x: 0, y: -13, half: 46, rise: 14 },
  { x: 3, y: -36, half: 34, rise: 11 },
  { x: -3, y: -55, half: 25, rise: 9.5 },
  { x: 2, y: -71, half: 17, rise: 8 },
  { x: 0, y: -84, half: 10, rise: 6 },
];

/** Smooth stones in balance on one another. */
export function cairn(paint: Paint): string {
  const stones = pebbles.map(({ x, y, half, rise }) =>
    shape(
      `M${x - half} ${y}C${x - half} ${y - rise} ${x - half * 0.6} ${y - rise} ${x} ${y - rise}S${x + half} ${y - rise * 0.8} ${x + half} ${y}S${x + half * 0.5} ${y + rise} ${x} ${y + rise}S${x - half} ${y + rise} ${x - half} ${y}Z`,
      paint,
    ),
  );
  return stones.join('');
}

/** A long stone bridge with three arches. */
export function bridge(paint: Paint): string {
  // The curve stays below its control points: a rise of 27 puts them at -35.1, and the arch peaks
  // at about -25.8, well under the deck at -46.
  const arch = (x: number, half: number, rise: number) =>
    `M${x + half} 2C${x + half} ${-rise * 1.3} ${x - half} ${-rise * 1.3} ${x - half} 2Z`;
  const deck = 'M-230 2C-160 -20 -70 -46 0 -46S160 -20 230 2Z';
  // The arches run against the direction of the deck within one path, so they are holes through
  // which the landscape shows.
  return shape(deck + arch(0, 32, 27) + arch(-76, 28, 18) + arch(76, 28, 18), paint);
}

/**
 * The hull ends at 0, which is the line where a scene lays the boat's reflection against it.
 */
export function sailingBoat(sail: string, hull: string): string {
  return (
    shape('M2 -96C26 -66 36 -40 38 -18H2Z', sail) +
    shape('M-3 -84C-14 -58 -24 -36 -30 -18H-3Z', sail, 0.75) +
    shape('M-38 -12H46L36 0H-28Z', hull)
  );
}

/**
 * From the bottom up, the leaves get smaller and steeper. A side of -1 puts a leaf on the left.
 */
const leaves = [
  { y: -34, turn: -20, size: 1, side: 1 },
  { y: -46, turn: -24, size: 0.92, side: -1 },
  { y: -64, turn: -34, size: 0.74, side: 1 },
  { y: -74, turn: -42, size: 0.58, side: -1 },
  { y: -83, turn: -72, size: 0.44, side: 1 },
];

/** A shoot with leaves on both sides, the upper half of each in the light. */
export function sprout(paint: string, light: string): string {
  // Both halves follow the same curve along the middle of the leaf, one forth and one back, so
  // they meet without a gap.
  const leaf =
    shape('M0 0C16 1 38 -3 54 -10C44 8 16 15 0 0Z', paint) +
    shape('M0 0C10 -17 36 -22 54 -10C38 -3 16 1 0 0Z', light);
  // The flip lies outside the turn, so a leaf on the left leans up by its angle just like one on
  // the right.
  const grown = leaves.map(({ y, turn, size, side }) =>
    place(`<g transform="scale(${side} 1)">${place(leaf, 0, 0, { turn, scale: size })}</g>`, 0, y),
  );
  return line('M0 0C3 -30 -2 -60 0 -84', paint, 3.2) + grown.join('');
}

/** A row of panels tilted to the light. */
export function solarPanels(frame: string, glass: Paint): string {
  const panel = place(
    line('M30 0V16', frame, 3, 0.5) +
      shape('M0 0L14 -44H70L56 0Z', glass) +
      line('M0 0L14 -44H70L56 0ZM7 -22H63M28 0L42 -44', frame, 1.2, 0.7),
    0,
    0,
  );
  // The panels stand 14 units up, so that their posts of 16 units end 2 below the ground.
  return [-134, -66, 2, 70].map((x) => place(panel, x, -14)).join('');
}

/**
 * Each house starts where the one before ends, as -122 and 36 give -86. A new width moves all x to
 * its right.
 */
const fronts = [
  { x: -122, width: 36, height: 50 },
  { x: -86, width: 30, height: 72 },
  { x: -56, width: 38, height: 58 },
  { x: -18, width: 30, height: 84 },
  { x: 12, width: 38, height: 64 },
  { x: 50, width: 30, height: 76 },
  { x: 80, width: 40, height: 54 },
];

/** The gables of a quiet street, with some of the windows lit. */
export function houses(near: string, far: string, light: string): string {
  const street = fronts.map(({ x, width, height }, i) => {
    // The walls go 4 units into the ground, and the roof adds 0.42 of the width: the house of 84
    // by 30 is 96.6 high.
    const gable = `M${x} 4V${-height}L${x + width / 2} ${-height - width * 0.42}L${x + width} ${-height}V4Z`;
    // Two columns, each 7 units from its wall, with rows 18 apart. A fixed pattern picks the lit
    // ones: the first house has four places, of which 0 and 1 are lit and 2 and 3 stay out.
    const windows = Array.from({ length: 2 * Math.floor(height / 20) }, (_, n) =>
      (n * 5 + i * 3) % 4 < 2
        ? box(x + 7 + (n % 2) * (width - 20), 8 - height + Math.floor(n / 2) * 18, 6, 8, light, 1)
        : '',
    );
    return shape(gable, i % 2 ? near : far) + windows.join('');
  });
  return street.join('');
}

/** A person with a rucksack, walking away. */
export function walker(coat: string, skin: string, trousers: string): string {
  // Seen from behind, so the rucksack comes after the coat and the arms and covers both. The stick
  // starts where the right arm ends.
  return (
    line('M-4 -44L-7 -22L-10 -1', trousers, 8) +
    line('M4 -44L7 -24L5 -1', trousers, 8) +
    shape('M-12 -76C-12 -84 12 -84 12 -76L13 -42H-13Z', coat) +
    line('M-12 -74L-18 -50M12 -74L19 -54', coat, 6) +
    box(-9, -78, 18, 24, trousers, 5) +
    disc(0, -91, 7.5, skin) +
    line('M19 -54L23 0', trousers, 1.6)
  );
}
