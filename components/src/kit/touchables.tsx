import { useState } from 'react';
import {
  type AccessibilityRole,
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

export const activeOpacity = 0.6;
const PRESS_IN_DELAY_MS = 50;
const SHRUNK = 0.97;

/** In a browser, Space presses only buttons by itself. It chooses an option, a switch or a tab as well. */
function pressedBySpace(props: TouchableOpacityProps): object {
  const role = props.role ?? props.accessibilityRole;
  if (Platform.OS !== 'web' || !role || ['button', 'link'].includes(role)) return {};
  return {
    onKeyDownCapture(event: KeyboardEvent) {
      if (event.key !== ' ' || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!props.disabled && !event.repeat) props.onPress?.(event as unknown as GestureResponderEvent);
    },
  };
}

/** The delay keeps a scroll from flashing what the finger starts on. */
export const UiTouchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity
    // On phones the toolkit's own drops a `role`.
    accessibilityRole={(props.role as AccessibilityRole | undefined) ?? 'button'}
    activeOpacity={activeOpacity}
    {...pressedBySpace(props)}
    {...props}
    delayPressIn={PRESS_IN_DELAY_MS}
  />
);

interface TouchableShrinkProps extends Omit<TouchableOpacityProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Gives way a little while it is pressed. */
export function TouchableShrink({ style, ...props }: TouchableShrinkProps) {
  const [isPressed, setPressed] = useState(false);
  return (
    <View style={[{ transform: [{ scale: isPressed ? SHRUNK : 1 }] }, style]}>
      <UiTouchable
        activeOpacity={1}
        {...props}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
      />
    </View>
  );
}
