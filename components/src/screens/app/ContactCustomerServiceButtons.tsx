/*
 * Stacks two buttons over the full width of their parent: one calls customer service through
 * openUrl, the other goes back in the navigation. The parent can change the look of the call
 * button alone; the way back stays secondary.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { UiButton, type UiButtonProps } from '@components/kit/buttons';
import { CustomerServiceContact } from '@components/kit/customerServiceContact';
import { callAddress, openUrl } from '@components/kit/links';
import { Spacing } from '@components/kit/tokens';
import { NavigationService } from '@core/navigation/navigationService';

/** Where the app cannot help further: a call to a person, or the way back. */
export function ContactCustomerServiceButtons({
  buttonType = 'primary',
}: {
  /** Of the call. */
  buttonType?: UiButtonProps['type'];
}) {
  const { t } = useTranslation();
  // goBack is handed over without its object, so it must not rely on "this".
  return (
    <View style={styles.buttons}>
      <UiButton
        type={buttonType}
        title={t('customerService.call')}
        onPress={() => void openUrl(callAddress(CustomerServiceContact.phoneNumber))}
        containerStyle={styles.call}
      />
      <UiButton type="secondary" title={t('button.back')} onPress={NavigationService.goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { width: '100%' },
  call: { marginTop: Spacing.S16, marginBottom: Spacing.S24 },
});
