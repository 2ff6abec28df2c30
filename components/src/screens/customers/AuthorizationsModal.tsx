/*
 * Lists the customers from the signed-in person's authorizations and hands the pressed one to the
 * caller. It keeps no state: the caller opens and closes it through isVisible, and a choice does
 * not close it by itself. The same list serves for switching the customer in view and, with a
 * heading added, for choosing the default one.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@components/kit/analytics';
import { UiScrollView } from '@components/kit/scrollViews';
import { TextBold, TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { modalContentStyles, UiModal } from '@components/kit/uiModal';
import type { Authorization } from '@core/backend/customer/customer';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';

interface AuthorizationsModalProps {
  isVisible: boolean;
  /** Without it only a choice closes the list. */
  onCancel?: () => void;
  /**
   * Also called for the customer who is already in view, since that row is marked but can still be
   * pressed.
   */
  onSelectCustomer: (authorization: Authorization) => void;
  /** Asks which customer every sign-in shall open. */
  defaultCustomerSelection?: boolean;
}

/** The customers for whom the signed-in person may act. */
export const AuthorizationsModal = observer(function AuthorizationsModal({
  isVisible,
  onCancel,
  onSelectCustomer,
  defaultCustomerSelection,
}: AuthorizationsModalProps) {
  const { t } = useTranslation();
  // Below a heading the rows take the heading's inset, so that the names line up with it.
  const paddingHorizontal = defaultCustomerSelection ? Spacing.S16 : Spacing.S32;

  // The event is sent for either use of the list, before the caller reacts to the choice.
  const select = (authorization: Authorization) => {
    Analytics.event('Portfolio', 'Select customer');
    onSelectCustomer(authorization);
  };

  return (
    <UiModal
      isVisible={isVisible}
      onBackButtonPress={onCancel}
      onBackdropPress={onCancel}
      style={styles.frame}
    >
      <View style={styles.card}>
        {defaultCustomerSelection && (
          <TextBold accessibilityRole="header" style={styles.heading}>
            {t('portfolio.default-customer')}
          </TextBold>
        )}
        <UiScrollView bounces={false}>
          {appStore.customer.customerAuthorizations.map((authorization) => (
            <CustomerRow
              key={authorization.id}
              authorization={authorization}
              paddingHorizontal={paddingHorizontal}
              onPress={() => select(authorization)}
            />
          ))}
        </UiScrollView>
      </View>
    </UiModal>
  );
});

interface CustomerRowProps {
  authorization: Authorization;
  paddingHorizontal: number;
  onPress: () => void;
}

/**
 * An observer of its own, so a change of the active customer moves the mark without redrawing the
 * list around the rows.
 */
const CustomerRow = observer(function CustomerRow({
  authorization,
  paddingHorizontal,
  onPress,
}: CustomerRowProps) {
  // Both ids pass through Number, so that '7' from an authorization matches a customerId of 7; a
  // bare === between a string and a number would be false. An id that is not numeric becomes NaN,
  // which equals nothing, and its row stays unmarked.
  const isActive = Number(authorization.id) === Number(appStore.activeCustomer.customerId);
  return (
    <UiTouchable
      accessibilityState={{ selected: isActive }}
      onPress={onPress}
      style={{ paddingVertical: Spacing.S16, paddingHorizontal }}
    >
      <TextMedium color={isActive ? Colors.primary : Colors.text}>{authorization.name}</TextMedium>
    </UiTouchable>
  );
});

/**
 * The card's own values must come after the spread to override the shared ones. It may shrink, so
 * a long list scrolls inside it instead of outgrowing the frame, and it has no side padding, so
 * each row can be pressed across the full width.
 */
const styles = StyleSheet.create({
  frame: {
    justifyContent: 'flex-start',
    marginTop: 130,
    marginBottom: Spacing.S32,
    marginHorizontal: Spacing.S24,
  },
  card: {
    ...modalContentStyles,
    alignItems: 'stretch',
    flexShrink: 1,
    paddingTop: Spacing.S16,
    paddingBottom: Spacing.S16,
    paddingHorizontal: 0,
  },
  heading: { paddingHorizontal: Spacing.S16, marginBottom: Spacing.S24, lineHeight: 22 },
});
