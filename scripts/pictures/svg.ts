export type Point = readonly [x: number, y: number];

/** A plain colour, or a vertical run of colours from top to bottom. */
export type Paint = string | readonly string[];

let paints = 0;

/** The definition of a paint, and the text that refers to it. */
export function definePaint(paint: Paint): { definition: string; reference: string } {
  if (typeof paint === 'string') return { definition: '', reference: paint };
  const id = `paint${++paints}`;
  const stops = paint.map((color, i) => `<stop offset="${i / (paint.length - 1)}" stop-color="${color}"/>`);
  const definition = `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${stops.join('')}</linearGradient>`;
  return { definition, reference: `url(#${id})` };
}

export function shape(path: string, paint: Paint, attributes = ''): string {
  const { definition, reference } = definePaint(paint);
  return `${definition}<path d="${path}" fill="${reference}" ${attributes}/>`;
}

export function line(path: string, color: string, width: number, attributes = ''): string {
  return `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${attributes}/>`;
}

export function disc(x: number, y: number, radius: number, paint: Paint, attributes = ''): string {
  const { definition, reference } = definePaint(paint);
  return `${definition}<circle cx="${x}" cy="${y}" r="${radius}" fill="${reference}" ${attributes}/>`;
}

export function box(x: number, y: number, width: number, height: number, paint: Paint, radius = 0): string {
  const { definition, reference } = definePaint(paint);
  return `${definition}<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${reference}"/>`;
}

/** Moves a drawing, and scales it about its own origin. */
export function place(drawing: string, x: number, y: number, scale = 1): string {
  return `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;
}
