/*
 * Shows the phone number of customer service on a card and passes the same number, with
 * messageUrl, to ContactButtons at its lower end. The number is read once from
 * CustomerServiceContact, so the text and the call cannot differ.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { CustomerServiceContact } from '@components/kit/customerServiceContact';
import { TextDefault, Title3 } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { ContactButtons } from './ContactButtons';

/** How to reach a person who helps. */
export function ContactCustomerServiceBox() {
  const { t } = useTranslation();
  const { phoneNumber, messageUrl } = CustomerServiceContact;
  return (
    <BoxWithPadding title={t('profile.customerServiceSection.contact')} style={styles.box}>
      <View style={styles.service}>
        <Title3>{t('profile.customerServiceSection.customerService')}</Title3>
        <TextDefault>{phoneNumber}</TextDefault>
      </View>
      <ContactButtons phoneNumber={phoneNumber} messageAddress={messageUrl} />
    </BoxWithPadding>
  );
}

/**
 * The box needs no bottom padding, because the buttons at its lower end bring a vertical margin of
 * their own.
 */
const styles = StyleSheet.create({
  box: { marginBottom: Spacing.S24, paddingBottom: 0 },
  service: { alignItems: 'center', paddingVertical: Spacing.S24 },
});
