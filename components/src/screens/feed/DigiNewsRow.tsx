/*
 * Shows an article as a touchable card with a picture band, date, title and a short excerpt. The
 * excerpt comes from the first content block, stripped of tags and shortened.
 */
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { ArticleTouchable } from './ArticleTouchable';
import { PictureBand } from './PictureBand';
import { ReadMore } from './ReadMore';
import { BoxFeed, DateFeed, type NewsRowProps, squareTop, TitleFeed } from './rowParts';

const EXCERPT_LENGTH = 100;

/** An article for digital customers, under a picture, with its first words. */
export function DigiNewsRow({ article, date }: NewsRowProps) {
  const firstBlock = article.contentItems?.[0];
  // An empty text also gives way to the subheading; with neither, the excerpt is left out.
  const opening = firstBlock?.text || firstBlock?.subHeading;
  return (
    <ArticleTouchable article={article}>
      <PictureBand wideHeight={109} />
      <BoxFeed style={squareTop}>
        <DateFeed>{date}</DateFeed>
        <TitleFeed>{article.title}</TitleFeed>
        {opening && (
          <Paragraph type="t2" color={Colors.textSecondary} style={{ marginBottom: Spacing.S16 }}>
            {shortenedContent(opening, EXCERPT_LENGTH)}
          </Paragraph>
        )}
        <ReadMore />
      </BoxFeed>
    </ArticleTouchable>
  );
}

/** The beginning of an HTML text without its tags, cut after a whole word. */
export function shortenedContent(text: string, length: number): string {
  // The closing bracket is optional in the pattern, so a tag that breaks off at the end of the
  // text goes too.
  const plain = text.replace(/<[^>]*>?/g, '');
  if (plain.length <= length) return plain;
  // With length 100 and the next space at 104, the first 104 characters stay. Without a later
  // space the cut falls at 100.
  const wordEnd = plain.indexOf(' ', length);
  return `${plain.slice(0, wordEnd < 0 ? length : wordEnd)}...`;
}
