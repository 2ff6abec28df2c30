import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, Text } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { FontFamily, FontSize } from './tokens';

const END_MARK_WIDTH = 38;
const RAISED_LINE_HEIGHT = 20;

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

  const between = <Value extends number | string>(resting: Value, raised: Value) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [resting, raised] as number[] | string[] });

  return (
    <Animated.View
      style={[
        styles.place,
        isCaption && styles.caption,
        {
          top: between(28, isCaption ? -6 : 10),
          right: between(END_MARK_WIDTH, 10),
          // Long labels have two lines: in the middle of the field, and from its border upwards.
          transform: [{ translateY: between('-50%', '-100%') }],
        },
      ]}
    >
      <Animated.Text
        // An empty field has room for two.
        numberOfLines={isRaised ? undefined : 2}
        allowFontScaling={false}
        // The field itself carries the label for screen readers.
        aria-hidden
        style={[
          styles.text,
          {
            backgroundColor,
            color: between(Colors.text, raisedColor),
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

/**
 * Stands above a field, as high as the lines that its raised label has beyond the first. An empty field has this room,
 * too: nothing moves when it is filled.
 */
export const RaisedLabelRoom = ({ text }: { text: string }) => (
  <Text aria-hidden allowFontScaling={false} style={[styles.text, styles.room]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 10, flexDirection: 'row', pointerEvents: 'none' },
  caption: { left: -6 },
  text: { flexShrink: 1, paddingHorizontal: 6 },
  room: {
    marginHorizontal: 10,
    marginBottom: -RAISED_LINE_HEIGHT,
    fontFamily: FontFamily.avenirNextMedium,
    fontSize: FontSize.S14,
    lineHeight: RAISED_LINE_HEIGHT,
    opacity: 0,
  },
});
