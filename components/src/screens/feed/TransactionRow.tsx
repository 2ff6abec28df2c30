import { createElement, type PropsWithChildren, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import * as FeedIcons from '@components/icons/FeedIcons';
import { feedPictogram } from '@components/icons/feedPictogram';
import type { FeedItem } from '@core/backend/newsfeed/feedItem';
import { BoxFeed, DateFeed, MainContentFeed, RowFeed } from './rowParts';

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
        <View style={styles.pictogram}>{pictogram && createElement(pictograms[pictogram])}</View>
        <MainContentFeed>
          <DateFeed>{feed.date}</DateFeed>
          {children}
        </MainContentFeed>
      </RowFeed>
      {detail}
    </BoxFeed>
  );
}

const styles = StyleSheet.create({
  pictogram: { flex: 1, alignItems: 'flex-end' },
});
