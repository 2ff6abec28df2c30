import { StyleSheet, View } from 'react-native';
import { IconLamp } from '@components/icons/GoalIcons';
import { NewsIcon } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { ArticleTouchable } from './ArticleTouchable';
import { NotificationTitle } from './NotificationTitle';
import { ReadMore } from './ReadMore';
import { BoxFeed, DateFeed, MainContentFeed, type NewsRowProps, squareTop, TitleFeed } from './rowParts';

/** An article under a coloured band. */
export const NotificationRow = ({ article, date }: NewsRowProps) => (
  <ArticleTouchable article={article}>
    <NotificationTitle type={article.type} />
    <BoxFeed style={squareTop}>
      <FlexRow style={styles.columns}>
        <View style={styles.icon}>
          <ArticleIcon type={article.type} />
        </View>
        <MainContentFeed>
          <DateFeed>{date}</DateFeed>
          <TitleFeed>{article.title}</TitleFeed>
          <ReadMore />
        </MainContentFeed>
      </FlexRow>
    </BoxFeed>
  </ArticleTouchable>
);

function ArticleIcon({ type }: { type: string }) {
  switch (type) {
    case 'other':
      return null;
    case 'service_article':
    case 'target_message':
      return <IconLamp size={40} />;
    default:
      return <NewsIcon color="#5B618F" width={40} height={40} />;
  }
}

const styles = StyleSheet.create({
  columns: { columnGap: Spacing.S10 },
  icon: { flex: 1, alignItems: 'flex-end' },
});
