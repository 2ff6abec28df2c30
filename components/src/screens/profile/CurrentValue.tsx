/*
 * Draws a label and its value in bold, used above the forms that change an account number or a
 * phone number.
 */
import { View } from 'react-native';
import { useLayout } from '@components/kit/layout';
import { TextBold, TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';

/** What holds until the change below it is made. */
export function CurrentValue({ label, value }: { label: string; value: string }) {
  // Wider layouts put both on one line; a small one stacks them with a narrower gap.
  const { isNonSmall } = useLayout();
  return (
    <View
      style={{
        flexDirection: isNonSmall ? 'row' : 'column',
        gap: isNonSmall ? Spacing.S8 : Spacing.S4,
        marginBottom: Spacing.S24,
      }}
    >
      <TextMedium>{label}</TextMedium>
      <TextBold>{value}</TextBold>
    </View>
  );
}
