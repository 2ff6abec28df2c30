/*
 * Shows a thank-you box that starts fully visible, fades out over three seconds and then dismisses
 * the prompt. The end of the animation itself triggers the dismissal, so no separate timer has to
 * match its length.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@components/kit/entrances';
import { BOTTOM_WITHOUT_KEYBOARD } from '@components/kit/layout';
import { TextBold } from '@components/kit/text';
import { BorderRadius } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { dismissPrompt } from './dismissPrompt';

const FADING_MS = 3000;

/** Thanks that fade away, and the prompt with them. */
export function FadingFeedback() {
  const { t } = useTranslation();
  // The initialiser function runs once, so every render uses the same animated value and the fade
  // is not started over.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fading = Animated.timing(opacity, { toValue: 0, duration: FADING_MS, useNativeDriver });
    // Stopping the animation also calls back, with finished false. An unmount halfway through the
    // fade therefore does not dismiss the prompt.
    fading.start(({ finished }) => finished && dismissPrompt());
    return () => fading.stop();
  }, [opacity]);

  return (
    <Animated.View role="status" style={[styles.box, { opacity }]}>
      <TextBold>{t('feedback.thanks')}</TextBold>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 145,
    marginBottom: BOTTOM_WITHOUT_KEYBOARD,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    borderWidth: 1,
    borderColor: Colors.border,
    borderRadius: BorderRadius.default,
  },
});
