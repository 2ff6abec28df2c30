/*
 * Checks which portfolio type loadContract leaves in the question store and how often it fetches
 * the saved proposal. The contract service is mocked, while the stores are the shared ones, so
 * each test first puts a customer in view.
 */
import type { AppStoreServices } from '@core/backend/appStoreServices';
import { loadBasicInfo, loadForcedKnowledge } from '@core/backend/contract/contractService';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { loadContract } from './loadContract';

jest.mock('@core/backend/contract/contractService');

const getStrategy = jest.fn();

/**
 * Clears the saved proposal as well, because loadContract fetches none while one is there.
 */
const view = (isDiscretionary: boolean) =>
  Object.assign(appStore, {
    activeCustomerMaybe: { customerId: 7, isDiscretionary },
    investmentProposalSaved: undefined,
    impactShare: 0,
  });

beforeEach(() => {
  appStore.connect({
    getInvestmentProposalSaved: getStrategy,
  } as Partial<AppStoreServices> as AppStoreServices);
  // The share of 20 replaces the 0 from view(), which turns the answer from 'etf' into 'impact'.
  getStrategy.mockReset().mockResolvedValue({ impactShare: 20 } as InvestmentProposal);
  jest.mocked(loadBasicInfo).mockResolvedValue({ success: true });
  jest.mocked(loadForcedKnowledge).mockResolvedValue({ success: true });
});

test('a managed customer is asked by the strategy, which is waited for and loaded once', async () => {
  view(true);
  await loadContract();
  expect(questionStore.portfolioType).toBe('impact');
  await loadContract();
  expect(getStrategy).toHaveBeenCalledTimes(1);
});

test('an update begins without a strategy that cannot be loaded, but not without the former answers', async () => {
  view(true);
  // loadStrategy catches nothing itself, so the next line passes only because the store's loader
  // absorbs the rejection.
  getStrategy.mockRejectedValue(new Error('offline'));
  await loadContract();
  expect(questionStore.portfolioType).toBe('etf');
  // One failed part is enough for loadFormerAnswers to throw, though loadBasicInfo still succeeds.
  jest.mocked(loadForcedKnowledge).mockResolvedValue({ success: false });
  await expect(loadContract()).rejects.toThrow();
});

test('nobody else waits for a strategy', async () => {
  view(false);
  await loadContract();
  expect(questionStore.portfolioType).toBe('etf');
  expect(getStrategy).not.toHaveBeenCalled();
});
