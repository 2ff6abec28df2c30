import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { IconEmail, IconPhone } from '@components/icons/MainIcons';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { openUrl } from '@components/kit/links';
import { TextDefault, Title3 } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import type { AccountManager } from '@core/backend/authentication/customer';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';

interface AccountManagerSectionProps {
  /** A fund's manager, who is not to be called. Without one the card shows the customer's banker. */
  accountManager?: AccountManager;
}

/** Who looks after the customer's money, or after a fund. */
export const AccountManagerSection = observer(function AccountManagerSection({
  accountManager,
}: AccountManagerSectionProps) {
  const { t } = useTranslation();
  const manager = accountManager ?? appStore.activeCustomerMaybe?.accountManager;
  if (!manager?.lastName) return null;
  const isBanker = !accountManager;
  return (
    <BoxWithPadding
      title={isBanker ? t('profile.accountManagerSection.banker') : undefined}
      style={styles.box}
    >
      <Introduction manager={manager} />
      {isBanker && <ContactButtons manager={manager} />}
    </BoxWithPadding>
  );
});

interface ManagerProps {
  manager: AccountManager;
}

function Introduction({ manager }: ManagerProps) {
  const { firstName, lastName, description, phoneNumber, email, imgRound } = manager;
  const size = useLayout().isSmall ? 80 : 112;
  return (
    <FlexRow style={styles.introduction}>
      {!!imgRound && (
        <Image source={{ uri: imgRound }} style={[styles.portrait, { width: size, height: size }]} />
      )}
      <View style={styles.texts}>
        <Title3 style={{ marginBottom: Spacing.S4 }}>
          {[firstName, lastName].filter(Boolean).join(' ')}
        </Title3>
        <TextDefault type="t2" style={styles.role}>
          {description}
        </TextDefault>
        <TextDefault type="t2" style={{ marginBottom: Spacing.S4 }}>
          {phoneNumber}
        </TextDefault>
        <TextDefault type="t3">{email}</TextDefault>
      </View>
    </FlexRow>
  );
}

function ContactButtons({ manager: { phoneNumber, email } }: ManagerProps) {
  const { t } = useTranslation();
  const buttons = [
    { Icon: IconPhone, title: t('profile.customerServiceSection.call'), scheme: 'tel', address: phoneNumber },
    { Icon: IconEmail, title: t('profile.customerServiceSection.message'), scheme: 'mailto', address: email },
  ].filter(({ address }) => address);
  return (
    <FlexRow style={SharedStyles.topBorder}>
      {buttons.map(({ Icon, title, scheme, address }, index) => (
        <UiTouchable
          key={scheme}
          onPress={() => void openUrl(`${scheme}:${address}`)}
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
  box: { marginBottom: Spacing.S24, paddingBottom: 0 },
  introduction: { paddingVertical: Spacing.S24, alignItems: 'flex-start' },
  portrait: { borderRadius: 56, marginRight: Spacing.S24 },
  texts: { flex: 1 },
  role: { color: Colors.textSecondary, marginBottom: Spacing.S8 },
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
