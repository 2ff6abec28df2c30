export type Point = readonly [x: number, y: number];

/** A plain colour, or a run of colours from top to bottom. */
export type Paint = string | readonly string[];

let definitions = 0;

/** Hands a paint's reference to a shape, and puts the definition that it needs in front. */
function painted(paint: Paint, draw: (reference: string) => string): string {
  if (typeof paint === 'string') return draw(paint);
  const id = `run${++definitions}`;
  const stops = paint.map((color, i) => `<stop offset="${i / (paint.length - 1)}" stop-color="${color}"/>`);
  return `<linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient>${draw(`url(#${id})`)}`;
}

export function shape(path: string, paint: Paint, opacity = 1): string {
  return painted(paint, (fill) => `<path fill="${fill}" opacity="${opacity}" d="${path}"/>`);
}

export function line(path: string, color: string, width: number, opacity = 1): string {
  return `<path fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}" d="${path}"/>`;
}

export function disc(x: number, y: number, radius: number, paint: Paint, opacity = 1): string {
  return painted(
    paint,
    (fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" opacity="${opacity}"/>`,
  );
}

export function box(x: number, y: number, width: number, height: number, paint: Paint, radius = 0): string {
  return painted(
    paint,
    (fill) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`,
  );
}

/** A soft light that fades out evenly. */
export function glow(x: number, y: number, radius: number, color: string): string {
  const id = `glow${++definitions}`;
  const stops = [0.5, 0.24, 0.08, 0].map(
    (opacity, i) => `<stop offset="${i / 3}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
  return `<radialGradient id="${id}">${stops.join('')}</radialGradient>${disc(x, y, radius, `url(#${id})`)}`;
}

interface Placement {
  scale?: number;
  turn?: number;
  opacity?: number;
}

/** Moves a drawing that was made around the origin. */
export function place(
  drawing: string,
  x: number,
  y: number,
  { scale = 1, turn = 0, opacity = 1 }: Placement = {},
) {
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})" opacity="${opacity}">${drawing}</g>`;
}

/** The drawing upside down below a water line, as the water shows it. */
export function mirrored(drawing: string, waterLine: number, opacity = 0.25): string {
  return `<g transform="translate(0 ${2 * waterLine}) scale(1 -1)" opacity="${opacity}">${drawing}</g>`;
}

/** Shows only what lies inside a path. */
export function clipped(path: string, drawing: string): string {
  const id = `cut${++definitions}`;
  return `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${drawing}</g>`;
}
