/*
 * Draws an article as a pressable box: a coloured band, then an icon beside the date, title and a
 * "read more" line. The article's type goes both to the band and to ArticleIcon, so colour and
 * icon have to agree on what each type means.
 */
import { View } from 'react-native';
import { IconLamp } from '@components/icons/GoalIcons';
import { NewsIcon } from '@components/icons/MainIcons';
import { useLayout } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { ArticleTouchable } from './ArticleTouchable';
import { NotificationTitle } from './NotificationTitle';
import { ReadMore } from './ReadMore';
import {
  BoxFeed,
  DateFeed,
  MainContentFeed,
  type NewsRowProps,
  PictogramColumn,
  RowFeed,
  squareTop,
  TitleFeed,
} from './rowParts';

/** An article under a coloured band. */
export const NotificationRow = ({ article, date }: NewsRowProps) => (
  <ArticleTouchable article={article}>
    <NotificationTitle type={article.type} />
    <BoxFeed style={squareTop}>
      <RowFeed>
        <PictogramColumn>
          <ArticleIcon type={article.type} />
        </PictogramColumn>
        <MainContentFeed>
          <DateFeed>{date}</DateFeed>
          <TitleFeed>{article.title}</TitleFeed>
          <ReadMore />
        </MainContentFeed>
      </RowFeed>
    </BoxFeed>
  </ArticleTouchable>
);

/** Stands under the pictograms of the transactions around it. */
function ArticleIcon({ type }: { type: string }) {
  const { isNonSmall } = useLayout();
  // Type 'other' has no icon, but the PictogramColumn around it is still rendered.
  if (type === 'other') return null;
  // These two types also share the orange band in NotificationTitle. The rest get the news icon,
  // in the same colour as the default band.
  const isService = type === 'service_article' || type === 'target_message';
  return (
    <View style={isNonSmall && { marginRight: Spacing.S16 }}>
      {isService ? <IconLamp size={40} /> : <NewsIcon color="#5B618F" width={40} height={40} />}
    </View>
  );
}
