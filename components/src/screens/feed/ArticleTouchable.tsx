/*
 * Makes its children touchable and opens the detail route on a press, passing the whole article
 * along as the route parameter named message, so that name must match what the route reads.
 */
import type { PropsWithChildren } from 'react';
import { TouchableShrink } from '@components/kit/touchables';
import type { NewsItem } from '@core/backend/newsfeed/feedItem';
import { ROUTE_FEED_DETAIL } from '@core/constants/HomeRoutes';
import { useNavigation } from '@core/navigation/navigationService';

/** A news row: opens its article. */
export function ArticleTouchable({ article, children }: PropsWithChildren<{ article: NewsItem }>) {
  const { navigate } = useNavigation();
  return (
    <TouchableShrink onPress={() => navigate(ROUTE_FEED_DETAIL, { message: article })}>
      {children}
    </TouchableShrink>
  );
}
