/*
 * Shows up to two equally wide buttons for reaching somebody. The address of each is worked out
 * first, entries without one are dropped, and a press hands the address to openUrl.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconEmail, IconPhone } from '@components/icons/MainIcons';
import { FlexRow } from '@components/kit/layout';
import { callAddress, openUrl } from '@components/kit/links';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface ContactButtonsProps {
  phoneNumber?: string;
  /** A web page, or an e-mail address with "mailto:". */
  messageAddress?: string;
}

/** The lower end of a card about somebody: a call and a message, side by side. */
export function ContactButtons({ phoneNumber, messageAddress }: ContactButtonsProps) {
  const { t } = useTranslation();
  // A missing or empty number or address drops its button, so a person with just an e-mail gets
  // the message button alone. After the filter, String(address) below only satisfies the type and
  // cannot yield "undefined".
  const buttons = [
    {
      Icon: IconPhone,
      title: t('profile.customerServiceSection.call'),
      address: phoneNumber && callAddress(phoneNumber),
    },
    { Icon: IconEmail, title: t('profile.customerServiceSection.message'), address: messageAddress },
  ].filter(({ address }) => address);
  // The dividing line belongs to the button that follows another, so a lone button has none. The
  // titles serve as keys and must differ.
  return (
    <FlexRow style={SharedStyles.topBorder}>
      {buttons.map(({ Icon, title, address }, index) => (
        <UiTouchable
          key={title}
          onPress={() => void openUrl(String(address))}
          style={[styles.button, index > 0 && styles.following]}
        >
          <Icon />
          <TextDefault type="t2" color={Colors.primary}>
            {title}
          </TextDefault>
        </UiTouchable>
      ))}
    </FlexRow>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Spacing.S8,
    marginVertical: Spacing.S16,
  },
  following: { borderLeftWidth: 1, borderLeftColor: Colors.border },
});
