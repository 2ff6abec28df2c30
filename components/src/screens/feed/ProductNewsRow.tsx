import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { ArticleTouchable } from './ArticleTouchable';
import { PictureBand } from './PictureBand';
import { ReadMore } from './ReadMore';
import { BoxFeed, DateFeed, type NewsRowProps, squareTop, TitleFeed } from './rowParts';

/** Product names may come in capitals. */
const inSentenceCase = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

/** An article on a product, under a picture with the product's name. */
export const ProductNewsRow = ({ article, date }: NewsRowProps) => (
  <ArticleTouchable article={article}>
    <PictureBand wideHeight={209}>
      {article.productName && (
        <TextDefault type="h3" color={Colors.white}>
          {inSentenceCase(article.productName)}
        </TextDefault>
      )}
    </PictureBand>
    <BoxFeed style={squareTop}>
      <DateFeed>{date}</DateFeed>
      <TitleFeed>{article.title}</TitleFeed>
      <ReadMore style={{ marginTop: Spacing.S16 }} />
    </BoxFeed>
  </ArticleTouchable>
);
