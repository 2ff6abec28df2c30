/** 1, 2 or 5 times a power of ten: the smallest such distance between the marks of an axis from `finest` on. */
export function roundStep(finest: number): number {
  const magnitude = 10 ** Math.floor(Math.log10(finest));
  const factor = [1, 2, 5].find((candidate) => candidate * magnitude >= finest) ?? 10;
  return factor * magnitude;
}
