/** Largest first. Of equal entries the later one comes first. */
export function largestFirst<Item>(items: readonly Item[], sizeOf: (item: Item) => number | string): Item[] {
  return [...items]
    .sort((a, b) => {
      const [sizeOfA, sizeOfB] = [sizeOf(a), sizeOf(b)];
      if (sizeOfA === sizeOfB) return 0;
      return sizeOfA < sizeOfB ? -1 : 1;
    })
    .reverse();
}
