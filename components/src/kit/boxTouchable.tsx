import { useRef } from 'react';
import type { GestureResponderEvent, TouchableOpacityProps } from 'react-native';
import { UiTouchable } from './touchables';

const LARGEST_SHIFT = 5;

interface Position {
  x: number;
  y: number;
}

const positionOf = ({ nativeEvent }: GestureResponderEvent): Position => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
});

/** A finger that scrolls a list across a box must not open it. */
const isDragged = (from: Position, to: Position) =>
  Math.abs(to.x - from.x) > LARGEST_SHIFT || Math.abs(to.y - from.y) > LARGEST_SHIFT;

/** Drops a press whose finger has moved. */
export function BoxTouchable({ onPressIn, onPress, ...props }: TouchableOpacityProps) {
  const start = useRef<Position | null>(null);
  return (
    <UiTouchable
      {...props}
      onPressIn={(event) => {
        start.current = positionOf(event);
        onPressIn?.(event);
      }}
      onPress={(event) => {
        // A press by keyboard or screen reader has no position.
        const end = positionOf(event);
        const isPress = !start.current || end.x === undefined || !isDragged(start.current, end);
        start.current = null;
        if (isPress) onPress?.(event);
      }}
    />
  );
}
