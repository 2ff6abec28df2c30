/*
 * Runs recordSignature on the shared stores and checks which customer records, flags and plan it
 * changes. The signed-in person and the represented customer differ only in their id, which shows
 * whose record was written. Before each test both records in the store are the person's, and the
 * clock stands still.
 */
import { cannedCustomers } from '@core/backend/authentication/cannedCustomers';
import { toCustomer } from '@core/backend/customer/customer';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { recordSignature } from './recordSignature';

const person = toCustomer(cannedCustomers[125849]);
const represented = { ...person, customerId: 7 };
const formerPlan = { riskLevel: 3 } as InvestmentProposal;
const loadPlan = jest.fn();
/**
 * The default is evaluated on each call, so signed() reads the record as it is by then.
 */
const signed = (customer = appStore.customer) => customer.basicContractSigned;

beforeEach(() => {
  // Months count from zero, so this is 5 March 2026, half past midnight local time. East of
  // Greenwich it is still 4 March in UTC, and '2026-03-05' comes out only if the local date is
  // formatted.
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 0, 30) });
  appStore.loadInvestmentProposalSaved = loadPlan;
  Object.assign(appStore, { customerMaybe: person, activeCustomerMaybe: person, openConsultative: false });
  Object.assign(appStore, { investmentProposalSaved: formerPlan, impactShare: 40, showContractBox: true });
  questionStore.investmentProposal = undefined;
});
afterEach(() => jest.useRealTimers());

test('the plan stays until it is loaded anew, unless the update has brought another', () => {
  // The questionnaire holds no proposal here, so the former plan stays and the loader is asked for
  // a fresh one.
  recordSignature(person);
  expect(appStore).toMatchObject({ impactShare: 40, showContractBox: false, updateFeedCache: true });
  expect(appStore.investmentProposalSaved).toBe(formerPlan);
  expect(loadPlan).toHaveBeenCalledTimes(1);

  // The share of the matching risk level counts, as a percentage: 0.2 at level 5 becomes 20 in the
  // app store.
  const plan = { riskLevel: 5, portfolioDistributions: [{ riskLevel: 5, impactShare: 0.2 }] };
  questionStore.riskLevel = 5;
  questionStore.investmentProposal = plan as InvestmentProposal;
  recordSignature(person);
  expect(appStore.impactShare).toBe(20);
  expect(appStore.investmentProposalSaved).toBe(plan);
});

test('the date goes to whomever the contract is about', () => {
  recordSignature(represented);
  // A code that is accepted late says nothing about who is in view by then.
  expect(appStore).toMatchObject({ showContractBox: true, impactShare: 40 });
  appStore.activeCustomerMaybe = represented;
  recordSignature(represented);
  // Customer 7 is in view but is not the signed-in person, whose own date must stay as it was.
  expect(signed()).toBe(person.basicContractSigned);
  expect(signed(appStore.activeCustomer)).toBe('2026-03-05');

  appStore.activeCustomerMaybe = person;
  recordSignature(person);
  // Now both records carry the same id, so both receive the date.
  expect([signed(), signed(appStore.activeCustomer)]).toEqual(['2026-03-05', '2026-03-05']);
});

test('the app shows the contact data that were sent, and the e-mail address with which to sign in', () => {
  const address = { street: 'Uusikatu 9', postalCode: '00999', city: 'Helsinki', country: 'FI' };
  const sent = { phone: '+358 11', address, bankAccountNumber: 'FI99' };
  // Nobody in the store has id 7 at this point, so the data sent for that customer must not reach
  // the person.
  recordSignature({ ...represented, ...sent, email: 'other@kovra.example' } as typeof person);
  expect(appStore.customer).toMatchObject({ phone: person.phone, address: person.address });
  recordSignature({ ...person, ...sent, email: 'other@kovra.example' } as typeof person);
  for (const record of [appStore.customer, appStore.activeCustomer]) {
    expect(record).toMatchObject({ ...sent, email: person.email });
  }
});

test('an advisory contract is asked for once', () => {
  // Without this flag recordSignature would return before it writes the advisory date.
  appStore.openConsultative = true;
  recordSignature(person);
  expect(appStore.isConsultativeWithoutContract).toBe(false);
  expect(appStore.activeCustomer).toMatchObject({
    isConsultative: true,
    consultativeContractSigned: '2026-03-05',
    basicContractSigned: '2026-03-05',
  });
});
