import { useEffect, useState } from 'react';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import { appStore } from '@core/stores/appStore';
import { getFeed } from './getFeed';

interface LoadedFeed {
  customerId: number;
  items: FeedItem[];
}

/**
 * The feed of the customer now viewed, absent until it has loaded; a failure gives an empty one. A change of
 * language keeps the old entries until the new ones are there. Call it in an observer.
 */
export function useFeed(): FeedItem[] | undefined {
  const { customerId, currentLanguage } = appStore;
  const [loaded, setLoaded] = useState<LoadedFeed>();

  useEffect(() => {
    let isNewest = true;
    getFeed(customerId, 1)
      .catch(() => [])
      .then((items) => {
        if (isNewest) setLoaded({ customerId, items });
      });
    return () => {
      isNewest = false;
    };
  }, [customerId, currentLanguage]);

  return loaded?.customerId === customerId ? loaded.items : undefined;
}
