/*
 * Holds what the product lists share: the props they are given, a checklist of tags, and a note
 * about missing knowledge. The checklist keeps no state of its own, since what is ticked and what
 * is locked are both worked out from the tags, and changes go out through onValueChange.
 */
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { CheckListMultipleStandalone } from '@components/kit/checkLists';
import { Paragraph } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { TextKey } from '@core/language/translation';
import type { TagAnswer } from '@core/questionnaire/answers';
import { forcedValues, selectedValues } from '@core/questionnaire/productTags';
import { QUESTION_PRODUCT_KNOWLEDGE_PART_TWO } from '@core/questionnaire/questionIds';

/** What the lists of a narrow and of a wide window are given alike. */
export interface SelectionListProps {
  id: string;
  help?: TextKey;
  /** Known to the back end, and so locked. */
  forcedTags: readonly TagAnswer[];
  /** A finished text. */
  forcedHelp: string;
  unforcedTags: readonly TagAnswer[];
  /**
   * Receives an array of values, not the one row that was pressed.
   */
  onValueChange: (values: string[]) => void;
  noProductKnowledgeSelected: boolean;
}

interface ProductListProps {
  tags: readonly TagAnswer[];
  onValueChange: (values: string[]) => void;
  itemStyle?: StyleProp<ViewStyle>;
}

/**
 * Options, ticks and locks come from the same tags on each render, so they cannot drift apart. A
 * change shows only when the parent passes new tags.
 */
export const ProductList = ({ tags, onValueChange, itemStyle }: ProductListProps) => (
  <CheckListMultipleStandalone
    options={tags}
    value={selectedValues(tags)}
    disabled={forcedValues(tags)}
    onChangeText={onValueChange}
    itemStyle={itemStyle}
  />
);

/** Stands in for an empty list. */
export function NoKnowledgeNote({
  id,
  noProductKnowledgeSelected,
}: Pick<SelectionListProps, 'id' | 'noProductKnowledgeSelected'>) {
  const { t } = useTranslation();
  // Both conditions must hold. Under another question's id nothing is drawn, even when
  // noProductKnowledgeSelected is true.
  if (id !== QUESTION_PRODUCT_KNOWLEDGE_PART_TWO || !noProductKnowledgeSelected) return null;
  return <Paragraph style={{ marginTop: Spacing.S8 }}>{t('questions.no-knowledge-question')}</Paragraph>;
}
