/*
 * Shows the name of the customer in view with a chevron, both within one touch target. It follows
 * the app store as an observer and leaves the effect of a press to its caller; useCustomerSwitch
 * opens the list of customers with it.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { IconChevronDown } from '@components/icons/ChevronIcons';
import { TextDefault } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { appStore } from '@core/stores/appStore';

/** Whose portfolio this is, for persons who may act for others. */
export const CustomerCaption = observer(function CustomerCaption({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.caption}>
      <UiTouchable onPress={onPress} style={styles.customer}>
        <TextDefault type="t2" color={Colors.primary} numberOfLines={1} style={styles.name}>
          {appStore.activeCustomer.customerName}
        </TextDefault>
        <IconChevronDown color={Colors.primary} />
      </UiTouchable>
    </View>
  );
});

/**
 * A long name must not push the chevron out: the row is at most as wide as the caption, and only
 * the name may shrink.
 */
const styles = StyleSheet.create({
  caption: { alignItems: 'center', marginBottom: Spacing.S32, paddingHorizontal: Spacing.PADDING },
  customer: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.S4 },
  name: { flexShrink: 1, marginRight: Spacing.S8 },
});
