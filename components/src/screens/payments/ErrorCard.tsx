/*
 * Shows an error as white text beside an icon on a coloured card. `accessible` makes the row a
 * single element for screen readers, and the props from `useAnnouncement` are spread onto that
 * same row.
 */
import { StyleSheet } from 'react-native';
import { IconInfoReverse } from '@components/icons/MainIcons';
import { useAnnouncement } from '@components/kit/announcement';
import { FlexRow } from '@components/kit/layout';
import { TextDefault } from '@components/kit/text';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';

export const ErrorCard = ({ text }: { text: string }) => (
  <FlexRow accessible {...useAnnouncement(text)} style={styles.card}>
    <IconInfoReverse />
    <TextDefault type="h6" color={Colors.white} style={styles.text}>
      {text}
    </TextDefault>
  </FlexRow>
);

/**
 * `flex: 1` keeps the text to the width left beside the icon, so a long message wraps inside the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    padding: Spacing.S16,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.error,
  },
  text: { flex: 1, marginLeft: Spacing.S16 },
});
