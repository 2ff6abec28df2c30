import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@components/kit/announcement';
import { TextMedium } from '@components/kit/text';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

/** Says above the floating button why it does not lead on. What it speaks of may be scrolled out of view. */
export const PinnedNotice = ({ children }: { children: string }) => (
  <TextMedium {...useAnnouncement(children)} color={Colors.error} style={styles.notice}>
    {children}
  </TextMedium>
);

/** At the end of the content, lets it scroll clear of the notice. */
export const PinnedNoticeRoom = () => <View style={{ height: Spacing.S40 }} />;

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    // Down to the button, so that no slice of the content shows between them.
    bottom: 96,
    left: 0,
    right: 0,
    paddingTop: 5,
    paddingBottom: Spacing.S24,
    paddingHorizontal: Spacing.S24,
    textAlign: 'center',
    backgroundColor: Colors.background,
  },
});
