/*
 * Sends the fund requests to the back end and shapes the replies for the app. Values go into the
 * paths through the backendUrl template, and the token travels as a separate argument. Open
 * orders, a single fund and a proposition are converted on arrival, while fund lists are only read
 * as lists. fundService reaches these methods through api().funds.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { type OpenOrderReply, type Order, toOrders } from '@core/backend/orders/order';
import { get, post, type Token } from '@core/http/http';
import { listOf, listOrNothing } from '@core/http/lists';
import { appStore } from '@core/stores/appStore';
import { type Fund, toFund } from './fund';
import type { FundOrderReply, FundOrderRequest } from './fundOrder';
import { type FundProposition, type FundPropositionReply, toFundProposition } from './fundProposition';

export interface FundApi {
  getOpenOrders(customerId: number, accessToken: Token): Promise<Order[]>;
  /**
   * The token comes first here, unlike in the other methods that take a customer.
   */
  createFundOrder(accessToken: Token, customerId: number, order: FundOrderRequest): Promise<FundOrderReply>;
  cancelFundOrder(customerId: number, orderId: Order['id'], accessToken: Token): Promise<FundOrderReply>;
  /** The mock back end finds nothing where the real one answers 404. */
  findFund(ticker: string, accessToken: Token): Promise<Fund | undefined>;
  fundList(customerId: number, accessToken: Token): Promise<Fund[]>;
  fundListAll(accessToken: Token): Promise<Fund[]>;
  fundRecommendations(customerId: number, accessToken: Token): Promise<Fund[]>;
  fundProposition(
    customerId: number,
    sum: number,
    ticker: string,
    accessToken: Token,
    orderType: 'Buy' | 'Sell',
    sellEverything: boolean,
  ): Promise<FundProposition>;
}

export const fundApi: FundApi = {
  // The language is read from the store at each call, so a later switch affects the next request
  // only.
  getOpenOrders: async (customerId, accessToken) =>
    toOrders(
      listOrNothing<OpenOrderReply>(
        await get(
          backendUrl`/FundOrders/${customerId}/openOrders?language=${appStore.currentLanguage}`,
          accessToken,
        ),
      ),
    ),

  createFundOrder: (accessToken, customerId, order) =>
    post(backendUrl`/FundOrders/${customerId}/create`, accessToken, order),

  // The path is that of recurring orders, and the post carries no body.
  cancelFundOrder: (customerId, orderId, accessToken) =>
    post(backendUrl`/FundOrders/${customerId}/recurringOrders/${orderId}/delete`, accessToken),

  // toFund throws when the reply has no ticker, so an empty body becomes an error and not a fund
  // without a name.
  findFund: async (ticker, accessToken) =>
    toFund(await get(backendUrl`/Fund/ticker/${ticker}?language=${appStore.currentLanguage}`, accessToken)),

  // The funds of a list do not pass through toFund, so its ticker check and its filter of unknown
  // class shares do not apply to them.
  fundList: async (customerId, accessToken) =>
    listOf<Fund>(await get(backendUrl`/Fund/funds/${customerId}`, accessToken)),

  fundListAll: async (accessToken) => listOf<Fund>(await get(backendUrl`/Fund/funds`, accessToken)),

  fundRecommendations: async (customerId, accessToken) =>
    listOf<Fund>(await get(backendUrl`/Fund/recommendations/${customerId}`, accessToken)),

  // The sum goes out as value, for a purchase and a sale alike; orderType tells which it is.
  fundProposition: async (customerId, sum, ticker, accessToken, orderType, sellEverything) =>
    toFundProposition(
      await get<FundPropositionReply>(
        backendUrl`/Fund/proposition/${customerId}?ticker=${ticker}&value=${sum}&orderType=${orderType}&sellEverything=${sellEverything}`,
        accessToken,
      ),
    ),
};
