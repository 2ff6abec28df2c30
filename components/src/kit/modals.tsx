/*
 * Asks a question in a modal and offers one or two answers. `YesNoModal` gives the visibility and
 * the label to `UiModal` and the whole props object to `Question`, which draws the message and
 * passes what is left to `Answers`. No state is kept here: an answer calls its handler, and the
 * dialog stays until the caller changes `isVisible`. The message scrolls by itself, apart from the
 * buttons.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { UiButton } from './buttons';
import { UiScrollView } from './scrollViews';
import { TextDefault } from './text';
import { Spacing } from './tokens';
import { modalContentStyles, UiModal } from './uiModal';

export interface YesNoModalProps {
  isVisible?: boolean;
  icon?: ReactNode;
  /**
   * Also the label of the modal. An empty string still draws a heading, as only `undefined` leaves
   * it out; `content` works the same way.
   */
  title?: string;
  content?: string;
  contentStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
  onYes?: () => void;
  /**
   * Decides whether there is a second button: without it the dialog has a single answer.
   */
  onNo?: () => void;
  /**
   * The defaults "Kyllä" and "Ei" are not translated, so a dialog in another language has to bring
   * both texts.
   */
  yesText?: string;
  noText?: string;
  /**
   * Shows on the confirming button; the refusing one does not change.
   */
  loading?: boolean;
  /**
   * Anything but `column` puts the answers side by side.
   */
  buttonDirection?: 'column' | 'row';
  /** Accepted; a dialog never takes room in the layout of its screen. */
  hideContainer?: boolean;
}

/** Asks for an answer. Only its buttons end it. */
export const YesNoModal = (question: YesNoModalProps) => (
  <UiModal isVisible={question.isVisible} label={question.title} style={styles.frame}>
    <Question {...question} />
  </UiModal>
);

/** A long message scrolls, so that the buttons always stay within reach. */
const Question = ({ icon, title, content, contentStyle, children, ...buttons }: YesNoModalProps) => (
  <View style={styles.card}>
    <UiScrollView bounces={false} style={styles.message}>
      {icon && <View style={styles.icon}>{icon}</View>}
      {title !== undefined && (
        <TextDefault type="h3" accessibilityRole="header" style={styles.centred}>
          {title}
        </TextDefault>
      )}
      {content !== undefined && (
        <TextDefault style={[styles.centred, styles.content, contentStyle]}>{content}</TextDefault>
      )}
      {children}
    </UiScrollView>
    <Answers {...buttons} />
  </View>
);

function Answers({
  onYes,
  onNo,
  yesText = 'Kyllä',
  noText = 'Ei',
  loading,
  buttonDirection,
}: YesNoModalProps) {
  const isStacked = buttonDirection === 'column';
  // Two answers side by side get small buttons, while stacked ones keep the default size. A
  // confirmation that stands alone is of the default size in either direction.
  const sharedSize = isStacked ? 'default' : 'small';
  return (
    <View style={isStacked ? styles.stacked : styles.sideBySide}>
      {onNo && (
        <View style={[styles.share, isStacked ? styles.above : styles.left]}>
          <UiButton
            type="secondary"
            size={sharedSize}
            title={noText}
            onPress={onNo}
            buttonStyle={styles.answer}
          />
        </View>
      )}
      <View style={styles.share}>
        <UiButton
          size={onNo ? sharedSize : 'default'}
          title={yesText}
          onPress={onYes}
          loading={loading}
          buttonStyle={styles.answer}
        />
      </View>
    </View>
  );
}

/**
 * `flexShrink` on the card and the scrolling message work together: a long message gives way and
 * scrolls while the buttons keep their height. `flexGrow: 0` undoes the growth of a scroll view,
 * so a short dialog is no higher than its content. `stacked` needs its fixed height, because the
 * `share` views inside have no height of their own and divide what the gap between them leaves.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: Spacing.S24, marginVertical: Spacing.S40 },
  card: { ...modalContentStyles, flexShrink: 1 },
  message: { alignSelf: 'stretch', flexGrow: 0 },
  icon: { alignItems: 'center', marginBottom: Spacing.S16 },
  centred: { textAlign: 'center' },
  content: { marginTop: Spacing.S16 },
  sideBySide: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    marginTop: Spacing.S32,
    marginBottom: Spacing.S24,
  },
  stacked: { width: '100%', height: 136, marginTop: Spacing.S32, marginBottom: Spacing.S40 },
  share: { flex: 1 },
  above: { marginBottom: Spacing.S24 },
  left: { marginRight: Spacing.S24 },
  answer: { paddingHorizontal: Spacing.S8 },
});
