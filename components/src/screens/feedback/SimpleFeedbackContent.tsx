/*
 * Leads the customer through the feedback prompt in three stages, kept in two pieces of state.
 * Without an emoji there is only the question and the close button. Choosing one adds a form whose
 * placeholder is the follow-up question of that emoji, and a successful sending replaces the whole
 * box with the fading thanks.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@components/icons/MainIcons';
import { Analytics } from '@components/kit/analytics';
import { BoxWithPaddingM } from '@components/kit/boxes';
import { FlexRow } from '@components/kit/layout';
import { useIgnoreSecondPress } from '@components/kit/pressGuard';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { customers } from '@core/backend/customer/customerService';
import { appStore } from '@core/stores/appStore';
import { dismissPrompt } from './dismissPrompt';
import type { Emoji } from './emojis';
import { FadingFeedback } from './FadingFeedback';
import { SimpleFeedbackForm } from './SimpleFeedbackForm';
import { SimpleFeedbackQuestion } from './SimpleFeedbackQuestion';

interface SimpleFeedbackContentProps {
  /** The distance from the bottom of the screen. */
  bottom: number;
}

/**
 * Widens the area that reacts by 12 on every side, so an icon 24 wide would react over 48.
 */
const largerTouchArea = { top: 12, bottom: 12, left: 12, right: 12 };

/** First an emoji, then a free-text answer, then thanks. */
export function SimpleFeedbackContent({ bottom }: SimpleFeedbackContentProps) {
  const { t } = useTranslation();
  // Undefined means that nothing has been chosen yet. The form and the kind of dismissal reported
  // both depend on it.
  const [emoji, setEmoji] = useState<Emoji>();
  const [isSent, setSent] = useState(false);
  const ignoreSecondPress = useIgnoreSecondPress();

  const onEmojiPress = async (chosen: Emoji) => {
    ignoreSecondPress();
    // Set before the request, so the form appears at once instead of waiting for the network.
    setEmoji(chosen);
    // A lost emoji is no loss: it goes out again with the answer.
    await customers.sendEmoji(chosen.value, appStore.customerId);
    // The result above is not looked at, so the event counts the choice even when the service
    // reports a failure.
    Analytics.event('Feedback', 'emoji', chosen.value);
  };
  // The event tells a customer who left before choosing an emoji from one who chose but sent no
  // answer.
  const close = () => {
    dismissPrompt();
    Analytics.event('Feedback', 'dismiss', emoji ? 'emoji' : 'noAnswer');
  };

  // The close button goes away with the box; from here the end of the fade dismisses the prompt.
  if (isSent) return <FadingFeedback />;
  return (
    <BoxWithPaddingM style={{ marginBottom: bottom }}>
      <FlexRow style={styles.top}>
        <SimpleFeedbackQuestion isAnswered={emoji !== undefined} onEmojiPress={onEmojiPress} />
        <UiTouchable aria-label={t('button.close')} hitSlop={largerTouchArea} onPress={close}>
          <IconClose />
        </UiTouchable>
      </FlexRow>
      {emoji && (
        <View style={{ marginTop: Spacing.S16 }}>
          <SimpleFeedbackForm
            placeholder={t(emoji.nextQuestion)}
            emojiResponse={emoji.value}
            onSuccess={() => setSent(true)}
          />
        </View>
      )}
    </BoxWithPaddingM>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'flex-start', columnGap: Spacing.S16 },
});
