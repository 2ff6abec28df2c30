/*
 * Offers a link that sends the customer to the bank to be identified before choosing a password. A
 * press logs the click, fetches the bank's address and hands it to visitBank together with
 * onReturn. The same onReturn goes to awaitBankReturn whenever the screen gains focus, so an
 * answer ends in one handler by either way. That handler passes the values to handleRedirect, or
 * treats a return without values as a cancellation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { customers } from '@core/backend/customer/customerService';
import { awaitBankReturn, type BankReturn, visitBank } from '@core/bank/bankVisit';
import { Colors } from '@core/constants/Colors';
import { handleRedirect } from './identificationReturn';

interface Props {
  onError: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Leads to a new password, or a first one, by way of the bank's identification. */
export function SignInForgot({ onError, style }: Props) {
  const { t } = useTranslation();

  // Keeps its identity while onError does, because the focus effect below depends on it: a
  // function made anew on each render would run that effect again each time.
  const onReturn = useCallback(
    (values?: BankReturn) => {
      if (values) return void handleRedirect(values, onError);
      Analytics.event('Forgot password', 'Cancel');
      onError();
    },
    [onError],
  );
  // The phone may have ended the app while its customer was at the bank.
  useFocusEffect(useCallback(() => awaitBankReturn('password', onReturn), [onReturn]));

  // Catches nothing itself: a failed address request or visit rejects, and the press handler turns
  // that into onError.
  async function identify() {
    Analytics.event('Forgot password', 'Click');
    await visitBank('password', await customers.getTupasUrlPassword(), onReturn);
  }

  return (
    <UiTouchable
      accessibilityRole="link"
      onPress={() => identify().catch(onError)}
      style={[styles.link, style]}
    >
      <TextMedium color={Colors.textPrimary} style={styles.text}>
        {t('signin.forget-credentials')}
      </TextMedium>
      <TextMedium color={Colors.textPrimary} style={styles.text}>
        {t('signin.use-tupas')}
      </TextMedium>
    </UiTouchable>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', paddingBottom: Spacing.S32 },
  text: { textAlign: 'center', lineHeight: 22 },
});
