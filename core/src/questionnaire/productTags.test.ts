/*
 * Checks how a change in part one carries over to part two, and that forced products survive a new
 * selection.
 */
import { filterOut, forcedValues, selectedValues, withSelection } from './productTags';
import { type ProductKey, productKnowledgeTags } from './productKnowledge';

const answer = (selected: ProductKey[], forced: ProductKey[] = []) =>
  productKnowledgeTags.map((tag) => ({
    ...tag,
    selected: selected.includes(tag.value),
    forced: forced.includes(tag.value),
  }));

test('part two asks about the products known, and forgets those that no longer are', () => {
  const partTwo = answer(['knowledgeEquities', 'knowledgeCommodities'], ['knowledgeEquities']);
  const tags = filterOut(
    answer(['knowledgeFixedIncome', 'knowledgeEquities']),
    productKnowledgeTags,
    partTwo,
  );
  // Equities come first because tags follow the product table, not the order of selection.
  // Commodities, unknown in part one, drop out.
  expect(tags.map(({ value }) => value)).toEqual(['knowledgeEquities', 'knowledgeFixedIncome']);
  expect([selectedValues(tags), forcedValues(tags)]).toEqual([['knowledgeEquities'], ['knowledgeEquities']]);
});

test('what the back end has on record cannot be cleared', () => {
  const tags = answer(['knowledgeEquities', 'knowledgeFixedIncome'], ['knowledgeEquities']);
  // Equities stay because they are forced, while fixed income is dropped.
  expect(selectedValues(withSelection(tags, ['knowledgeCommodities']))).toEqual([
    'knowledgeEquities',
    'knowledgeCommodities',
  ]);
});
