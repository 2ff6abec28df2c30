import { type PropsWithChildren, useRef } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';

export interface PointerAreaProps {
  /** Told the distance from the left edge, and nothing once the pointer has left. */
  onMove: (x?: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A scroll that starts here has begun by then, and nothing has flashed. */
const TOUCH_DELAY_MS = 60;

/**
 * Follows a finger. A drag to the side holds the page still; any other one belongs to the scroll view around it.
 * What is drawn inside must not take touches.
 */
export function PointerArea({ onMove, style, children }: PropsWithChildren<PointerAreaProps>) {
  const start = useRef({ pageX: 0, pageY: 0 });
  const isFollowing = useRef(false);
  const delay = useRef<ReturnType<typeof setTimeout>>(undefined);

  const follow = (x?: number) => {
    clearTimeout(delay.current);
    isFollowing.current = x !== undefined;
    onMove(x);
  };
  const isSideways = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    Math.abs(pageX - start.current.pageX) > Math.abs(pageY - start.current.pageY);

  return (
    <View
      style={style}
      onTouchStart={({ nativeEvent }) => {
        start.current = nativeEvent;
        const { locationX } = nativeEvent;
        delay.current = setTimeout(() => follow(locationX), TOUCH_DELAY_MS);
      }}
      onTouchMove={(event) => {
        if (isFollowing.current || isSideways(event)) follow(event.nativeEvent.locationX);
      }}
      onTouchEnd={() => follow()}
      onTouchCancel={() => follow()}
      onMoveShouldSetResponder={isSideways}
      // Keeps the scroll view from taking the finger over.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
    >
      {children}
    </View>
  );
}
