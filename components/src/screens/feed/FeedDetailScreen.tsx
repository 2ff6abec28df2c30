/*
 * Shows a single article as a scrolling page of its own. The screen takes the article from the
 * route's params, sends no request for it, and gives it to FeedDetailContent, which stacks date,
 * title, author and formatted content. The header's title is set from an effect on the same
 * navigation object that the hook for a change of customer receives.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { isNarrowDevice, useLayout } from '@components/kit/layout';
import { BlurNavigationContent } from '@components/kit/screens';
import { TextDefault, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { type StackScreenProps, useLeaveOnCustomerChange } from '@components/screens/app/stackScreen';
import type { NewsItem } from '@core/backend/newsfeed/feedItem';
import { Colors } from '@core/constants/Colors';
import { formatDateFull } from '@core/helpers/formatDates';
import { formatContent } from './formatContent';

/** One article, as the row that was pressed handed it over. It may be meant for one customer alone. */
export const FeedDetailScreen = observer(function FeedDetailScreen({
  navigation,
  route,
}: StackScreenProps<{ message: NewsItem }>) {
  const { t } = useTranslation();
  // Without params there is no message, and the page body stays empty.
  const message = route.params?.message;
  useLeaveOnCustomerChange(navigation);
  // A layout effect runs before the paint. A new t, as after a change of language, sets the title
  // again.
  useLayoutEffect(() => navigation.setOptions({ title: t('release') }), [navigation, t]);

  const paddingHorizontal = isNarrowDevice() ? Spacing.S16 : Spacing.S24;
  return (
    <ScrollView
      style={{ backgroundColor: Colors.background }}
      contentContainerStyle={{ paddingVertical: Spacing.S32, paddingHorizontal }}
    >
      <BlurNavigationContent>{message && <FeedDetailContent item={message} />}</BlurNavigationContent>
    </ScrollView>
  );
});

/**
 * Content items may be null or absent. The empty list then leaves just the date, title and author.
 */
function FeedDetailContent({ item }: { item: NewsItem }) {
  const { isNonSmall } = useLayout();
  const { width, height } = useWindowDimensions();
  return (
    <View style={isNonSmall && { paddingTop: Spacing.S24 }}>
      <TextDefault type="t2" color={Colors.textSecondary}>
        {formatDateFull(item.publishDate)}
      </TextDefault>
      <Title style={{ marginTop: Spacing.S8, marginBottom: 0, lineHeight: 28 }}>{item.title}</Title>
      <AuthorCard author={item.author} />
      {formatContent(item.contentItems ?? [], width, height)}
    </View>
  );
}

/**
 * A missing or empty author gives no element, and its bottom margin goes too, so the content
 * follows the title directly.
 */
const AuthorCard = ({ author }: { author?: string }) =>
  author ? (
    <TextDefault
      type="t5"
      style={{ color: Colors.textDisabled, letterSpacing: 0.1, marginBottom: Spacing.S16 }}
    >
      {author}
    </TextDefault>
  ) : null;
