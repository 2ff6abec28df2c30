/** The calendar year that lies so many years ahead. */
export const formatXLabel = (offset: number): string =>
  Number.isInteger(offset) ? String(new Date().getFullYear() + offset) : '';

/** An amount short enough for an axis: "0 €", "500 €", "2.5 k€", "1 M€". */
export function formatYLabel(value: number): string {
  const size = Math.abs(value);
  if (size < 1) return '0 €';
  if (size < 1000) return `${value} €`;
  if (size < 1_000_000) return `${value / 1000} k€`;
  return `${value / 1_000_000} M€`;
}
