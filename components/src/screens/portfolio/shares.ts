import { assetClassColors, assetClassColorsRgb, Colors } from '@core/constants/Colors';

const TEXT_COLOR_RGB = 'rgba(71, 55, 41, 1)';

export const assetClassColor = (id?: string) => assetClassColors[id ?? ''] ?? Colors.text;

/** The class colour for the first of `count` parts, and a fainter one for each that follows. */
export const fadedClassColor = (id: string | undefined, index: number, count: number) =>
  (assetClassColorsRgb[id ?? ''] ?? TEXT_COLOR_RGB).replace(/1\)$/, `${1 - index / count})`);

export interface Group<Item> {
  id: string;
  /** Carries the names that the whole group shares. */
  first: Item;
  value: number;
}

/** One group for each id, in the order in which the ids first occur. */
export function groupAndSum<Item>(
  items: readonly Item[],
  idOf: (item: Item) => string | undefined,
  valueOf: (item: Item) => number | null | undefined,
): Group<Item>[] {
  const groups = new Map<string, Group<Item>>();
  for (const item of items) {
    const id = idOf(item) ?? '';
    const group = groups.get(id) ?? { id, first: item, value: 0 };
    group.value += valueOf(item) || 0;
    groups.set(id, group);
  }
  return [...groups.values()];
}
