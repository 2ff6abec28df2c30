/*
 * Gives the app its fund operations: each one fetches the access token, takes the customer from
 * the store or the caller, and calls api().funds. Open orders, customer funds and recommendations
 * come back as plain lists through rethrowing, whereas the other operations give a ServiceResult.
 */
import { api } from '@core/backend/api';
import type { Order } from '@core/backend/orders/order';
import { rethrowing, withErrorKind, withFlag } from '@core/backend/resultStyles';
import { conflict, type ServiceResult, succeeded } from '@core/http/serviceResult';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';
import type { Fund } from './fund';
import type { FundOrderReply, FundOrderRequest } from './fundOrder';
import type { FundProposition } from './fundProposition';

/**
 * Read anew for each call, so no token is kept in this module.
 */
const token = async () => (await getIdentity()).accessToken;

export const getOpenOrders = (customerId: number): Promise<Order[]> =>
  rethrowing('openOrders', async () => api().funds.getOpenOrders(customerId, await token()));

export const getCustomerFunds = (): Promise<Fund[]> =>
  rethrowing('customerFunds', async () => api().funds.fundList(appStore.customerId, await token()));

export const customerFundRecommendations = (): Promise<Fund[]> =>
  rethrowing('customerFundRecommendations', async () =>
    api().funds.fundRecommendations(appStore.customerId, await token()),
  );

/** An order counts only with an SMS confirmation to complete it. */
export const createFundOrder = (order: FundOrderRequest): Promise<ServiceResult<FundOrderReply>> =>
  withErrorKind<FundOrderReply>(
    'createFundOrder',
    async () => {
      // Taken before the token is awaited. The token is the first argument below, so reading the
      // store there would happen after the wait, when the customer may have changed.
      const { customerId } = appStore;
      const reply = await api().funds.createFundOrder(await token(), customerId, order);
      // Only these three members are passed on; anything else in the reply is dropped.
      const { smsConfirmationId, feeValueEstimate, fee } = reply;
      return smsConfirmationId ? succeeded({ smsConfirmationId, feeValueEstimate, fee }) : conflict;
    },
    { level: 'fatal' },
  );

/**
 * Unlike a new order, a cancellation succeeds whatever confirmation id the reply holds.
 */
export const cancelFundOrder = (orderId: Order['id']): Promise<ServiceResult<FundOrderReply>> =>
  withErrorKind('cancelFundOrder', async () =>
    succeeded(await api().funds.cancelFundOrder(appStore.customerId, orderId, await token())),
  );

/** @param tellMissing whether a fund that does not exist gives "NOTFOUND" */
export const findFund = (ticker: string, tellMissing = false): Promise<ServiceResult<Fund | undefined>> =>
  withErrorKind('findFund', async () => succeeded(await api().funds.findFund(ticker, await token())), {
    notFoundKind: tellMissing,
  });

export const fundListAll = (): Promise<ServiceResult<Fund[]>> =>
  withFlag('fundAll', async () => api().funds.fundListAll(await token()));

/** The portfolio as the order now being entered would make it. */
export const fundProposition = (orderType: 'Buy' | 'Sell'): Promise<ServiceResult<FundProposition>> =>
  withErrorKind('fundProposition', async () => {
    // All the figures are read in one go before the token is awaited, so that they belong to the
    // same moment. With an investment of 300 and a withdrawal of 40 in the store, "Buy" sends 300
    // and "Sell" sends 40.
    const { customerId, newWithdrawal, newInvestment, fundId, withdrawal } = appStore;
    return succeeded(
      await api().funds.fundProposition(
        customerId,
        orderType === 'Sell' ? newWithdrawal : newInvestment,
        fundId ?? '',
        await token(),
        orderType,
        // The last withdrawal stays in the store, and says nothing about a purchase.
        orderType === 'Sell' && withdrawal?.sellEverything === true,
      ),
    );
  });
