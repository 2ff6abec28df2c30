/*
 * Runs the proposal hooks against spied customer requests and the real questionStore. The tests
 * follow a reply through its checks into the store, and make sure that a reply which is refused,
 * or comes for the wrong customer, leaves the store as it was.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { cannedProposal, cannedSavedStrategy } from '@core/backend/customer/cannedProposals';
import { customers } from '@core/backend/customer/customerService';
import {
  toInvestmentProposal,
  toInvestmentProposalFromSaved,
} from '@core/backend/customer/investmentProposal';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import {
  useInvestmentProposalContractUpdate,
  useInvestmentProposalOnboardingFinal,
} from './useInvestmentProposal';

const proposal = toInvestmentProposal(cannedProposal);
/**
 * Lays the changes over a complete proposal, so a test names just the fields that matter to it.
 */
const answerWith = (reply: Partial<typeof proposal>) =>
  jest.spyOn(customers, 'getInvestmentProposalOnboarding').mockResolvedValue({ ...proposal, ...reply });

// The store is shared by the tests, and some of them expect its untouched values, such as a risk
// level of 0.
beforeEach(() => {
  questionStore.reset();
  runInAction(() => (questionStore.investmentProposal = undefined));
});
afterEach(() => jest.restoreAllMocks());

// Level 5 has a distribution, whose strategy is 'etf-5'. Level 11 has none, so the lookup finds
// nothing and '7' is stored.
test.each([
  ['its strategy', 5, 'etf-5'],
  ['the usual strategy where it has none', 11, '7'],
])('the recommended level is stored with %s', async (_, riskLevel, strategyIdentifier) => {
  answerWith({ riskLevel });
  const { result } = renderHook(useInvestmentProposalOnboardingFinal);
  await waitFor(() => expect(result.current.investmentProposal).toBeDefined());
  expect(questionStore).toMatchObject({ riskLevel, strategyIdentifier });
  expect(questionStore.investmentProposal).toBe(result.current.investmentProposal);
});

/**
 * Spread into the second case below, so that its expected return is the one figure lacking.
 */
const [strategy] = cannedProposal.investmentStrategies;

test.each([
  ['a distribution', { investmentStrategies: [] }],
  ['the figures of one', { investmentStrategies: [{ ...strategy, expectedReturn: null }] }],
  ['a level', { riskProfile: { ...cannedProposal.riskProfile, riskLevel: null as unknown as number } }],
])('a proposal without %s has failed, and can be asked for again', async (_, changes) => {
  answerWith(toInvestmentProposal({ ...cannedProposal, ...changes }));
  const { result } = renderHook(useInvestmentProposalOnboardingFinal);
  await waitFor(() => expect(result.current.error).toBe(true));
  // The check throws before anything is stored, so the level is still 0.
  expect(questionStore.riskLevel).toBe(0);
  answerWith({});
  // The spy was given a good reply first, as retry sends the request again.
  act(() => result.current.retry());
  await waitFor(() => expect(result.current.investmentProposal).toBeDefined());
});

describe('the update of a contract', () => {
  const saved = toInvestmentProposalFromSaved(cannedSavedStrategy);
  // The hook compares the customer in view with the one it asked for, so a test sets this before
  // it renders.
  const viewCustomer = (customerId: number) =>
    runInAction(() => Object.assign(appStore, { activeCustomerMaybe: { customerId } }));

  test('asks for a proposal of the same kind as the present strategy', async () => {
    viewCustomer(7);
    jest.spyOn(customers, 'getInvestmentProposalSaved').mockResolvedValue(saved);
    const ask = jest.spyOn(customers, 'getInvestmentProposal').mockImplementation(async () => {
      // Checked while the request is being made: the type of portfolio has to be chosen by then,
      // not merely by the end. A failure here rejects the request, and no proposal would arrive.
      expect(questionStore.isImpact).toBe(true);
      return proposal;
    });
    const { result } = renderHook(() => useInvestmentProposalContractUpdate(7));
    await waitFor(() => expect(result.current.investmentProposal).toBeDefined());
    expect(ask).toHaveBeenCalledWith(7);
  });

  test('stores nothing that comes for a customer who is no longer in view', async () => {
    viewCustomer(7);
    jest.spyOn(customers, 'getInvestmentProposalSaved').mockResolvedValue(saved);
    jest.spyOn(customers, 'getInvestmentProposal').mockImplementation(async () => {
      // The view changes from 7 to 8 while the request for 7 is under way, so its reply is refused
      // on arrival.
      viewCustomer(8);
      return proposal;
    });
    const { result } = renderHook(() => useInvestmentProposalContractUpdate(7));
    await waitFor(() => expect(result.current.error).toBe(true));
    expect(questionStore).toMatchObject({ riskLevel: 0, investmentProposal: undefined });
  });
});
