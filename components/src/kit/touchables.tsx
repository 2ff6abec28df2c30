import { useState } from 'react';
import {
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

export const activeOpacity = 0.6;
const PRESS_IN_DELAY_MS = 50;
const SHRUNK = 0.97;

/** The delay keeps a scroll from flashing what the finger starts on. */
export const UiTouchable = (props: TouchableOpacityProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={activeOpacity}
    {...props}
    delayPressIn={PRESS_IN_DELAY_MS}
  />
);

export interface TouchableShrinkProps extends Omit<TouchableOpacityProps, 'style'> {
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
