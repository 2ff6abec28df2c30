/*
 * Draws a centred greeting for the time of day with a line of welcome below it. With the name Aino
 * the heading reads like "Moi, Aino", and with an empty or absent name just "Moi".
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { dayTimeText } from './greeting';

/** Unlike the greeting above a portfolio, it has no comma without a name. */
export function Greeting({ customerFirstName }: { customerFirstName?: string }) {
  const { t } = useTranslation();
  // Chosen once when the component mounts, so later drawings keep the same greeting. Only the id
  // is kept, which lets the text still follow a change of language.
  const [id] = useState(() => dayTimeText(new Date()));
  const greeting = t(`app.greeting.${id}`);
  return (
    <>
      <TextDefault type="h1" accessibilityRole="header" style={styles.greeting}>
        {customerFirstName ? `${greeting}, ${customerFirstName}` : greeting}
      </TextDefault>
      <TextDefault color={Colors.textSecondary} style={styles.welcome}>
        {t('home.greeting-text')}
      </TextDefault>
    </>
  );
}

const styles = StyleSheet.create({
  greeting: { textAlign: 'center', lineHeight: 42 },
  welcome: { textAlign: 'center', marginBottom: Spacing.S32 },
});
