/*
 * Pins down the screen from which investing or withdrawing begins, and the modes that starting
 * each flow leaves in the stores. The stores are mocked as plain objects, which each case fills
 * with just the customer fields it needs before calling the flow functions.
 */
import { getConfig } from '@core/config/config';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import * as flowStart from './flowStart';

jest.mock('@core/config/config');
jest.mock('@core/stores/appStore', () => ({ appStore: {} }));
jest.mock('@core/stores/questionStore', () => ({ questionStore: {} }));

const upToDate = { identityCardUpdated: true };
const consultative = { ...upToDate, isConsultative: true };
const expired = { basicInfoExpired: true };
const unsigned = { isConsultativeWithoutContract: true };
const hasBoth = { ...upToDate, isDigiAndConsultative: true };

const customerIs = (customer: object, testMode = true) => {
  // The mocked store is one object shared by all cases, so it is emptied in place; a leftover
  // investmentMode would change the next route.
  Object.keys(appStore).forEach((key) => Reflect.deleteProperty(appStore, key));
  // The customer is spread last, so a case can replace the default of 0, as those with 50 do.
  Object.assign(appStore, { newWithdrawalConfirmed: 0 }, customer);
  jest.mocked(getConfig).mockReturnValue({ testMode } as ReturnType<typeof getConfig>);
};

// Several rows set competing fields to fix which one wins: expired details alone lead to
// ContractStart, but together with a missing contract to IdentityCardPhotoId.
test.each<[customer: object, route: string]>([
  [expired, 'ContractStart'],
  [{ ...expired, ...unsigned }, 'IdentityCardPhotoId'],
  [{}, 'IdentityCardPhotoId'],
  [{ ...hasBoth, isConsultative: true }, 'PortfolioInvestSelectContract'],
  [upToDate, 'PortfolioPaymentSelect'],
  [{ ...upToDate, investmentMode: 'digi', paymentType: 'onetime' }, 'PortfolioPaymentSelect'],
  [{ ...upToDate, investmentMode: 'fund', paymentType: 'onetime' }, 'PortfolioPaymentBank'],
  [{ ...upToDate, investmentMode: 'fund', paymentType: 'recurring' }, 'PortfolioPaymentRecurring'],
  [{ ...upToDate, investmentMode: 'fund', paymentType: 'default' }, 'PortfolioPaymentSelect'],
  [consultative, 'FundsIntro'],
  [{ ...consultative, ...expired, ...unsigned }, 'ContractStartConsultative'],
])('a customer with %j invests from %s', (customer, route) => {
  customerIs(customer);
  expect(flowStart.investStartRoute()).toBe(route);
});

test.each<[customer: object, route: string, testMode?: boolean]>([
  [{ ...expired, ...unsigned }, 'ContractStart'],
  [{}, 'IdentityCardPhotoId'],
  [hasBoth, 'PortfolioWithdrawSelectContract'],
  [upToDate, 'PortfolioPaymentWithdrawal'],
  [{ ...upToDate, newWithdrawalConfirmed: 50 }, 'PortfolioExistingOrder'],
  [{ ...upToDate, newWithdrawalConfirmed: 50, investmentMode: 'withdrawfund' }, 'PortfolioPaymentWithdrawal'],
  [{ ...upToDate, withdrawAll: true }, 'PortfolioPaymentWithdrawal', true],
  [{ ...upToDate, withdrawAll: true }, 'PortfolioExistingOrder', false],
  [{ ...consultative, newWithdrawalConfirmed: 50 }, 'PortfolioPaymentWithdrawalList'],
  [{ ...consultative, ...unsigned, ...expired }, 'ContractStartConsultative'],
])('a customer with %j withdraws from %s', (customer, route, ...[testMode]) => {
  // A rest parameter doesn't count towards the function's length; with a third named one, Jest
  // would pass its done callback to rows of two cells. Such rows give undefined here, so testMode
  // falls back to true.
  customerIs(customer, testMode);
  expect(flowStart.getWithdrawalRoute()).toBe(route);
});

test.each([
  [{}, { investmentMode: 'digi' }, 'contract', 'withdraw'],
  [upToDate, { investmentMode: 'digi' }, undefined, 'withdraw'],
  [consultative, { investmentMode: 'fund' }, undefined, 'withdrawfund'],
  [
    { ...consultative, ...unsigned },
    { investmentMode: 'fund', contractNextScreen: 'FundsIntro' },
    undefined,
    'withdrawfund',
  ],
])('a flow of a customer with %j runs in its own mode', (customer, started, questionMode, withdrawMode) => {
  customerIs(customer);
  // The customer set-up clears only appStore, so the question mode of the previous row has to go
  // separately.
  Reflect.deleteProperty(questionStore, 'questionMode');
  flowStart.startInvest();
  expect(appStore).toMatchObject(started);
  expect(questionStore.questionMode).toBe(questionMode);
  // Runs on the state that investing has just left, so the withdrawal has to replace that mode,
  // for example "digi" with "withdraw".
  flowStart.startWithdraw();
  expect(appStore.investmentMode).toBe(withdrawMode);
});
