/*
 * Answers the fund calls from canned data after short waits, without a server. Orders and
 * propositions run through the same converters as real replies, so callers get the same shapes.
 */
import { toOrders } from '@core/backend/orders/order';
import { cannedPositionsOf } from '@core/backend/reports/cannedPortfolios';
import { positionsReply } from '@core/backend/reports/cannedPositions';
import { wait } from '@core/helpers/wait';
import { cannedFunds, cannedRecommendedFunds } from './cannedFunds';
import { cannedOpenOrders } from './cannedOpenOrders';
import type { FundApi } from './fundApi';
import { toFundProposition } from './fundProposition';

export const fundApiMock: FundApi = {
  async getOpenOrders() {
    await wait(300);
    return toOrders(cannedOpenOrders);
  },

  // The confirmation id must not be empty, since fundService reports an order without one as a
  // conflict.
  async createFundOrder() {
    await wait(500);
    const reply = { smsConfirmationId: '123456', assetContractId: '123546', feeValueEstimate: 1, fee: 1 };
    return reply;
  },

  async cancelFundOrder() {
    const reply = { smsConfirmationId: '', assetContractId: '', feeValueEstimate: 1, fee: 1 };
    return reply;
  },

  // An unknown ticker gives undefined and no error.
  async findFund(ticker) {
    await wait(500);
    return cannedFunds.find((fund) => fund.ticker === ticker);
  },

  fundList: async () => cannedFunds,
  fundListAll: async () => cannedFunds,

  async fundRecommendations() {
    await wait(500);
    return cannedRecommendedFunds;
  },

  // Only the customer matters: sum, ticker and order type are ignored, and the simulated risk
  // equals the actual one.
  async fundProposition(customerId) {
    await wait(100);
    return toFundProposition({
      positions: positionsReply(cannedPositionsOf(customerId)),
      actualRisk: 5,
      actualVolatility: 0.14,
      simulatedRisk: 5,
      simulatedVolatility: 0.14,
    });
  },
};
