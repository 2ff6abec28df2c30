import { StyleSheet, View } from 'react-native';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/** Says above the floating button why it does not lead on. What it speaks of may be scrolled out of view. */
export const PinnedNotice = ({ children }: { children: string }) => (
  <TextMedium role="alert" aria-live="polite" color={Colors.error} style={styles.notice}>
    {children}
  </TextMedium>
);

/** At the end of the content, lets it scroll clear of the notice. */
export const PinnedNoticeRoom = () => <View style={{ height: Spacing.S40 }} />;

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    bottom: 96,
    left: Spacing.S24,
    right: Spacing.S24,
    padding: 5,
    marginBottom: 19,
    textAlign: 'center',
    backgroundColor: Colors.background,
  },
});
