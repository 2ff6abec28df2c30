import { type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import { buttonHeights } from './buttonLooks';
import { keepsFocus } from './buttonPressable';
import { pinnedPlace } from './buttons';
import { BehindTabBar } from './screens';

/** By then a screen has been seen, and a finger that was on its way has come down. */
const COVERED_MS = 1000;

interface ButtonCoverProps {
  /** Counts when the screen is made: nobody who comes back to it is held up. */
  isNeeded?: boolean;
}

/**
 * A screen that opens by itself comes under the finger of whoever was about to press the pinned button of the one before.
 * So for a moment nothing can be pressed where that stood, unless the screen is touched or typed in elsewhere first. Keys
 * and Android's screen reader press without a touch, and are let through.
 */
export function ButtonCover({ isNeeded = false, children }: PropsWithChildren<ButtonCoverProps>) {
  const [isCovering, setCovering] = useState(isNeeded);
  const marginBottom = useContext(BehindTabBar);
  const uncover = () => setCovering(false);

  useEffect(() => {
    if (!isCovering) return;
    const timer = setTimeout(() => setCovering(false), COVERED_MS);
    return () => clearTimeout(timer);
  }, [isCovering]);

  return (
    <>
      <View
        style={{ flex: 1 }}
        onFocus={uncover}
        onStartShouldSetResponderCapture={() => {
          uncover();
          return false;
        }}
      >
        {children}
      </View>
      {isCovering && (
        <View
          // Phones leave out what shows nothing.
          collapsable={false}
          {...keepsFocus}
          style={[pinnedPlace(), { height: buttonHeights.default, marginBottom }]}
        />
      )}
    </>
  );
}
