import { type PropsWithChildren, useState } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';

const UNFOLDING_MS = 300;

/** Makes room for what comes late little by little, so that the content below glides down instead of jumping. */
export function Unfold({ isAtOnce, children }: PropsWithChildren<{ isAtOnce: boolean }>) {
  const [height] = useState(() => new Animated.Value(0));
  const [isDone, setDone] = useState(isAtOnce);

  const unfold = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    Animated.timing(height, {
      toValue: layout.height,
      duration: UNFOLDING_MS,
      useNativeDriver: false,
    }).start(({ finished }) => finished && setDone(true));

  // The same views stay once it is done: with new ones, a press that has begun would be lost.
  return (
    <Animated.View collapsable={false} style={!isDone && { height, overflow: 'hidden' }}>
      <View collapsable={false} onLayout={isDone ? undefined : unfold} style={!isDone && styles.content}>
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ content: { position: 'absolute', top: 0, left: 0, right: 0 } });
