/*
 * Draws what lies over or inside a text field: the eye, the info button, the two marks, and the
 * unit or action at the field's end. Each piece is positioned absolutely from the bottom of the
 * box it shares with the field, so that box must hold nothing else that adds height. No state is
 * kept here: the caller decides what shows and handles presses. Pieces that only inform let
 * touches through to the field beneath.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { IconExclamationCircle } from '@components/icons/CircleIcons';
import { IconCheckCircleWhiteBg } from '@components/icons/MainIcons';
import { IconVisibilityOff, IconVisibilityOn } from '@components/icons/VisibilityIcons';
import { Colors } from '@core/constants/Colors';
import { InfoButton, type InfoButtonProps } from './infoButton';
import { useScreenReaderTexts } from './screenReaderTexts';
import { TextMedium } from './text';
import { FontSize } from './tokens';
import { UiTouchable } from './touchables';

interface PasswordEyeProps {
  isOpen: boolean;
  color: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The label stays the same in both states, and `aria-checked` alone tells a screen reader whether
 * the characters show. The touch area is 56 square, as high as a field of default height.
 */
export function PasswordEye({ isOpen, color, disabled, onPress }: PasswordEyeProps) {
  const { showCharacters } = useScreenReaderTexts();
  const Eye = isOpen ? IconVisibilityOn : IconVisibilityOff;
  return (
    <UiTouchable
      accessibilityRole="switch"
      aria-checked={isOpen}
      aria-label={showCharacters}
      disabled={disabled}
      onPress={onPress}
      style={styles.eye}
    >
      <Eye color={color} />
    </UiTouchable>
  );
}

export const InputInfo = (props: InfoButtonProps) => (
  <View style={styles.info}>
    <InfoButton {...props} />
  </View>
);

export const FilledMark = () => (
  <View style={[styles.mark, styles.untouchable]}>
    <IconCheckCircleWhiteBg />
  </View>
);

export const MissingMark = ({ color }: { color: string }) => (
  <View style={[styles.mark, styles.untouchable]}>
    <IconExclamationCircle color={color} />
  </View>
);

interface InputUnitProps {
  text: string;
  /** The field leaves it room, as it does for an action. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Inset and line height add up to a default field: 15 below, a line of 26 and 15 above make 56.
 */
export const InputUnit = ({ text, onLayout }: InputUnitProps) => (
  <View onLayout={onLayout} style={[styles.sideText, styles.untouchable]}>
    <TextMedium style={styles.unit}>{text}</TextMedium>
  </View>
);

interface InputActionProps extends InputUnitProps {
  onPress: () => void;
}

/**
 * It stands 15 from the field's end and bottom, so a `hitSlop` of 15 stretches the touch area to
 * those edges.
 */
export const InputAction = ({ text, onLayout, onPress }: InputActionProps) => (
  <UiTouchable onPress={onPress} onLayout={onLayout} hitSlop={15} style={styles.sideText}>
    <TextMedium style={styles.action}>{text}</TextMedium>
  </UiTouchable>
);

const styles = StyleSheet.create({
  eye: {
    position: 'absolute',
    bottom: 0,
    right: 0,
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
  },
  info: { position: 'absolute', bottom: 18, left: 13, zIndex: 1 },
  mark: { position: 'absolute', bottom: 16, right: 16 },
  sideText: { position: 'absolute', bottom: 15, right: 15 },
  untouchable: { pointerEvents: 'none' },
  // The line's height puts it level with the text of the field.
  unit: { fontSize: FontSize.S16, lineHeight: 26 },
  action: { fontSize: FontSize.S16, lineHeight: 26, color: Colors.primary },
});
