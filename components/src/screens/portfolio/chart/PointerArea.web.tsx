import type { PropsWithChildren } from 'react';
import { type PointerEvent, View, type ViewStyle } from 'react-native';
import type { PointerAreaProps } from './PointerArea';

/** The browser keeps vertical drags for scrolling and hands over the others. */
const sidewaysOnly = { touchAction: 'pan-y' } as ViewStyle;

/** Follows the mouse, or a finger that drags to the side. */
export function PointerArea({ onMove, style, children }: PropsWithChildren<PointerAreaProps>) {
  const follow = ({ nativeEvent }: PointerEvent) => onMove(nativeEvent.offsetX);
  const leave = () => onMove();
  return (
    <View
      style={[sidewaysOnly, style]}
      onPointerDown={follow}
      onPointerMove={follow}
      onPointerLeave={leave}
      onPointerCancel={leave}
    >
      {children}
    </View>
  );
}
