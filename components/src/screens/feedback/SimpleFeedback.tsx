import { useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BOTTOM_WITHOUT_KEYBOARD, IOS_BOTTOM_HEIGHT } from '@components/kit/layout';
import { BehindTabBar } from '@components/kit/screens';
import { watchKeyboardHeight } from '@core/platform/keyboardHeight';
import { SimpleFeedbackContent } from './SimpleFeedbackContent';

/** Asks at the bottom of the home tab what the customer likes about the app. Rises with the keyboard. */
export function SimpleFeedback() {
  const [bottom, setBottom] = useState(BOTTOM_WITHOUT_KEYBOARD);
  useEffect(() => watchKeyboardHeight((height) => setBottom(height || BOTTOM_WITHOUT_KEYBOARD)), []);

  const isKeyboardUp = bottom > IOS_BOTTOM_HEIGHT;
  const behindTabBar = useContext(BehindTabBar);
  return (
    <SafeAreaView
      // The tab bar reaches over the safe area, and the keyboard over both.
      edges={isKeyboardUp || behindTabBar ? [] : ['bottom']}
      pointerEvents="box-none"
      style={[styles.dock, { bottom: isKeyboardUp ? 0 : behindTabBar }]}
    >
      <SimpleFeedbackContent bottom={bottom} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  dock: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 },
});
