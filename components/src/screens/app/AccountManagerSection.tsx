/*
 * Draws a card with a person's portrait, name, description and contact details. The person is the
 * manager passed in or, failing that, the accountManager of the active customer in appStore. That
 * choice also decides the rest: the title and the contact buttons come only with the customer's
 * own banker. As an observer the card is redrawn when the active customer changes in the store.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { BoxWithPadding } from '@components/kit/boxes';
import { FlexRow, useLayout } from '@components/kit/layout';
import { TextDefault, Title3 } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import type { AccountManager } from '@core/backend/customer/customer';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';
import { ContactButtons } from './ContactButtons';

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
  // A manager without a last name counts as none, and the whole card is left out. One that was
  // passed in without a last name does not give way to the banker, since ?? has already chosen it.
  if (!manager?.lastName) return null;
  const isBanker = !accountManager;
  // A missing e-mail has to stay missing: "mailto:" with nothing after it would still bring up a
  // message button.
  return (
    <BoxWithPadding
      title={isBanker ? t('profile.accountManagerSection.banker') : undefined}
      style={styles.box}
    >
      <Introduction manager={manager} />
      {isBanker && (
        <ContactButtons
          phoneNumber={manager.phoneNumber}
          messageAddress={manager.email && `mailto:${manager.email}`}
        />
      )}
    </BoxWithPadding>
  );
});

function Introduction({ manager }: { manager: AccountManager }) {
  const { firstName, lastName, description, phoneNumber, email, imgRound } = manager;
  // The portrait's borderRadius of 56 is half of 112 and more than half of 80, so the picture is
  // round at both sizes. A larger size needs a larger radius.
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

const styles = StyleSheet.create({
  box: { marginBottom: Spacing.S24, paddingBottom: 0 },
  introduction: { paddingVertical: Spacing.S24, alignItems: 'flex-start' },
  portrait: { borderRadius: 56, marginRight: Spacing.S24 },
  texts: { flex: 1 },
  role: { color: Colors.textSecondary, marginBottom: Spacing.S8 },
});
