/*
 * Puts the forced products, if there are any, into a box of their own above the box with the rest,
 * which also holds the note. It takes the same props as SelectionListDesktop, so one can stand in
 * for the other.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { Spacing } from '@components/kit/tokens';
import { NoKnowledgeNote, ProductList, type SelectionListProps } from './ProductList';

/** The products in boxes, for narrow windows. */
export function SelectionListMobile({
  forcedTags,
  forcedHelp,
  help,
  unforcedTags,
  onValueChange,
  ...question
}: SelectionListProps) {
  const { t } = useTranslation();
  return (
    <>
      {forcedTags.length > 0 && (
        <BoxWithPadding title={forcedHelp} style={styles.forced}>
          <ProductList tags={forcedTags} onValueChange={onValueChange} itemStyle={styles.row} />
        </BoxWithPadding>
      )}
      <BoxWithPadding title={help && t(help)}>
        <ProductList tags={unforcedTags} onValueChange={onValueChange} itemStyle={styles.row} />
        <NoKnowledgeNote {...question} />
      </BoxWithPadding>
    </>
  );
}

/**
 * The rows get no side padding here, unlike those of the desktop list.
 */
const styles = StyleSheet.create({
  forced: { marginBottom: Spacing.S24 },
  row: { paddingHorizontal: 0 },
});
