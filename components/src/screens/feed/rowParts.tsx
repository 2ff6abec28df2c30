import type { PropsWithChildren, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { IconBell } from '@components/icons/FeedIcons';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { FeedItem, NewsItem } from '@core/backend/newsfeed/feedItem';
import { Colors } from '@core/constants/Colors';
import { formatDateFull } from '@core/helpers/formatDates';

export interface FeedRowProps {
  feed: FeedItem;
}

export interface NewsRowProps {
  article: NewsItem;
  /** Of the feed entry, not of the article. */
  date: string;
}

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

export const BoxFeed = ({ style, children }: Styled) => (
  <BoxWithPadding style={[styles.box, style]}>{children}</BoxWithPadding>
);

/** A `PictogramColumn` and a `MainContentFeed`. */
export const RowFeed = ({ children }: PropsWithChildren) => <FlexRow style={styles.row}>{children}</FlexRow>;

/** Wide enough for the widest pictogram, so that the texts of all rows line up. */
export const PictogramColumn = ({ children }: PropsWithChildren) => (
  <View style={styles.pictogram}>{children}</View>
);

export const MainContentFeed = ({ children }: PropsWithChildren) => (
  <View style={styles.mainContent}>{children}</View>
);

export const DateFeed = ({ children }: { children: string }) => (
  <TextDefault type="t3" color={Colors.textSecondary}>
    {formatDateFull(children)}
  </TextDefault>
);

export const TitleFeed = ({ children }: PropsWithChildren) => (
  <TextDefault type="t1" style={styles.title}>
    {children}
  </TextDefault>
);

/** One title with its text. */
export const ContentRow = ({ style, children }: Styled) => <View style={style}>{children}</View>;

interface BodyTextProps {
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

export const BodyText = ({ style, children }: BodyTextProps) => (
  <TextDefault type="t3" color={Colors.textSecondary} style={style}>
    {children}
  </TextDefault>
);

/** For a box that continues the band or picture above it. */
export const squareTop: ViewStyle = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };

/** In place of a feed without entries. */
export function EmptyFeed() {
  const { t } = useTranslation();
  return (
    <BoxFeed>
      <IconBell style={{ marginBottom: Spacing.S8 }} />
      <TextDefault>{t('app.lastupdates.no-new-transactions')}</TextDefault>
    </BoxFeed>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: Spacing.S24, marginLeft: 0, justifyContent: 'flex-start' },
  row: { justifyContent: 'space-between', alignItems: 'flex-start', columnGap: Spacing.S10 },
  // A twelfth of the row. With `flex: 1` phones would add its share to the least width.
  pictogram: { width: '8.33%', minWidth: 42, alignItems: 'flex-end' },
  mainContent: { flex: 1 },
  title: { marginBottom: Spacing.S4 },
});
