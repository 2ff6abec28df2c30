/*
 * Draws one emoji as a pressable tile around a picture of fixed size, and leaves it to the caller
 * what a press does.
 */
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { BorderRadius, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';

interface EmojiItemProps {
  image: ImageSourcePropType;
  /**
   * The picture has no text, so without a label a screen reader has no name for the tile.
   */
  label?: string;
  onPress: () => void;
}

export const EmojiItem = ({ image, label, onPress }: EmojiItemProps) => (
  <UiTouchable aria-label={label} onPress={onPress} style={styles.tile}>
    <Image source={image} style={styles.emoji} />
  </UiTouchable>
);

const styles = StyleSheet.create({
  tile: {
    backgroundColor: Colors.backgroundLightBlue,
    borderWidth: 1,
    borderColor: Colors.borderLightBlue,
    borderRadius: BorderRadius.default,
    padding: Spacing.S8,
  },
  emoji: { width: 50, height: 50 },
});
