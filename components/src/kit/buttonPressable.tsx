import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { activeOpacity } from './touchables';

interface ButtonPressableProps extends Omit<PressableProps, 'onPress' | 'style'> {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const ripple = { color: Colors.gray20, foreground: true };
const fadesWhilePressed = Platform.OS !== 'android';

/**
 * As on a phone, a press leaves the focus in the input. Otherwise what an input says once it is left could push the button
 * away from under the pointer.
 */
export const keepsFocus: object = Platform.select({
  web: { onMouseDown: (event: Event) => event.preventDefault() },
  default: {},
});

/**
 * What buttons are pressed on: it answers the finger with the system's ripple on Android, with a fade elsewhere.
 * The handler runs on the next turn, so that the answer is over before a screen changes.
 */
export const ButtonPressable = ({ onPress, style, ...props }: ButtonPressableProps) => (
  <Pressable
    accessibilityRole="button"
    android_ripple={ripple}
    {...keepsFocus}
    {...props}
    onPress={() => {
      if (typeof onPress === 'function') setTimeout(() => onPress(), 0);
    }}
    style={({ pressed }) => [style, fadesWhilePressed && pressed && { opacity: activeOpacity }]}
  />
);
