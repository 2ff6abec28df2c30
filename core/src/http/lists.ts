/**
 * What is no list has to count as a failure, or it would show as "there is nothing". An entry that is null is none, and
 * costs no other.
 */
export function listOf<Item>(reply: readonly (Item | null)[]): Item[] {
  if (!Array.isArray(reply)) throw new Error('The reply is no list');
  return reply.filter((item) => item !== null);
}

/**
 * For records that come without a mapper: a member that is null counts as left out, and so does an entry of a list that
 * the record holds.
 */
export const withoutNulls = <Reply extends object>(reply: Reply): Reply =>
  Object.fromEntries(
    Object.entries(reply)
      .filter(([, member]) => member !== null)
      .map(([name, member]) => [name, Array.isArray(member) ? listOf(member) : member]),
  ) as Reply;

/** For replies that are empty, or leave the list out, where there is nothing to list. */
export function listOrNothing<Item>(reply?: readonly (Item | null)[] | null): Item[] {
  const isEmpty = !reply || Object.keys(reply).length === 0;
  return isEmpty ? [] : listOf(reply);
}
