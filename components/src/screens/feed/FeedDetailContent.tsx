/*
 * Lays out the head and body of one news article: date, title and author line, then whatever
 * formatContent makes of its content items. The component keeps no state. The item comes from the
 * caller, while the window's width and height are read here and handed on as measures for the
 * content.
 */
import { useWindowDimensions, View } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { NewsItem } from '@core/backend/newsfeed/feedItem';
import { Colors } from '@core/constants/Colors';
import { formatDateFull } from '@core/helpers/formatDates';
import { AuthorCard } from './AuthorCard';
import { formatContent } from './formatContent';

export function FeedDetailContent({ item }: { item: NewsItem }) {
  const { isNonSmall } = useLayout();
  const { width, height } = useWindowDimensions();
  return (
    <View style={isNonSmall && { paddingTop: Spacing.S24 }}>
      <TextDefault type="t2" color={Colors.textSecondary}>
        {formatDateFull(item.publishDate)}
      </TextDefault>
      <Title style={{ marginTop: Spacing.S8, marginBottom: 0, lineHeight: 28 }}>{item.title}</Title>
      <AuthorCard author={item.author} />
      {formatContent(item.contentItems, width, height)}
    </View>
  );
}
