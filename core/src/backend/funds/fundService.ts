import { api } from '@core/backend/api';
import type { FundProposition } from '@core/backend/reports/fundProposition';
import { handleErrors } from '@core/http/handleErrors';
import { ErrorCode, type ServiceResult } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import type { Fund } from './fund';
import type { FundOrderReply, FundOrderRequest } from './fundOrder';
import type { Order } from './order';

/** The failure is logged and raised again, for the store, which handles it itself. */
async function rethrowing<Reply>(
  context: string,
  call: (accessToken?: string) => Promise<Reply>,
): Promise<Reply> {
  try {
    return await call((await getIdentity()).accessToken);
  } catch (error) {
    handleErrors(error, context);
    throw error;
  }
}

export const getOpenOrders = (customerId: number): Promise<Order[]> =>
  rethrowing('openOrders', (accessToken) => api().funds.getOpenOrders(customerId, accessToken));

export const getCustomerFunds = (): Promise<Fund[]> =>
  rethrowing('customerFunds', (accessToken) => api().funds.fundList(appStore.customerId, accessToken));

export const customerFundRecommendations = (): Promise<Fund[]> =>
  rethrowing('customerFundRecommendations', (accessToken) =>
    api().funds.fundRecommendations(appStore.customerId, accessToken),
  );

/** An order counts only with an SMS confirmation to complete it. */
export async function createFundOrder(order: FundOrderRequest): Promise<ServiceResult<FundOrderReply>> {
  try {
    const { accessToken } = await getIdentity();
    const reply = await api().funds.createFundOrder(accessToken, appStore.customerId, order);
    const { smsConfirmationId, feeValueEstimate, fee } = reply;
    if (!smsConfirmationId) return { success: false, error: ErrorCode.CONFLICT };
    return { success: true, response: { smsConfirmationId, feeValueEstimate, fee } };
  } catch (error) {
    return { success: false, error: handleErrors(error, 'createFundOrder', 'fatal') };
  }
}

export async function cancelFundOrder(orderId: Order['id']): Promise<ServiceResult<FundOrderReply>> {
  try {
    const { accessToken } = await getIdentity();
    const response = await api().funds.cancelFundOrder(appStore.customerId, orderId, accessToken);
    return { success: true, response };
  } catch (error) {
    return { success: false, error: handleErrors(error, 'cancelFundOrder') };
  }
}

/** @param tellMissing whether a fund that does not exist gives "NOTFOUND" */
export async function findFund(ticker: string, tellMissing = false): Promise<ServiceResult<Fund>> {
  try {
    const { accessToken } = await getIdentity();
    return { success: true, response: await api().funds.findFund(ticker, accessToken) };
  } catch (error) {
    return { success: false, error: handleErrors(error, 'findFund', undefined, false, tellMissing) };
  }
}

export async function fundListAll(): Promise<ServiceResult<Fund[]>> {
  try {
    const { accessToken } = await getIdentity();
    return { success: true, response: await api().funds.fundListAll(accessToken) };
  } catch (error) {
    handleErrors(error, 'fundAll');
    return { success: false };
  }
}

/** The portfolio as the order now being entered would make it. */
export async function fundProposition(orderType: 'Buy' | 'Sell'): Promise<ServiceResult<FundProposition>> {
  try {
    const { accessToken } = await getIdentity();
    const { customerId, newWithdrawal, newInvestment, fundId, withdrawal } = appStore;
    const response = await api().funds.fundProposition(
      customerId,
      orderType === 'Sell' ? newWithdrawal : newInvestment,
      fundId ?? '',
      accessToken,
      orderType,
      withdrawal?.sellEverything === true,
    );
    return { success: true, response };
  } catch (error) {
    return { success: false, error: handleErrors(error, 'fundProposition') };
  }
}
