/*
 * Covers its children with an invisible touch area that opens a modal, so a press on the content
 * leads to an explanation instead of to the content. The modal's link closes it and goes to the
 * profile's phone screen. The children are hidden from screen readers, which is why the touch area
 * has to carry a label that says what lies beneath it.
 */
import { type PropsWithChildren, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { UiScrollView } from '@components/kit/scrollViews';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { modalContentStyles, UiModal } from '@components/kit/uiModal';
import { Colors } from '@core/constants/Colors';
import { ROUTE_PROFILE_CHANGE_PHONE } from '@core/constants/ProfileRoutes';
import { useNavigation } from '@core/navigation/navigationService';

/** Tells whoever presses its content where the phone number is changed. */
export function ChangePhoneNumberModal({ label, children }: PropsWithChildren<{ label: string }>) {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Kept here and not by the caller, who only supplies the label and the content.
  const [isVisible, setVisible] = useState(false);
  const hide = () => setVisible(false);
  return (
    <>
      <View>
        <View aria-hidden style={styles.untouchable}>
          {children}
        </View>
        <UiTouchable
          accessibilityLabel={label}
          onPress={() => setVisible(true)}
          style={StyleSheet.absoluteFill}
        />
      </View>
      <UiModal isVisible={isVisible} onBackdropPress={hide} onBackButtonPress={hide} style={styles.frame}>
        <View style={styles.card}>
          <UiScrollView bounces={false}>
            <TextDefault>{t('onboarding.change-phone-part1')}</TextDefault>
            <UiTouchable
              accessibilityRole="link"
              onPress={() => {
                // Navigating does not reset this state, so without this call the modal would still
                // count as visible while the profile screen opens.
                hide();
                navigate(ROUTE_PROFILE_CHANGE_PHONE);
              }}
            >
              <TextDefault color={Colors.primary}>{t('onboarding.change-phone-part2')}</TextDefault>
            </UiTouchable>
          </UiScrollView>
        </View>
      </UiModal>
    </>
  );
}

/**
 * The card may shrink to the height at hand, which leaves its scroll view to handle text that does
 * not fit.
 */
const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  frame: { marginHorizontal: Spacing.S24, marginBottom: Spacing.S32 },
  card: { ...modalContentStyles, alignItems: 'stretch', paddingBottom: Spacing.S40, flexShrink: 1 },
});
