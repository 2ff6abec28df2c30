/*
 * Follows a withdrawal from the form values to the request body, and checks the limits of the
 * amount and the liquidity warning. The cases share one appStore: beforeEach restores the
 * portfolios, the customer and the impact share, and each case sets its own mode. Requests are
 * caught, so their bodies can be compared without a network.
 */
import { catchRequests } from '@core/http/catchRequests';
import { translation } from '@core/language/translation';
import { appStore } from '@core/stores/appStore';
import { isPartlyIlliquid } from './LiquidityWarning';
import { keepWithdrawal, readWithdrawal, requestWithdrawal } from './withdrawal';
import { getFundMarketValue, withdrawalSchema } from './withdrawalSchema';

// Jest lifts this call above the imports, so the web storage is in place before the store loads.
jest.mock('@core/platform/secureStorage', () => jest.requireActual('@core/platform/secureStorage.web'));

const customerId = 125849;
/**
 * The value and the quantity differ, so a whole position sold by euros instead of units would fail
 * the comparison.
 */
const position = { ticker: 'KOVEUR', marketValue: 1000, quantity: 123.456 };

beforeEach(() => {
  const portfolioList = [
    { portfolioType: 'consultative', assetClasses: [{ items: [position] }] },
    { portfolioType: 'discretionary', marketValue: 10_000, assetClasses: [] },
  ];
  Object.assign(appStore, { portfolioList, activeCustomerMaybe: { customerId }, impactShare: 20 });
});

const form = (amount: string, sellEverything = false) => ({ amount, sellEverything, whyToRedeem: '' });
const some = { amount: 250.5, sellEverything: false, whytoRedeem: '' };
/**
 * The amount is 0 because unitsHeld gives undefined outside a fund sale, which leaves the 0 read
 * from the empty field.
 */
const all = { amount: 0, sellEverything: true, whytoRedeem: '' };
const sale = { securityId: 'KOVEUR', orderType: 'SELL', isRecurring: false, customerId };

// The row with 'MONEY' shows cash taking the withdrawal path even in fund mode. In the last row
// the units, 123.456, go out as unitAmount and there is no amount at all.
test.each([
  ['withdraw', 'KOVEUR', form('250,5'), 'withdraw', { ...some, customerId, isDirectOrder: false }],
  ['withdraw', undefined, form('', true), 'withdraw', { ...all, customerId, isDirectOrder: false }],
  ['withdrawfund', 'MONEY', form('250,5'), 'withdraw', { ...some, customerId, isDirectOrder: true }],
  ['withdrawfund', 'KOVEUR', form('250,5'), 'create', { ...sale, amount: 250.5, sellEverything: false }],
  [
    'withdrawfund',
    'KOVEUR',
    form('', true),
    'create',
    { ...sale, unitAmount: position.quantity, sellEverything: true },
  ],
])('the mode "%s" with the fund %s asks for what was entered', async (mode, fundId, values, path, body) => {
  Object.assign(appStore, { investmentMode: mode, fundId });
  keepWithdrawal(values);
  // The snapshot has to be taken before the store is overwritten below: the expected bodies then
  // prove that neither the 9 nor 'KOVPOH' leaks into the request.
  const inProgress = readWithdrawal(appStore.withdrawal!);
  // Another flow begins before the request goes out.
  Object.assign(appStore, { investmentMode: 'default', fundId: 'KOVPOH', newWithdrawal: 9 });
  const sent = catchRequests(() => ({ body: { smsConfirmationId: 'w1' } }));
  expect(await requestWithdrawal(inProgress)).toMatchObject({ success: true });
  expect(sent).toMatchObject([{ method: 'POST', url: expect.stringContaining(`/${path}`) }]);
  // The strict comparison also counts keys that hold undefined, which toEqual would let pass.
  expect(sent[0].body).toStrictEqual(body);
});

const TOO_MUCH = expect.stringContaining('suurempi kuin markkina-arvo');

// The limits are 0.9 × 10 000 = 9 000 for the managed portfolio and 0.9 × 1000 = 900 for the fund.
// There is no position for 'MONEY', so a million passes.
test.each([
  ['withdraw', 'KOVEUR', form(''), 'Pakollinen tieto'],
  ['withdraw', 'KOVEUR', form('4,99'), 'Minimilunastus 5 euroa'],
  ['withdraw', 'KOVEUR', form('5'), null],
  ['withdraw', 'KOVEUR', form('9 000'), null],
  ['withdraw', 'KOVEUR', form('9001'), TOO_MUCH],
  ['withdraw', 'KOVEUR', form('', true), null],
  ['withdrawfund', 'KOVEUR', form('900'), null],
  ['withdrawfund', 'KOVEUR', form('901'), TOO_MUCH],
  ['withdrawfund', 'MONEY', form('1000000'), null],
])(
  'in the mode "%s" with the fund %s the form %j is answered by %s',
  async (mode, fundId, values, message) => {
    Object.assign(appStore, { investmentMode: mode, fundId });
    const schema = withdrawalSchema(getFundMarketValue(mode === 'withdrawfund'))(translation.t as never);
    // An empty amount is passed as undefined, and both outcomes become a plain value: null when
    // the form is accepted, the message when it is rejected.
    const problem = await schema.validate({ ...values, amount: values.amount || undefined }).then(
      () => null,
      (error: Error) => error.message,
    );
    expect(problem).toEqual(message);
  },
);

// With an impact share of 20 the liquid part is 0.95 × 10 000 × 80 / 100 = 7600. Exactly that much
// doesn't warn, and one euro more does.
test.each([
  ['withdraw', 20, form('7600'), false],
  ['withdraw', 20, form('7601'), true],
  ['withdraw', 20, form('', true), true],
  ['withdraw', 0, form('', true), false],
  ['withdrawfund', 20, form('', true), false],
])(
  'in the mode "%s" with an impact share of %d the form %j warns: %s',
  (mode, impactShare, values, warns) => {
    Object.assign(appStore, { investmentMode: mode, impactShare });
    expect(isPartlyIlliquid(values)).toBe(warns);
  },
);
