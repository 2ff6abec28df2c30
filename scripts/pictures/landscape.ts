import { area, curveBasis } from 'd3-shape';

import { box, definePaint, disc, shape, type Paint, type Point } from './svg';

/** The canvas that a landscape fills, in layout units. */
export interface Canvas {
  width: number;
  height: number;
}

export function sky({ width, height }: Canvas, paint: Paint): string {
  return box(0, 0, width, height, paint);
}

/** Land below a soft crest. The crest's points are shares of the canvas. */
export function ridge({ width, height }: Canvas, crest: readonly Point[], paint: Paint): string {
  const land = area<Point>()
    .x(([x]) => x * width)
    .y0(height)
    .y1(([, y]) => y * height)
    .curve(curveBasis);
  return shape(land([...crest]) ?? '', paint);
}

/** A low sun in its glow. */
export function sun({ width, height }: Canvas, [x, y]: Point, radius: number, color: string): string {
  const id = `glow${x}${y}${radius}`.replaceAll('.', '-');
  return `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity=".55"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>
    ${disc(x * width, y * height, radius * 5, `url(#${id})`)}${disc(x * width, y * height, radius, color)}`;
}

export { definePaint };
