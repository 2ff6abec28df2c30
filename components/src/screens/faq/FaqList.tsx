/*
 * Renders questions as a stack of touchable rows that unfold their answers. The list tells each
 * row whether it stands first or last, and the row combines that with its own open state to choose
 * which corners are round. Because the state lives in the row, several answers can be open at once
 * and opening one closes no other.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown, IconChevronUp } from '@components/icons/ChevronIcons';
import { useLayout } from '@components/kit/layout';
import { TextMedium } from '@components/kit/text';
import { BorderRadius, SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import type { Faq } from './faqs';

/** Questions that show their answers when they are tapped. */
export const FaqList = ({ items }: { items: readonly Faq[] }) =>
  items.map(({ question, answer }, index) => (
    <FaqItem
      key={question}
      question={question}
      answer={answer}
      isFirst={index === 0}
      isLast={index === items.length - 1}
    />
  ));

/**
 * Texts are translation keys here; the row translates them when it renders.
 */
interface FaqItemProps extends Pick<Faq, 'question' | 'answer'> {
  isFirst: boolean;
  isLast: boolean;
}

function FaqItem({ question, answer, isFirst, isLast }: FaqItemProps) {
  const { t } = useTranslation();
  const { isNonSmall } = useLayout();
  // Rows start closed, and a row that is unmounted forgets that it was open.
  const [isOpen, setOpen] = useState(false);
  // Corners are square unless a later style rounds them. A sole item is first and last, so all
  // four are round. An open row gets a round bottom and a margin below, which sets it apart from
  // the next one. The whole row is the touch target, so a tap on the answer closes it too.
  return (
    <UiTouchable
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={[
        styles.item,
        isFirst && styles.roundTop,
        (isLast || isOpen) && styles.roundBottom,
        isOpen && styles.open,
      ]}
    >
      <View style={styles.question}>
        <TextMedium style={styles.questionText}>{t(question)}</TextMedium>
        {isOpen ? <IconChevronUp /> : <IconChevronDown />}
      </View>
      {isOpen && (
        <View style={[styles.answer, styles.roundBottom]}>
          <TextMedium style={isNonSmall ? styles.largeText : styles.smallText}>
            {t(answer).replaceAll('\r\r', '\n')}
          </TextMedium>
        </View>
      )}
    </UiTouchable>
  );
}

/**
 * Shared by the top and bottom corner styles, so that both ends of the stack match.
 */
const radius = BorderRadius.default;

const styles = StyleSheet.create({
  item: {
    ...SharedStyles.shadow,
    ...SharedStyles.bottomBorder,
    borderRadius: 0,
    backgroundColor: Colors.white,
  },
  roundTop: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  roundBottom: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  open: { marginBottom: Spacing.S20 },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: Spacing.S16,
    padding: Spacing.PADDING,
  },
  questionText: { flex: 1, lineHeight: 22 },
  answer: { padding: Spacing.PADDING, backgroundColor: Colors.backgroundPale, ...SharedStyles.topBorder },
  smallText: { fontSize: 14, lineHeight: 22 },
  largeText: { fontSize: 16, lineHeight: 24 },
});
