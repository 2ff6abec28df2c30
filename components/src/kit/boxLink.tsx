/*
 * Shows a value in a bordered box with a chevron and hands a press to the caller, who opens the
 * place where it is chosen. The box is built first, then returned bare when disabled or wrapped in
 * a touchable otherwise.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconChevronRight } from '@components/icons/ChevronIcons';
import { Colors } from '@core/constants/Colors';
import { Box } from './boxes';
import { TextBold, TextSmall } from './text';
import { BorderRadius, Spacing } from './tokens';
import { UiTouchable } from './touchables';

/** Stands on the top border of a box. */
export const BoxLabel = ({ children }: { children: string }) => (
  <View style={styles.labelPlace}>
    <TextSmall numberOfLines={1} color={Colors.textSecondary} style={styles.label}>
      {children}
    </TextSmall>
  </View>
);

interface BoxLinkProps {
  title: string;
  /** What the title is an answer to. */
  label?: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Leads to where its value is chosen. */
export function BoxLink({ title, label, onPress, disabled = false, style }: BoxLinkProps) {
  const color = disabled ? Colors.textDisabled : Colors.text;
  const box = (
    <Box type="border" style={[styles.box, style]}>
      {!!label && <BoxLabel>{label}</BoxLabel>}
      <TextBold color={color} style={styles.title}>
        {title}
      </TextBold>
      <IconChevronRight color={color} />
    </Box>
  );
  // Without the touchable there is nothing to press, and screen readers meet plain texts.
  if (disabled) return box;
  // The touchable is read as one element, so its name joins both texts: label "Fund" and title
  // "Europe" give "Fund: Europe".
  return (
    <UiTouchable accessibilityLabel={label ? `${label}: ${title}` : title} onPress={onPress}>
      {box}
    </UiTouchable>
  );
}

/**
 * The label is placed absolutely, so it takes no room in the row, and its white background
 * interrupts the border it stands on. The title's width leaves a tenth of the row for the chevron.
 */
const styles = StyleSheet.create({
  labelPlace: { position: 'absolute', top: -10, left: 10, right: 10, zIndex: 1, alignItems: 'flex-start' },
  label: { paddingHorizontal: 6, backgroundColor: Colors.white },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Spacing.S16,
    marginBottom: Spacing.S24,
    borderRadius: BorderRadius.small,
    backgroundColor: 'transparent',
  },
  title: { width: '90%', flexShrink: 1 },
});
