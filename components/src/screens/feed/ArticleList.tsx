/*
 * Lays out the lines of an article's list, each with a marker in front that the caller computes,
 * so one component serves both bullets and numbers.
 */
import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

interface ArticleListProps {
  items: readonly string[];
  /** What stands before the item at a position. */
  marker: (index: number) => string;
}

/**
 * Positions start at 0, so a numbering marker has to add 1. The position is also the React key,
 * because equal texts may occur twice.
 */
export const ArticleList = ({ items, marker }: ArticleListProps) => (
  <View style={{ marginBottom: Spacing.S16 }}>
    {items.map((item, index) => (
      <FlexRow key={index} style={styles.item}>
        <TextMedium style={styles.line}>{marker(index)}</TextMedium>
        <TextMedium style={[styles.line, styles.text]}>{item}</TextMedium>
      </FlexRow>
    ))}
  </View>
);

const styles = StyleSheet.create({
  item: { alignItems: 'flex-start', marginBottom: Spacing.S4 },
  line: { lineHeight: 24 },
  text: { flex: 1, marginLeft: Spacing.S8 },
});
