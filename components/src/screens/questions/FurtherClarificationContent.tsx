/*
 * Tells the person that their answers need a further look, and offers the buttons for contacting
 * customer service. Showing it has a side effect: a notification is sent when it mounts.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconWarning } from '@components/icons/MainIcons';
import { Paragraph, TextBold } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { ContactCustomerServiceButtons } from '@components/screens/app/ContactCustomerServiceButtons';
import { Colors } from '@core/constants/Colors';
import { sendSlackNotification } from './sendSlackNotification';

/** Ends the questions when a person has to look at the answers. */
export function FurtherClarificationContent() {
  const { t } = useTranslation();
  // The empty list limits this to once per mount, so a new render does not notify again, but a new
  // mount does. React takes what the function returns for a cleanup, so it must return nothing or
  // a function, never a promise.
  useEffect(sendSlackNotification, []);
  return (
    <View style={styles.column}>
      <IconWarning color={Colors.text} style={{ marginBottom: Spacing.S16 }} />
      <TextBold accessibilityRole="header" style={[styles.centred, { marginBottom: Spacing.S8 }]}>
        {t('onboarding.further-clarification')}
      </TextBold>
      <Paragraph style={styles.centred}>{t('onboarding.further-clarification-content1')}</Paragraph>
      <Paragraph style={[styles.centred, { marginBottom: Spacing.S64 }]}>
        {t('onboarding.further-clarification-content2')}
      </Paragraph>
      <ContactCustomerServiceButtons />
    </View>
  );
}

/**
 * The column grows to the height available and places its content at the bottom.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingVertical: Spacing.S32,
    paddingHorizontal: Spacing.S24,
  },
  centred: { textAlign: 'center' },
});
