/*
 * Fetches a page of a customer's combined feed from the back end, with a GET that retries. The
 * reply is passed on as it came: nothing here checks that it has the shape of FeedItem. The
 * language is read from the store at each call, so callers don't pass it.
 */
import { backendUrl } from '@core/backend/backendUrl';
import { getWithRetry, type Token } from '@core/http/http';
import { appStore } from '@core/stores/appStore';
import type { FeedItem } from './feedItem';

export interface NewsfeedApi {
  feed(
    accessToken: Token,
    customerId: number,
    page: number,
    startDate: string,
    refreshCustomerOrders: boolean,
  ): Promise<FeedItem[]>;
}

export const newsfeedApi: NewsfeedApi = {
  feed: (accessToken, customerId, page, startDate, refresh) =>
    getWithRetry(
      backendUrl`/Newsfeed/combined/${customerId}?Page=${page}&StartDate=${startDate}&RefreshCustomerOrders=${refresh}&Language=${appStore.currentLanguage}`,
      accessToken,
    ),
};
