import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** The phone's own animation engine keeps moving while the app is busy; a browser has none. */
export const useNativeDriver = Platform.OS !== 'web';

const FADING_MS = 1000;
const MOVING_MS = 600;
const gentle = Easing.bezier(0, 0, 0.25, 1);

/** Two values on their way from where content enters to where it stays. They run once. */
function useEntrance(from: { opacity: number; place: number }, place: number) {
  const [values] = useState(() => ({
    opacity: new Animated.Value(from.opacity),
    place: new Animated.Value(from.place),
  }));
  useEffect(() => {
    const timing = { easing: gentle, useNativeDriver };
    Animated.parallel([
      Animated.timing(values.opacity, { ...timing, toValue: 1, duration: FADING_MS }),
      Animated.timing(values.place, { ...timing, toValue: place, duration: MOVING_MS }),
    ]).start();
  }, [values, place]);
  return values;
}

/** Fades and grows its content into place. */
export function Appear({ style, children }: Styled) {
  const { opacity, place: scale } = useEntrance({ opacity: 0.2, place: 0.8 }, 1);
  return <Animated.View style={[{ opacity, transform: [{ scale }] }, style]}>{children}</Animated.View>;
}

/** Lets its content down into place. */
export function SlideDown({ style, children }: Styled) {
  const { opacity, place: translateY } = useEntrance({ opacity: 0, place: -25 }, 0);
  return <Animated.View style={[{ opacity, transform: [{ translateY }] }, style]}>{children}</Animated.View>;
}
