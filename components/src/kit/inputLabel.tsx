import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { FontFamily, FontSize } from './tokens';

const END_MARK_WIDTH = 38;

interface InputLabelProps {
  text: string;
  isRaised: boolean;
  /** A caption that stays above the field. */
  isCaption: boolean;
  isBold: boolean;
  raisedColor: string;
  /** Hides the border behind the raised label. */
  backgroundColor: string;
  /** Leaves room for what stands at the field's start. */
  isIndented: boolean;
}

/** Rests inside the empty field and rises onto its border. */
export function InputLabel({
  text,
  isRaised,
  isCaption,
  isBold,
  raisedColor,
  backgroundColor,
  isIndented,
}: InputLabelProps) {
  const [position] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  const wasRaised = useRef(isRaised);

  useEffect(() => {
    if (isRaised === wasRaised.current) return;
    wasRaised.current = isRaised;
    Animated.timing(position, {
      toValue: isRaised ? 1 : 0,
      duration: 200,
      easing: Easing.out(Easing.quad),
      useNativeDriver: false,
    }).start();
  }, [isRaised, position]);

  const inputRange = [0, 1];
  const between = (resting: number, raised: number) =>
    position.interpolate({ inputRange, outputRange: [resting, raised] });

  return (
    <Animated.View
      style={[
        styles.place,
        isCaption && styles.caption,
        { top: between(28, isCaption ? -16 : 0), right: between(END_MARK_WIDTH, 10) },
      ]}
    >
      <Animated.Text
        numberOfLines={isRaised ? 1 : 2}
        allowFontScaling={false}
        // The field itself carries the label for screen readers.
        aria-hidden
        style={[
          styles.text,
          {
            backgroundColor,
            color: position.interpolate({ inputRange, outputRange: [Colors.text, raisedColor] }),
            fontFamily: isBold ? FontFamily.avenirNextBold : FontFamily.avenirNextMedium,
            fontSize: between(FontSize.S16, FontSize.S14),
            paddingLeft: between(isIndented ? 40 : 6, 6),
          },
        ]}
      >
        {text}
      </Animated.Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Its middle lies at the top given, so that a long label finds room on two lines.
  place: {
    position: 'absolute',
    left: 10,
    flexDirection: 'row',
    transform: [{ translateY: '-50%' }],
    pointerEvents: 'none',
  },
  caption: { left: -6 },
  text: { flexShrink: 1, paddingHorizontal: 6 },
});
