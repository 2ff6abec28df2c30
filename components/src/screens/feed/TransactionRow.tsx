import { createElement, type PropsWithChildren, type ReactNode } from 'react';
import * as FeedIcons from '@components/icons/FeedIcons';
import { feedPictogram } from '@components/icons/feedPictogram';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import { BoxFeed, DateFeed, MainContentFeed, PictogramColumn, RowFeed } from './rowParts';

const pictograms = { ...FeedIcons };

interface TransactionRowProps {
  feed: FeedItem;
  /** Under the row, as wide as the box. */
  detail?: ReactNode;
}

/** What every event of a portfolio looks like: its pictogram, its date and what happened. */
export function TransactionRow({ feed, detail, children }: PropsWithChildren<TransactionRowProps>) {
  const pictogram = feedPictogram(feed);
  return (
    <BoxFeed>
      <RowFeed>
        <PictogramColumn>{pictogram && createElement(pictograms[pictogram])}</PictogramColumn>
        <MainContentFeed>
          <DateFeed>{feed.date}</DateFeed>
          {children}
        </MainContentFeed>
      </RowFeed>
      {detail}
    </BoxFeed>
  );
}
