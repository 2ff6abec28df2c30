/*
 * Checks the rules for saving an order by comparing a map from field path to message. Receivers,
 * days and months go through the real schema, and only the translation is replaced.
 */
import { ValidationError } from 'yup';
import { ErrorMessages } from '@components/kit/errorMessages';
import { validationSchema } from './deliveryRules';

/**
 * This translation returns its key, so the expected messages are the ErrorMessages entries
 * themselves.
 */
const schema = validationSchema(((key: string) => key) as never);
const { required, missingEmail, incorrectEmail, uniqueEmail } = ErrorMessages;

/** The first message of each field. */
async function messagesFor(order: object) {
  // One valid receiver keeps the cases about days free of receiver messages; a case with its own
  // list overrides it.
  const receivers = [{ email: 'a@kovra.example' }];
  const error = await schema
    .validate({ receivers, ...order }, { abortEarly: false })
    .catch((reason) => reason);
  // A valid order resolves to its values instead of an error, and so gives an empty map.
  if (!(error instanceof ValidationError)) return {};
  // Object.fromEntries keeps the last entry of a repeated path, so the reversal lets the first
  // message win.
  return Object.fromEntries(error.inner.map(({ path, message }) => [path, message]).reverse());
}

/**
 * This frequency needs neither day nor month, which leaves only messages about receivers.
 */
const quarterly = { delivery: 'EveryThreeMonths' };

test.each<[string, object, object]>([
  ['a day of the week', { delivery: 'Weekly', deliveryDay: 7 }, {}],
  ['a day of the month as weekday', { delivery: 'Weekly', deliveryDay: 15 }, { deliveryDay: required }],
  ['no weekday', { delivery: 'Weekly' }, { deliveryDay: required }],
  ['the last day of each month', { delivery: 'Monthly', deliveryDay: 0 }, {}],
  ['no day of the month', { delivery: 'Monthly' }, { deliveryDay: required }],
  [
    'the last day of no month',
    { delivery: 'YearlySpecificDay', deliveryDay: 0 },
    { deliveryDay: required, deliveryMonth: required },
  ],
  ['a day of the year', { delivery: 'YearlySpecificDay', deliveryDay: 28, deliveryMonth: 2 }, {}],
  ['what an earlier choice has left', { delivery: 'EverySixMonths', deliveryDay: 0, deliveryMonth: 3 }, {}],
])('%s', async (_, order, messages) => {
  expect(await messagesFor(order)).toEqual(messages);
});

test('recipients need an address each, and one of their own', async () => {
  // Indexes 2 and 3 repeat index 0. Index 1 differs in case and counts as another address, and the
  // missing ones at 4 and 6 are not repeats of each other.
  const emails = [
    'a@kovra.example',
    'A@kovra.example',
    'a@kovra.example',
    'a@kovra.example',
    undefined,
    'b',
    undefined,
  ];
  const receivers = emails.map((email) => ({ email }));
  expect(await messagesFor({ ...quarterly, receivers })).toEqual({
    'receivers[2].email': uniqueEmail,
    'receivers[3].email': uniqueEmail,
    'receivers[4].email': missingEmail,
    'receivers[5].email': incorrectEmail,
    'receivers[6].email': missingEmail,
  });
});
