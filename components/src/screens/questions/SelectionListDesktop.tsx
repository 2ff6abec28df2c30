/*
 * Lays out the forced products first, if there are any, then the help text and the remaining
 * products with the note below them. Both lists report to the same onValueChange. The props that
 * are not named here pass on to NoKnowledgeNote.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { isNarrowDevice } from '@components/kit/layout';
import { PaddingHorizontal } from '@components/kit/layoutPieces';
import { Paragraph, TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { NoKnowledgeNote, ProductList, type SelectionListProps } from './ProductList';

/** The products from edge to edge, for wide windows. */
export function SelectionListDesktop({
  forcedTags,
  forcedHelp,
  help,
  unforcedTags,
  onValueChange,
  ...question
}: SelectionListProps) {
  const { t } = useTranslation();
  // The rows reach to the edges, their texts stay in line with the page.
  const inset = isNarrowDevice() ? Spacing.S16 : Spacing.S24;
  // The negative margin and the row's padding must use the same inset: one pulls the list out to
  // the edges, the other moves its texts back in by as much.
  const toTheEdges = { marginHorizontal: -inset };
  const row = { paddingHorizontal: inset };
  // forcedHelp arrives as finished text, while help is still a key and is translated here.
  return (
    <>
      {forcedTags.length > 0 && (
        <>
          {!!forcedHelp && <Paragraph>{forcedHelp}</Paragraph>}
          <View style={[toTheEdges, styles.forced]}>
            <ProductList tags={forcedTags} onValueChange={onValueChange} itemStyle={row} />
          </View>
        </>
      )}
      {help && (
        <TextDefault type="h3" accessibilityRole="header" style={styles.help}>
          {t(help)}
        </TextDefault>
      )}
      <View style={toTheEdges}>
        <ProductList tags={unforcedTags} onValueChange={onValueChange} itemStyle={row} />
        <PaddingHorizontal>
          <NoKnowledgeNote {...question} />
        </PaddingHorizontal>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  forced: { marginBottom: Spacing.S40 },
  help: { marginBottom: Spacing.S24 },
});
