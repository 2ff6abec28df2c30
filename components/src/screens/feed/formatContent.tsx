/*
 * Turns the blocks of a news article into React Native views, each inside its own boundary. The
 * window size passes from the caller down through every block to the parts that need it: HTML text
 * takes both measures, a picture only the width. Lists share one component and differ just in the
 * marker function they hand over. Pictures are the only part with state, because their height
 * depends on a size that arrives later.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RowBoundary } from '@components/kit/boundaries';
import { FlexRow } from '@components/kit/layout';
import { UiLink } from '@components/kit/links';
import { Paragraph, TextDefault, TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { NewsContentItem } from '@core/backend/newsfeed/feedItem';
import { HtmlWebView } from './HtmlWebView';

/** The blocks of an article, for a window of the given size. */
export const formatContent = (contentItems: readonly NewsContentItem[], width: number, height: number) =>
  contentItems.map((block, index) => (
    <RowBoundary key={index} data={[block]}>
      <ContentBlock block={block} width={width} height={height} />
    </RowBoundary>
  ));

interface ContentBlockProps {
  block: NewsContentItem;
  width: number;
  height: number;
}

/**
 * The checks are independent, not alternatives, so one block can show several parts, in the order
 * written here. Text is the exception: when the block has a link, the text becomes the link's
 * label and is not drawn as HTML as well.
 */
const ContentBlock = ({ block, width, height }: ContentBlockProps) => (
  <View>
    {block.subHeading && (
      <TextDefault type="h3" style={{ marginTop: Spacing.S8, marginBottom: Spacing.S16 }}>
        {block.subHeading}
      </TextDefault>
    )}
    {block.text && !block.link && <HtmlWebView html={block.text} width={width} height={height} />}
    {block.bulletedList && <ArticleList items={block.bulletedList} marker={() => '•'} />}
    {block.numberedList && <ArticleList items={block.numberedList} marker={(index) => `${index + 1}.`} />}
    {block.image && <ArticlePicture address={block.image} width={width - 2 * Spacing.S24} />}
    {block.link && <UiLink url={block.link} text={block.text} />}
    {block.table && <Paragraph>{tableText(block.table)}</Paragraph>}
  </View>
);

/** The cells of all rows, one after the other. */
const tableText = (tables: NonNullable<NewsContentItem['table']>): string =>
  tables
    .flatMap(({ tableBody }) => tableBody)
    .flatMap(({ tableRow }) => tableRow)
    .map(({ cellData }) => cellData?.replaceAll('\t', '').trim())
    .join('');

interface ArticlePictureProps {
  address: string;
  width: number;
}

/**
 * Holds the room until the real size is known, and for good if it cannot be read: a picture 320
 * wide then stands 180 high.
 */
const USUAL_PROPORTION = 16 / 9;

/** A picture from the web, whose proportions are known only once it has come. */
function ArticlePicture({ address, width }: ArticlePictureProps) {
  const [aspectRatio, setAspectRatio] = useState(USUAL_PROPORTION);
  // Asks for the size again only when the address changes. A failed lookup is swallowed on
  // purpose, which leaves the proportion as it was.
  useEffect(() => {
    Image.getSize(
      address,
      (pictureWidth, pictureHeight) => setAspectRatio(pictureWidth / pictureHeight),
      () => undefined,
    );
  }, [address]);

  // React Native does not size a web picture by itself, so the height has to follow from these two
  // values: 800 by 400 pixels give a ratio of 2, and a width of 320 then a height of 160.
  return <Image source={{ uri: address }} style={{ width, aspectRatio, marginBottom: Spacing.S16 }} />;
}

interface ArticleListProps {
  items: readonly string[];
  /** What stands before the item at a position. */
  marker: (index: number) => string;
}

/**
 * The marker function gets a position counted from zero, which is why the numbered list adds one
 * to start at "1.".
 */
const ArticleList = ({ items, marker }: ArticleListProps) => (
  <View style={{ marginBottom: Spacing.S16 }}>
    {items.map((item, index) => (
      <FlexRow key={index} style={styles.item}>
        <TextMedium style={styles.line}>{marker(index)}</TextMedium>
        <TextMedium style={[styles.line, styles.text]}>{item}</TextMedium>
      </FlexRow>
    ))}
  </View>
);

/**
 * Marker and text share one line height, so with flex-start the marker stands level with the first
 * line of an item that wraps. The flex on the text makes it wrap within the width the marker
 * leaves.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'flex-start', marginBottom: Spacing.S4 },
  line: { lineHeight: 24 },
  text: { flex: 1, marginLeft: Spacing.S8 },
});
