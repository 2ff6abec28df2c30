/** What is no list has to count as a failure, or it would show as "there is nothing". */
export function listOf<Item>(reply: readonly Item[]): Item[] {
  if (!Array.isArray(reply)) throw new Error('The reply is no list');
  return reply;
}

/** For the endpoints that answer with an empty body where there is nothing to list. */
export function listOrNothing<Item>(reply: readonly Item[] | null): Item[] {
  const isEmpty = !reply || Object.keys(reply).length === 0;
  return isEmpty ? [] : listOf(reply);
}
