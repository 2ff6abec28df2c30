import { type PropsWithChildren, useEffect, useRef } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';

/** Longer than anybody takes for the second of two quick presses. */
const FRESH_MS = 500;

interface PressGuardProps {
  isInView: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The second of two quick presses lands on whatever the first one has opened. What has just come into view takes none,
 * so that nobody answers what they have not seen.
 */
export function PressGuard({ isInView, style, children }: PropsWithChildren<PressGuardProps>) {
  const inViewSince = useRef(0);
  const box = useRef<View>(null);

  useEffect(() => {
    if (isInView) inViewSince.current = Date.now();
  }, [isInView]);

  // A browser counts quick presses itself, so nothing has to wait: the first of them must have been made here.
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    if (Platform.OS !== 'web' || !isInView) return;
    let isPressedHere = false;
    const check = (event: MouseEvent) => {
      if (event.detail < 2) isPressedHere = true;
      if (isPressedHere) return;
      event.preventDefault();
      event.stopPropagation();
    };
    element.addEventListener('click', check, true);
    return () => element.removeEventListener('click', check, true);
  }, [isInView]);

  // A screen reader's activation comes another way, and is never held.
  const isFresh = () => Platform.OS !== 'web' && Date.now() - inViewSince.current < FRESH_MS;
  return (
    <View ref={box} style={style} onStartShouldSetResponderCapture={isFresh}>
      {children}
    </View>
  );
}
