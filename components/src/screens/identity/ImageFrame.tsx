import { StyleSheet, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { isAndroid } from '@core/platform/platformFlags';

/** Of an identity card that stands on its short side. */
const CARD_RATIO = 0.63;

/** Shows where the document should lie. Only Android's preview shows just what the picture will. */
export function ImageFrame({ aspectRatio = CARD_RATIO }: { aspectRatio?: number }) {
  if (!isAndroid) return null;
  return (
    <View style={[styles.frame, { aspectRatio }]}>
      <FlexRow style={styles.row}>
        <View style={[styles.corner, styles.top, styles.left]} />
        <View style={[styles.corner, styles.top, styles.right]} />
      </FlexRow>
      <FlexRow style={styles.row}>
        <View style={[styles.corner, styles.bottom, styles.left]} />
        <View style={[styles.corner, styles.bottom, styles.right]} />
      </FlexRow>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { marginHorizontal: Spacing.S40, justifyContent: 'space-between' },
  row: { justifyContent: 'space-between' },
  corner: { width: Spacing.S64, height: Spacing.S64, borderColor: Colors.white },
  top: { borderTopWidth: 2 },
  bottom: { borderBottomWidth: 2 },
  left: { borderLeftWidth: 2 },
  right: { borderRightWidth: 2 },
});
