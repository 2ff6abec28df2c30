import { ArticleIcon } from './ArticleIcon';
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
