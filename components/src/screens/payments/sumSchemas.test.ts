/*
 * Runs typed sums through the deposit and the fund schema and compares the error message, or null
 * where the sum passes. A second test checks the numbers that `readSum` makes of such text. The
 * expected messages are Finnish, so they hold only while the translation function answers in that
 * language.
 */
import { translation } from '@core/language/translation';
import { readSum } from '@core/helpers/numbers';
import { paymentFundSumValidationSchema, paymentSumValidationSchema } from './sumSchemas';

const t = translation.t as never;
const REQUIRED = 'Pakollinen tieto';
const NO_NUMBER = 'Anna luku kokonaisissa euroissa';
const minimum = (euros: number) => `Minimisijoitus ${euros} euroa`;

type Row = [sum: string | undefined, ticker: string, paymentType: string, message: string | null];

/**
 * The word 'deposit' only picks the schema in the test below; the deposit schema itself reads
 * neither ticker nor payment type.
 */
const deposit = (sum: string | undefined, message: string | null = null): Row => [
  sum,
  '',
  'deposit',
  message,
];

test.each<Row>([
  deposit(undefined, REQUIRED),
  deposit('viisi', NO_NUMBER),
  deposit('1e3', NO_NUMBER),
  deposit('5.000', NO_NUMBER),
  deposit('4', minimum(5)),
  deposit('4,99', minimum(5)),
  deposit('5'),
  deposit('1 000'),
  ['19', 'KOVEUR', 'recurring', minimum(20)],
  ['20', 'KOVEUR', 'recurring', null],
  ['49', 'KOVEUR', 'onetime', minimum(50)],
  ['50,50', 'KOVEUR', 'onetime', null],
  ['4999', 'VRPROPFDA', 'onetime', minimum(5000)],
  ['4999', 'VRPROPFDA', 'recurring', minimum(5000)],
  ['5000', 'VRPROPFDA', 'recurring', null],
  [undefined, 'KOVEUR', 'onetime', REQUIRED],
  ['viisi', 'KOVEUR', 'onetime', NO_NUMBER],
])('a sum of "%s" for "%s" as %s', async (sum, ticker, paymentType, message) => {
  const schema =
    paymentType === 'deposit' ? paymentSumValidationSchema(t) : paymentFundSumValidationSchema(t);
  // Both outcomes become a plain value, so a row that fails unexpectedly reports its message.
  const problem = await schema.validate({ sum, ticker, paymentType }).then(
    () => null,
    (error: Error) => error.message,
  );
  expect(problem).toBe(message);
});

test('what passes is stored as the same sum', () => {
  expect(['12,5', '12.50', '1 000', '1\u00a0000,05'].map(readSum)).toEqual([12.5, 12.5, 1000, 1000.05]);
  // Twenty-two digits are more than a number can hold exactly, and the answer is NaN instead of a
  // rounded sum.
  expect(readSum('1'.repeat(22))).toBeNaN();
});
