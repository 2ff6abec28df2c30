import { box, disc, glow, line, shape, type Paint, type Point } from './svg';

/** The canvas that a landscape fills, in layout units. */
export interface Canvas {
  width: number;
  height: number;
}

/** How high some land stands, at even steps from left to right; shares of the canvas, 0 at the top. */
export type Crest = readonly number[];

export function sky({ width, height }: Canvas, paint: Paint): string {
  return box(0, 0, width, height, paint);
}

/** A low sun in its glow. The radius is a share of the height. */
export function sun({ width, height }: Canvas, [x, y]: Point, radius: number, color: string): string {
  const size = radius * height;
  return glow(x * width, y * height, size * 6, color) + disc(x * width, y * height, size, color);
}

/** A smooth curve through the points of a crest. */
function crestAt(crest: Crest, x: number): number {
  const steps = crest.length - 1;
  const at = (i: number) => crest[Math.min(Math.max(i, 0), steps)];
  const i = Math.min(Math.max(Math.floor(x * steps), 0), steps - 1);
  const t = x * steps - i;
  const [before, start, end, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
  const bend = 2 * before - 5 * start + 4 * end - after + t * (3 * (start - end) + after - before);
  return start + (t / 2) * (end - before + t * bend);
}

/** Land from its crest down to the lower edge. */
export function land({ width, height }: Canvas, crest: Crest, paint: Paint): string {
  const steps = 120;
  const points = Array.from(
    { length: steps + 1 },
    (_, i) => `${(i / steps) * width} ${crestAt(crest, i / steps) * height}`,
  );
  return shape(`M${points.join('L')}V${height}H0Z`, paint);
}

/** A flat island between two shares of the width. */
export function island({ width, height }: Canvas, [from, to]: Point, shore: number, paint: Paint): string {
  const middle = ((from + to) / 2) * width;
  return shape(
    `M${from * width} ${shore * height}Q${middle} ${(shore - 0.035) * height} ${to * width} ${shore * height}Z`,
    paint,
  );
}

/** A mountain with straight slopes, the light on its right side. */
export function peak(
  { width, height }: Canvas,
  [x, y]: Point,
  paint: readonly string[],
  light: string,
): string {
  const [left, top, rise] = [x * width, y * height, height * (1 - y)];
  const reach = rise * 1.05;
  const slope = `M${left} ${top}l${reach} ${rise}`;
  const edge = `l${reach * 0.12} ${-rise * 0.2}l${-reach * 0.09} ${-rise * 0.24}l${reach * 0.06} ${-rise * 0.22}l${-reach * 0.08} ${-rise * 0.16}Z`;
  return (
    shape(`${slope}h${-2 * reach}Z`, paint) + shape(`${slope}h${-reach}${edge}`, [light, paint[1]], 0.22)
  );
}

/** Still water from its shore down, with the light of a low sun on it. */
export function water({ width, height }: Canvas, [sunX, shore]: Point, paint: Paint, light: string): string {
  const depth = height * (1 - shore);
  const unit = Math.min(width, height);
  const ripples = Array.from({ length: 7 }, (_, i) => {
    const y = height * shore + depth * (0.06 + 0.013 * i * (i + 4));
    const half = unit * (0.035 + 0.02 * ((i * 5) % 4) + 0.008 * i);
    const x = sunX * width + (i % 2 ? 0.02 : -0.02) * unit;
    return line(`M${x - half} ${y}h${2 * half}`, light, Math.max(unit * 0.008, 1), 0.5 - 0.06 * i);
  });
  return box(0, shore * height, width, depth, paint) + ripples.join('');
}

/** Conifers along a crest, from one share of the width to another. */
export function forest(
  { width, height }: Canvas,
  crest: Crest,
  [from, to]: Point,
  size: number,
  paint: Paint,
): string {
  const spacing = size * height * 0.19;
  const count = Math.ceil(((to - from) * width) / spacing) + 1;
  const trees = Array.from({ length: count }, (_, i) => {
    const x = from + ((i + 0.3 * Math.sin(i * 7)) * spacing) / width;
    const tall = size * height * (0.72 + 0.28 * Math.sin(i * 2.4) * Math.cos(i * 1.3));
    const foot = crestAt(crest, x) * height + size * height * 0.1;
    const half = tall * 0.2;
    return `M${x * width} ${foot - tall}q${half * 0.25} ${tall * 0.6} ${half} ${tall}h${-2 * half}q${half * 0.75} ${-tall * 0.4} ${half} ${-tall}z`;
  });
  return shape(trees.join(''), paint);
}
