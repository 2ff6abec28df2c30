/*
 * Pairs each method of fundApi with the request it must send: verb, path with query and, for a new
 * order, the body. A changed path or parameter order in fundApi has to be matched here.
 */
import { type ClientCall, CUSTOMER, TOKEN } from '@core/backend/clientCall';
import { fundApi } from './fundApi';
import type { FundOrderRequest } from './fundOrder';

const order: FundOrderRequest = {
  securityId: 'KOVEUR',
  orderType: 'BUY',
  amount: 100,
  isRecurring: false,
  customerId: CUSTOMER,
};

/**
 * The ticker A&B must arrive as A%26B; a bare ampersand would end the ticker parameter and begin
 * another.
 */
export const fundCalls: readonly ClientCall[] = [
  [() => fundApi.getOpenOrders(CUSTOMER, TOKEN), 'GET /FundOrders/125849/openOrders?language=fi'],
  [() => fundApi.createFundOrder(TOKEN, CUSTOMER, order), 'POST /FundOrders/125849/create', order],
  [
    () => fundApi.cancelFundOrder(CUSTOMER, 8102, TOKEN),
    'POST /FundOrders/125849/recurringOrders/8102/delete',
  ],
  [() => fundApi.findFund('KOVEUR', TOKEN), 'GET /Fund/ticker/KOVEUR?language=fi'],
  [() => fundApi.fundList(CUSTOMER, TOKEN), 'GET /Fund/funds/125849'],
  [() => fundApi.fundListAll(TOKEN), 'GET /Fund/funds'],
  [() => fundApi.fundRecommendations(CUSTOMER, TOKEN), 'GET /Fund/recommendations/125849'],
  [
    () => fundApi.fundProposition(CUSTOMER, 12.5, 'A&B', TOKEN, 'Sell', true),
    'GET /Fund/proposition/125849?ticker=A%26B&value=12.5&orderType=Sell&sellEverything=true',
  ],
];
