/*
 * Draws the feedback question and, while it is unanswered, a row of pressable emojis. It keeps no
 * state of its own: a press hands the emoji to the parent, and the emojis go away only when the
 * parent passes isAnswered as true.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconRecommend } from '@components/icons/RecommendIcons';
import { FlexRow, useLayout } from '@components/kit/layout';
import { FlexContainer } from '@components/kit/layoutPieces';
import { TextBold } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { EmojiItem } from './EmojiItem';
import { type Emoji, emojis } from './emojis';

interface SimpleFeedbackQuestionProps {
  isAnswered: boolean;
  /**
   * Gets the whole emoji, so the caller has both the value to send and the nextQuestion to ask.
   */
  onEmojiPress: (emoji: Emoji) => void;
}

/** The question, and the emojis until one of them is chosen. */
export function SimpleFeedbackQuestion({ isAnswered, onEmojiPress }: SimpleFeedbackQuestionProps) {
  // The spoken names are looked up by the exact language code, and they exist under fi and sv. Any
  // other code gives undefined as the label.
  const { t, i18n } = useTranslation();
  // A small layout drops the icon and sets a margin around the emojis instead.
  const { isSmall } = useLayout();
  return (
    <FlexContainer justifyContent={isAnswered ? 'flex-start' : 'space-between'}>
      {!isSmall && (
        <View style={styles.icon}>
          <IconRecommend color={Colors.white} />
        </View>
      )}
      <TextBold style={[styles.question, isAnswered && { marginHorizontal: Spacing.S8 }]}>
        {t('feedback.what-like-about-app')}
      </TextBold>
      {!isAnswered && (
        <FlexRow style={[styles.emojis, isSmall && { margin: Spacing.S24 }]}>
          {emojis.map((emoji) => (
            <EmojiItem
              key={emoji.value}
              image={emoji.image}
              label={emoji.spokenName[i18n.language]}
              onPress={() => onEmojiPress(emoji)}
            />
          ))}
        </FlexRow>
      )}
    </FlexContainer>
  );
}

const styles = StyleSheet.create({
  icon: {
    width: 50,
    height: 50,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  question: { alignSelf: 'center', textAlign: 'center' },
  emojis: { justifyContent: 'space-between', columnGap: Spacing.S8 },
});
