/*
 * Puts a small button on the screen that opens a modal with an explanation. Whether the modal is
 * open is the only state, kept in the button itself, so callers pass just the content. What
 * doesn't concern the button goes on to `Explanation`, which stacks it in a scrolling card:
 * children first, then title, text and paragraphs.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconInfo } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { translateText } from '@core/language/translation';
import { keepsFocus } from './buttonPressable';
import { FlexRow } from './layout';
import { UiScrollView } from './scrollViews';
import { modalContentStyles, UiModal } from './uiModal';
import { Paragraph, TextDefault } from './text';
import { Spacing } from './tokens';
import { UiTouchable } from './touchables';

/**
 * The text is also the React key of its row, so one list must not hold the same text twice.
 */
export interface StyledParagraph {
  /** A leading mark. */
  frontDecorator?: string;
  /** A translation key, or a finished text. */
  text: string;
}

/**
 * Parts of the explanation that are left out or empty take no room in the card.
 */
export interface InfoButtonProps {
  /** Takes the place of the icon. */
  infoElement?: ReactNode;
  /**
   * Colours the default icon only; an `infoElement` is shown as it is.
   */
  iconColor?: string;
  /**
   * Goes to the touchable around the icon, not to the modal.
   */
  style?: StyleProp<ViewStyle>;
  /** Translation keys, or finished texts. */
  title?: string;
  text?: string;
  styledParagraphs?: readonly StyledParagraph[];
  /**
   * Stands above the title.
   */
  children?: ReactNode;
}

/** An icon that explains something. A tap beside the explanation closes it. */
export function InfoButton({
  infoElement,
  iconColor = Colors.gray40,
  style,
  title,
  ...explanation
}: InfoButtonProps) {
  // Watches the language; the texts are looked up by key or shown as they are.
  const { t } = useTranslation();
  const [isVisible, setVisible] = useState(false);
  // The modal sits in an absolutely placed anchor, which takes no room in the layout beside the
  // icon. `title` is passed on by name because it was taken out of `explanation` to label the
  // button.
  return (
    <>
      <UiTouchable
        {...keepsFocus}
        accessibilityLabel={title ? translateText(title) : t('portfolio.report-more')}
        hitSlop={10}
        onPress={() => setVisible(true)}
        style={style}
      >
        {infoElement ?? <IconInfo color={iconColor} />}
      </UiTouchable>
      <View style={styles.anchor}>
        <UiModal isVisible={isVisible} onBackdropPress={() => setVisible(false)} style={styles.frame}>
          <Explanation title={title} {...explanation} />
        </UiModal>
      </View>
    </>
  );
}

const Explanation = ({ title, text, styledParagraphs = [], children }: InfoButtonProps) => (
  <View style={styles.card}>
    <UiScrollView bounces={false}>
      {children}
      {title ? (
        <TextDefault type="h3" accessibilityRole="header" style={styles.title}>
          {translateText(title)}
        </TextDefault>
      ) : null}
      {text ? <Paragraph>{translateText(text)}</Paragraph> : null}
      {styledParagraphs.map((paragraph) => (
        <FlexRow key={paragraph.text}>
          {paragraph.frontDecorator && (
            <Paragraph style={{ marginRight: Spacing.S10 }}>{paragraph.frontDecorator}</Paragraph>
          )}
          <Paragraph style={styles.fill}>{translateText(paragraph.text)}</Paragraph>
        </FlexRow>
      ))}
    </UiScrollView>
  </View>
);

/**
 * In `card`, what follows the spread wins over the shared modal styles. `flexShrink` keeps the
 * card within its frame, so that a long explanation scrolls.
 */
const styles = StyleSheet.create({
  anchor: { position: 'absolute', width: '100%' },
  frame: {
    marginHorizontal: Spacing.S24,
    justifyContent: 'flex-start',
    marginTop: 130,
    marginBottom: Spacing.S32,
  },
  card: { ...modalContentStyles, paddingTop: Spacing.S24, alignItems: 'stretch', flexShrink: 1 },
  title: { textAlign: 'center', marginBottom: Spacing.S16 },
  fill: { flex: 1 },
});
