import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { customers } from '@core/backend/customer/customerService';
import { Colors } from '@core/constants/Colors';
import { onIncomingLink } from '@core/platform/incomingLinks';
import { openInAppBrowser } from '@core/platform/inAppBrowser';
import { userStore } from '@core/stores/userStore';
import { handleRedirect } from './identificationReturn';

interface Props {
  onError: () => void;
  style?: StyleProp<ViewStyle>;
}

async function identify(onError: () => void) {
  Analytics.event('Forgot password', 'Click');
  const result = await openInAppBrowser(await customers.getTupasUrlPassword());
  if (result !== 'cancel') return;
  Analytics.event('Forgot password', 'Cancel');
  onError();
}

/** Leads to a new password, or a first one, by way of the bank's identification. */
export function SignInForgot({ onError, style }: Props) {
  const { t } = useTranslation();

  // Other flows return by such links too, and this screen stays mounted under the signed-in part.
  useFocusEffect(
    useCallback(
      () =>
        onIncomingLink((link) => {
          if (!userStore.loggedIn) void handleRedirect(link, onError);
        }),
      [onError],
    ),
  );

  return (
    <UiTouchable
      accessibilityRole="link"
      onPress={() => identify(onError).catch(onError)}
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
