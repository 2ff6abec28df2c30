import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { isNarrowDevice } from '@components/kit/layout';
import { BlurNavigationContent } from '@components/kit/screens';
import { Spacing } from '@components/kit/tokens';
import type { NewsItem } from '@core/backend/newsfeed/feedItem';
import { Colors } from '@core/constants/Colors';
import { FeedDetailContent } from './FeedDetailContent';

/** One article, as the row that was pressed handed it over. */
export function FeedDetailScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { message } = useRoute().params as { message: NewsItem };
  useLayoutEffect(() => navigation.setOptions({ title: t('release') }), [navigation, t]);

  const paddingHorizontal = isNarrowDevice() ? Spacing.S16 : Spacing.S24;
  return (
    <ScrollView
      style={{ backgroundColor: Colors.background }}
      contentContainerStyle={{ paddingVertical: Spacing.S32, paddingHorizontal }}
    >
      <BlurNavigationContent>
        <FeedDetailContent item={message} />
      </BlurNavigationContent>
    </ScrollView>
  );
}
