import { runInAction } from 'mobx';
import { api } from '@core/backend/api';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import { formatDateDash, getDateYearAgo } from '@core/helpers/formatDates';
import { handleErrors } from '@core/http/handleErrors';
import { listOf } from '@core/http/lists';
import { getIdentity } from '@core/storage/secureItems';
import { appStore } from '@core/stores/appStore';

/** One page of the events feed; an ongoing warning notice comes first. Fails when the feed cannot be had. */
export async function getFeed(
  customerId: number,
  page = 1,
  startDate = getDateYearAgo(),
): Promise<FeedItem[]> {
  try {
    const { accessToken } = await getIdentity();
    const refreshOrders = appStore.updateFeedCache;
    const items = await api().newsfeed.feed(
      accessToken,
      customerId,
      page,
      formatDateDash(startDate),
      refreshOrders,
    );
    // Raised while the request was under way, the flag is left for the next one.
    if (refreshOrders) runInAction(() => (appStore.updateFeedCache = false));
    return [...ongoingWarning(), ...listOf(items)];
  } catch (error) {
    handleErrors(error, 'getMessages', 'error', true);
    throw error;
  }
}

function ongoingWarning(): FeedItem[] {
  const { warningNotificationData } = appStore;
  if (!warningNotificationData.ongoing) return [];
  return [
    {
      itemType: 'WarningNotification',
      itemSubType: 'Muu',
      date: '',
      cashTransactionItems: [],
      securityTransactionItems: [],
      portfolioManagementTransactionItems: [],
      newsItems: [],
      warningNotification: warningNotificationData,
    },
  ];
}
