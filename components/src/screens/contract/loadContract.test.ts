import { loadBasicInfo, loadForcedKnowledge } from '@core/backend/contract/contractService';
import type { InvestmentProposal } from '@core/backend/customer/investmentProposal';
import { appStore } from '@core/stores/appStore';
import { questionStore } from '@core/stores/questionStore';
import { loadContract } from './loadContract';

jest.mock('@core/backend/contract/contractService');

const loadPlan = jest.fn();
const view = (isDiscretionary: boolean) =>
  Object.assign(appStore, {
    activeCustomerMaybe: { customerId: 7, isDiscretionary },
    investmentProposalSaved: undefined,
    impactShare: 0,
    loadInvestmentProposalSaved: loadPlan,
  });

beforeEach(() => {
  loadPlan.mockReset();
  jest.mocked(loadBasicInfo).mockResolvedValue({ success: true });
  jest.mocked(loadForcedKnowledge).mockResolvedValue({ success: true });
});

test('a managed customer starts once the strategy is there, and is asked by it', async () => {
  view(true);
  await expect(loadContract()).rejects.toThrow();
  loadPlan.mockImplementation(async () =>
    Object.assign(appStore, { investmentProposalSaved: {} as InvestmentProposal, impactShare: 20 }),
  );
  await loadContract();
  expect(questionStore.portfolioType).toBe('impact');
  await loadContract();
  expect(loadPlan).toHaveBeenCalledTimes(2);
});

test('nobody else waits for a strategy', async () => {
  view(false);
  await loadContract();
  expect(questionStore.portfolioType).toBe('etf');
  expect(loadPlan).not.toHaveBeenCalled();
});
