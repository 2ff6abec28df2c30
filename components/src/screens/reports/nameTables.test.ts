/*
 * Checks the translation of names by plain lookup tables: parts of names go from Finnish to
 * Swedish only, while whole contract names go either way.
 */
import { NAME_PART_PAIRS, replaceContractName, replaceNameParts } from './nameTables';

// The JVK row guards the order of the pairs: were "Yksilöllinen" replaced first, "JVK" would
// follow by itself and give "Individuell Obligation" with a capital.
test.each([
  ['Yksilöllinen III', 'Individuell III'],
  ['Yksilöllinen JVK', 'Individuell obligation'],
  ['Tasapainoinen strategia', 'Balanserad strategi'],
  ['Omistukset - Omistukset', 'Innehav - Innehav'],
  ['yksilöllinen', 'yksilöllinen'],
  ['', ''],
])('%j reads %j in Swedish, and stays as it is in Finnish', (name, swedish) => {
  expect(replaceNameParts(name, 'sv')).toBe(swedish);
  expect(replaceNameParts(name, 'fi')).toBe(name);
});

test('no part is translated twice', () => {
  for (const [index, [, swedish]] of NAME_PART_PAIRS.entries()) {
    // Each replacement works on the result of those before it, so a Swedish text must not contain
    // a Finnish part that comes later.
    expect(NAME_PART_PAIRS.slice(index + 1).filter(([later]) => swedish.includes(later))).toEqual([]);
  }
});

test('contracts are named in the language of the customer, other names are left alone', () => {
  const [finnish, swedish] = [
    'Digiasiakkaan rirorizazivsopimus',
    'Kapitalförvaltningsavtal för digitala kunder',
  ];
  for (const name of [finnish, swedish]) {
    expect(replaceContractName(name, 'fi')).toBe(finnish);
    expect(replaceContractName(name, 'sv')).toBe(swedish);
  }
  expect(replaceContractName('Yksilöllinen', 'sv')).toBe('Yksilöllinen');
  expect(replaceContractName(null, 'sv')).toBe('');
});
