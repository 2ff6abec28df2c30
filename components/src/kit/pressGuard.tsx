import { createContext, type PropsWithChildren, useCallback, useContext, useEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type NativeTouchEvent,
  Platform,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { isWithinLast } from '@core/helpers/dates';

/** Longer than anybody takes for the second of two quick presses. */
const FRESH_MS = 500;
/** Two presses closer together were meant for one place. */
const FINGER_WIDTH = 48;

type Touch = Pick<NativeTouchEvent, 'pageX' | 'pageY' | 'timestamp'>;
let latestTouch: Touch | undefined;
let formerTouch: Touch | undefined;

/** Guards lie within each other, so one touch may be asked about several times. */
function isWhereFormerWas({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent) {
  if (timestamp !== latestTouch?.timestamp) {
    formerTouch = latestTouch;
    latestTouch = { pageX, pageY, timestamp };
  }
  if (!formerTouch) return false;
  return Math.hypot(pageX - formerTouch.pageX, pageY - formerTouch.pageY) < FINGER_WIDTH;
}

const IgnoreSecondPress = createContext(() => {});

/** For a press that brings something else under the finger without leaving the screen. */
export const useIgnoreSecondPress = () => useContext(IgnoreSecondPress);

interface PressGuardProps {
  isInView: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The second of two quick presses lands on whatever the first one has opened. What has just come into view takes none,
 * so that nobody answers what they have not seen.
 */
export function PressGuard({ isInView, style, children }: PropsWithChildren<PressGuardProps>) {
  const freshSince = useRef(0);
  const isPressedHere = useRef(false);
  const box = useRef<View>(null);
  const ignoreSecondPress = useCallback(() => {
    freshSince.current = Date.now();
    isPressedHere.current = false;
  }, []);

  useEffect(() => {
    if (isInView) ignoreSecondPress();
  }, [isInView, ignoreSecondPress]);

  // A browser counts quick presses itself, so nothing has to wait: the first of them must have been made here.
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const check = (event: MouseEvent) => {
      const isHere = event.composedPath().includes(box.current as unknown as HTMLElement);
      if (event.detail < 2) isPressedHere.current = isHere;
      if (!isHere || isPressedHere.current) return;
      event.preventDefault();
      event.stopPropagation();
    };
    // The mouse takes the focus before it clicks, and an empty field that loses it complains.
    const events = ['mousedown', 'click'] as const;
    events.forEach((event) => document.addEventListener(event, check, true));
    return () => events.forEach((event) => document.removeEventListener(event, check, true));
  }, []);

  // On phones a held touch can't scroll either, so whoever swipes or presses elsewhere at once is let through. So is
  // Android's screen reader, which presses without a touch.
  const isHeld = (touch: GestureResponderEvent) =>
    Platform.OS !== 'web' && isWhereFormerWas(touch) && isWithinLast(FRESH_MS, freshSince.current);
  return (
    <View ref={box} style={style} onStartShouldSetResponderCapture={isHeld}>
      <IgnoreSecondPress value={ignoreSecondPress}>{children}</IgnoreSecondPress>
    </View>
  );
}
