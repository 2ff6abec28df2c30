/*
 * Lists the scales in a card that fades and shrinks away after a press. The press is told to
 * onPress at once and to onChosen when the animation ends, so the parent can close the list
 * without cutting the fade short.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { useNativeDriver } from '@components/kit/entrances';
import { TextDefault } from '@components/kit/text';
import { SharedStyles, Spacing } from '@components/kit/tokens';
import { UiTouchable } from '@components/kit/touchables';
import { Colors } from '@core/constants/Colors';
import type { ScaleOption } from './scaleOptions';

const CLOSING_MS = 300;

interface ScaleOptionListProps {
  /**
   * What an option holds besides id and label goes to the translation, such as the value 5 for
   * five years.
   */
  options: readonly ScaleOption[];
  selected: string;
  onPress: (scale: string) => void;
  /** Once the list has faded out. */
  onChosen: (scale: string) => void;
}

export function ScaleOptionList({ options, selected, onPress, onChosen }: ScaleOptionListProps) {
  const { t } = useTranslation();
  // Starts visible and is not set back after a fade; the parent mounts a new list for each
  // opening.
  const [opacity] = useState(() => new Animated.Value(1));
  // One value drives both effects: at half opacity the card stands at 0.95 of its size.
  const scale = opacity.interpolate({ inputRange: [0, 1], outputRange: [0.9, 1] });
  const choose = (id: string) => {
    onPress(id);
    // Also when something else closes the list meanwhile: the choice is made.
    Animated.timing(opacity, { toValue: 0, duration: CLOSING_MS, useNativeDriver }).start(() => onChosen(id));
  };
  return (
    <Animated.View style={[styles.card, { opacity, transform: [{ scale }] }]}>
      {options.map(({ id, label, ...option }) => (
        <UiTouchable
          key={id}
          accessibilityState={{ selected: id === selected }}
          onPress={() => choose(id)}
          style={styles.option}
        >
          <TextDefault type="t2" color={id === selected ? Colors.primary : Colors.text}>
            {t(label, option)}
          </TextDefault>
        </UiTouchable>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...SharedStyles.shadow,
    // The card lies on white.
    shadowOpacity: 0.25,
    elevation: 4,
    position: 'absolute',
    // Covers the opener, and stays inside the box: on Android nothing beyond its parent can be pressed.
    top: Spacing.S4,
    right: Spacing.S4,
    paddingVertical: Spacing.S8,
    backgroundColor: Colors.white,
  },
  option: { paddingVertical: Spacing.S10, paddingHorizontal: Spacing.S20 },
});
