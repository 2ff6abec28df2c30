import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FlexRow } from '@components/kit/layout';
import { Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { isAndroid } from '@core/platform/platformFlags';

/** Of an identity card that stands on its short side. */
const CARD_RATIO = 0.63;
/** Of the screen's height: the shutter stays clear of it. */
const LARGEST_SHARE = 0.6;

/** Shows where the document should lie. Only Android's preview shows just what the picture will. */
export function ImageFrame({ aspectRatio = CARD_RATIO }: { aspectRatio?: number }) {
  const { height } = useWindowDimensions();
  if (!isAndroid) return null;
  const maxWidth = height * LARGEST_SHARE * aspectRatio;
  return (
    <View style={styles.screen}>
      <View style={[styles.frame, { aspectRatio, maxWidth }]}>
        <FlexRow style={styles.row}>
          <View style={[styles.corner, styles.top, styles.left]} />
          <View style={[styles.corner, styles.top, styles.right]} />
        </FlexRow>
        <FlexRow style={styles.row}>
          <View style={[styles.corner, styles.bottom, styles.left]} />
          <View style={[styles.corner, styles.bottom, styles.right]} />
        </FlexRow>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { paddingHorizontal: Spacing.S40, alignItems: 'center' },
  frame: { width: '100%', justifyContent: 'space-between' },
  row: { justifyContent: 'space-between' },
  corner: { width: Spacing.S64, height: Spacing.S64, borderColor: Colors.white },
  top: { borderTopWidth: 2 },
  bottom: { borderBottomWidth: 2 },
  left: { borderLeftWidth: 2 },
  right: { borderRightWidth: 2 },
});
