import { Paragraph, TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiLink } from '@components/kit/links';
import { View } from 'react-native';
import type { NewsContentItem } from '@core/backend/newsfeed/feedItem';
import { ArticleList } from './ArticleList';
import { ArticlePicture } from './ArticlePicture';
import { HtmlWebView } from './HtmlWebView';
import { tableText } from './tableText';

/** The blocks of an article, for a window of the given size. */
export const formatContent = (contentItems: readonly NewsContentItem[], width: number, height: number) =>
  contentItems.map((block, index) => (
    <ContentBlock key={index} block={block} width={width} height={height} />
  ));

interface ContentBlockProps {
  block: NewsContentItem;
  width: number;
  height: number;
}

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
