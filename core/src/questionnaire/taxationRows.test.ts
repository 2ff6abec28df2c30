/*
 * Checks how reconcileTaxation brings the taxation choice, the answer about the United States and
 * the country rows in line. Rows are written as short strings of country codes, which two helpers
 * turn into rows and back.
 */
import { reconcileTaxation } from './taxationRows';

/**
 * A dash stands for a row whose country is not chosen yet.
 */
const toRows = (codes: string) =>
  codes.split(' ').map((code) => (code === '-' ? { country: '', tin: '' } : { country: code, tin: '' }));
const toCodes = (rows: { country: string }[]) => rows.map(({ country }) => country || '-').join(' ');

// In the fourth case the empty row counts as foreign, since it is not Finnish: a new FI row comes
// first, then the US row, then the empty one, giving 'FI US -'.
test.each`
  choice                | us       | before        | after               | what
  ${''}                 | ${''}    | ${''}         | ${'-'}              | ${'one empty row before any choice'}
  ${'OnlyFinland'}      | ${'No'}  | ${'SE FI'}    | ${'FI'}             | ${'Finland alone'}
  ${'FinlandAndAbroad'} | ${'No'}  | ${'FI'}       | ${'FI -'}           | ${'a row to fill in'}
  ${'FinlandAndAbroad'} | ${'Yes'} | ${'-'}        | ${'FI US -'}        | ${'the United States after Finland'}
  ${'FinlandAndAbroad'} | ${'No'}  | ${'US'}       | ${'FI -'}           | ${'Finland also when no row is left'}
  ${'FinlandAndAbroad'} | ${'No'}  | ${'SE FI'}    | ${'FI SE'}          | ${'Finland once, and first'}
  ${'FinlandAndAbroad'} | ${'Yes'} | ${'SE EE NO'} | ${'FI US SE EE NO'} | ${'more rows than can be added'}
  ${'OnlyAbroad'}       | ${'No'}  | ${'FI SE'}    | ${'SE'}             | ${'no Finland'}
  ${'OnlyAbroad'}       | ${'Yes'} | ${'FI'}       | ${'US'}             | ${'the United States'}
  ${'OnlyAbroad'}       | ${'No'}  | ${'US SE US'} | ${'SE'}             | ${'no United States after a "No"'}
`('$choice with "$us" about the United States: $what', ({ choice, us, before, after }) => {
  // Splitting an empty string gives one empty code, hence one row, so the case without rows needs
  // its own branch.
  const taxationCountries = before ? toRows(before) : [];
  const next = reconcileTaxation({ taxationChoise: choice, isUnderUsTaxation: us, taxationCountries });
  expect([next.taxationChoise, toCodes(next.taxationCountries)]).toEqual([choice, after]);
});

// The choice falls back to '' and the row for SE keeps its number 123.
test('who pays taxes in the United States does not pay them in Finland alone, and keeps typed numbers', () => {
  const taxationCountries = [{ country: 'SE', tin: '123' }];
  expect(
    reconcileTaxation({ taxationChoise: 'OnlyFinland', isUnderUsTaxation: 'Yes', taxationCountries }),
  ).toEqual({ taxationChoise: '', taxationCountries });
});
