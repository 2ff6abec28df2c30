import { CustomerServiceContact } from '@components/kit/customerServiceContact';
import { TextMedium } from '@components/kit/text';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import { openSystemLink } from '@core/platform/systemLinks';

/** In the phone's own browser: whoever writes a message wants to find it again beside the app. */
const messageSupport = () => void openSystemLink(CustomerServiceContact.messageUrl);

/** Leads to the secure messages of the customer service. The name is the same in both languages. */
export const MessageSupportLink = () => (
  <UiTouchable accessibilityRole="link" onPress={messageSupport}>
    <TextMedium color={Colors.textPrimary}>Verkkoviesti</TextMedium>
  </UiTouchable>
);
