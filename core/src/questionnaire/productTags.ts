import type { TagAnswer } from './answers';

const valuesOf = (tags: readonly TagAnswer[], isMeant: (tag: TagAnswer) => boolean) =>
  tags.filter(isMeant).map(({ value }) => value);

export const selectedValues = (tags: readonly TagAnswer[]) => valuesOf(tags, ({ selected }) => selected);
export const forcedValues = (tags: readonly TagAnswer[]) => valuesOf(tags, ({ forced }) => forced);

/** The products of part two: those chosen in part one, as far as part two has answered them before. */
export function filterOut(
  partOne: readonly TagAnswer[],
  catalogueTags: readonly TagAnswer[],
  partTwo: readonly TagAnswer[],
): TagAnswer[] {
  const offered = selectedValues(partOne);
  const selected = selectedValues(partTwo);
  const forced = forcedValues(partTwo);
  return catalogueTags
    .filter(({ value }) => offered.includes(value))
    .map((tag) => ({
      ...tag,
      selected: selected.includes(tag.value),
      forced: forced.includes(tag.value),
    }));
}

/** Puts what the back end has on record before the rest. */
export const sortByForced = (a: TagAnswer, b: TagAnswer) => Number(b.forced) - Number(a.forced);

/** A forced product stays selected, whatever was ticked. */
export const withSelection = (tags: readonly TagAnswer[], values: readonly string[]): TagAnswer[] =>
  tags.map((tag) => ({ ...tag, selected: tag.forced || values.includes(tag.value) }));
