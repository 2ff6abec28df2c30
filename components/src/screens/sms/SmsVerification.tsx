/*
 * Lays out the step in which a code is typed, while useSmsVerification holds the code, the phase
 * and the actions. Until the preparation has succeeded, a loading indicator or a retry view takes
 * the place of the step. After that each edit goes to changeCode, which also starts the check once
 * the code is full, and the flags that come back decide which notes and links are shown.
 */
import type { TFunction } from 'i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@components/kit/announcement';
import { Spacer } from '@components/kit/layoutPieces';
import { LoadingIndicator, ErrorWithRetry } from '@components/kit/statusViews';
import { Paragraph, TextMedium, Title } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { ConfirmationCodeInput } from './ConfirmationCodeInput';
import { type SmsConfirmation, useSmsVerification } from './useSmsVerification';

interface Props extends SmsConfirmation {
  t: TFunction;
  /**
   * Serves both as the visible text and as the code field's name for screen readers.
   */
  description: string;
  /**
   * If it is missing or empty, the note about a new code leaves the number out.
   */
  phone?: string;
}

/** The step in which the customer confirms an operation with a code sent to their phone. */
export function SmsVerification({ t, description, phone, ...confirmation }: Props) {
  const sms = useSmsVerification(confirmation);
  // Every refused code is spoken of, although the text stays.
  const alert = useAnnouncement(sms.isRefused ? t('validation.wrong-code') : undefined);
  // The early returns have to stay below both hooks, which must run in the same order on every
  // render.
  if (sms.phase === 'preparing') return <LoadingIndicator />;
  if (sms.phase === 'unprepared') return <ErrorWithRetry onRetry={sms.retry} />;
  // isRefused colours the cells and sets off the announcement, whereas wasRefused keeps the error
  // text on the screen. The spinner sits in a box of fixed height, so the cells do not move when
  // it comes and goes.
  return (
    <View>
      {confirmation.title ? <Title>{confirmation.title}</Title> : <Spacer />}
      <Paragraph style={styles.description}>{description}</Paragraph>
      <View style={styles.spinner}>
        {sms.isBusy && <ActivityIndicator size="large" color={Colors.gray30} />}
      </View>
      <ConfirmationCodeInput
        label={description}
        value={sms.code}
        error={sms.isRefused}
        onTextChange={sms.changeCode}
      />
      {sms.wasResent && (
        <TextMedium style={styles.note}>
          {phone ? t('invest.new-confirmation-number', { phone }) : t('invest.new-confirmation')}
        </TextMedium>
      )}
      {sms.wasRefused && (
        <TextMedium {...alert} color={Colors.error} style={styles.note}>
          {t('validation.wrong-code')}
        </TextMedium>
      )}
      {sms.canResend && (
        <UiTouchable onPress={sms.resend} style={styles.resend}>
          <TextMedium color={Colors.primary} style={styles.centred}>
            {t('invest.send-new-code')}
          </TextMedium>
        </UiTouchable>
      )}
      {!confirmation.isTwoFactor && (
        <TextMedium style={[styles.centred, { marginTop: Spacing.S56 }]}>
          {t('invest.change-phone')}
        </TextMedium>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginBottom: 0 },
  spinner: { height: 36, marginVertical: Spacing.S16 },
  centred: { textAlign: 'center' },
  note: { textAlign: 'center', marginTop: Spacing.S24 },
  resend: { marginTop: Spacing.S24 },
});
