/*
 * Shows a value as a thumb on a track and reports the value that a drag, a key or a screen reader
 * action asks for. All three end in `moveTo`, which rounds to a step and keeps to the limits. The
 * slider stores no value: the thumb moves once the owner hands the reported one back as
 * `initialValue`.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';

const THUMB_SIZE = 28;
/**
 * Larger than the thumb, so that a finger finds it; the area starts (60 - 28) / 2 = 16 before the
 * thumb to keep both centred.
 */
const TOUCH_SIZE = 60;

interface UiSliderProps {
  /** The value shown: the slider follows it. */
  initialValue: number;
  min: number;
  max: number;
  /**
   * `moveTo` divides by it, so it can't be 0.
   */
  step: number;
  /** Runs while the thumb moves. */
  onChange: (value: number) => void;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
  /** What a screen reader says in place of a value that nobody sees. */
  'aria-valuetext'?: string;
}

/** How many steps the actions of screen readers and the keys of a browser lead on. */
const steps: Partial<Record<string, number>> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: -Infinity,
  End: Infinity,
};

export function UiSlider({
  initialValue,
  min,
  max,
  step,
  onChange,
  style,
  'aria-label': label,
  'aria-valuetext': valueText,
}: UiSliderProps) {
  const [width, setWidth] = useState(0);
  // Where the drag began. Every move is measured from here and not from the last one, so rounding
  // never adds up.
  const grabbed = useRef({ pageX: 0, value: 0 });
  // The thumb's left edge can travel this far before its right edge meets the end.
  const range = width - THUMB_SIZE;
  // 300 between 100 and 1100 gives 0.2. Equal limits would divide by zero, hence the 1.
  const share = Math.min(Math.max((initialValue - min) / (max - min || 1), 0), 1);

  function moveTo(value: number) {
    // Steps count from `min`, not from 0. Limiting comes after rounding, so a `max` between two
    // steps can be reached: from 0 to 25 by tens, 25 rounds to 30 and ends at 25. The infinite
    // counts of Home and End become the limits in the same way.
    const stepped = min + Math.round((value - min) / step) * step;
    const next = Math.min(Math.max(stepped, min), max);
    // A drag sends many moves within one step; the owner hears only of a change.
    if (next !== initialValue) onChange(next);
  }

  function moveThumb({ nativeEvent }: GestureResponderEvent) {
    const { pageX, value } = grabbed.current;
    moveTo(value + ((nativeEvent.pageX - pageX) / range) * (max - min));
  }

  function stepBy(name: string) {
    // Names outside the table, such as Tab, give undefined and move nothing.
    const count = steps[name];
    if (count) moveTo(initialValue + count * step);
  }
  // Typed loosely, as React Native's own props for a view don't include key events.
  const browserKeys: object = {
    onKeyDown(event: KeyboardEvent) {
      // The page would scroll as well.
      if (event.key in steps || event.key === ' ') event.preventDefault();
      stepBy(event.key);
    },
  };

  return (
    <View
      accessible
      tabIndex={0}
      {...browserKeys}
      accessibilityRole="adjustable"
      aria-label={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={initialValue}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => stepBy(nativeEvent.actionName)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.slider, style]}
    >
      <View style={styles.track} />
      <View
        testID="thumb"
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => {
          grabbed.current = { pageX: nativeEvent.pageX, value: initialValue };
          // Keeps the scroll view from taking the finger over.
          return true;
        }}
        onResponderMove={moveThumb}
        style={[styles.touchArea, { left: share * range - (TOUCH_SIZE - THUMB_SIZE) / 2 }]}
      >
        <View style={styles.thumb} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { flex: 1, minHeight: TOUCH_SIZE, justifyContent: 'center' },
  track: { height: 4, borderRadius: 2, backgroundColor: Colors.primary },
  touchArea: {
    position: 'absolute',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  thumb: {
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: Colors.primary,
  },
});
