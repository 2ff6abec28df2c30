/*
 * Offers an option as a bordered box that works like a radio button, with a mark, a label and
 * perhaps a description. The box keeps no selection: the caller says through `isSelected` which
 * one is chosen and learns of a press through `onPress`. The touchable is exported on its own for
 * options that look different.
 */
import { StyleSheet, type TouchableOpacityProps, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { IconCircle } from '@components/icons/CircleIcons';
import { IconCheckmarkCircle } from '@components/icons/MainIcons';
import { Colors } from '@core/constants/Colors';
import { translateText } from '@core/language/translation';
import { Box } from './boxes';
import { Paragraph, TextBold, TextMedium } from './text';
import { BorderRadius, Spacing } from './tokens';
import { UiTouchable } from './touchables';

/**
 * `value` may be of any type, as it is only handed back and never compared or shown.
 */
export interface BoxOption<Value> {
  value: Value;
  /** Translation keys, or finished texts. */
  label: string;
  /**
   * An empty one counts as none, and the label then stands alone in the medium face.
   */
  description?: string;
}

interface BoxCheckProps<Value> {
  option: BoxOption<Value>;
  isSelected: boolean;
  /**
   * Called on a press of the chosen box too, with the same value again.
   */
  onPress: (value: Value) => void;
  backgroundColor?: 'background' | 'white';
}

export function BoxCheck<Value>({
  option,
  isSelected,
  onPress,
  backgroundColor = 'background',
}: BoxCheckProps<Value>) {
  // Called for its effect alone: it draws the box again when the language changes, which
  // `translateText` by itself would not bring about.
  useTranslation();
  return (
    <View style={styles.container}>
      <BoxCheckTouchable aria-checked={isSelected} onPress={() => onPress(option.value)}>
        <Box
          type="border"
          backgroundColor={backgroundColor}
          style={[styles.box, isSelected && styles.selected]}
        >
          <View style={styles.icon}>{isSelected ? <IconCheckmarkCircle /> : <IconCircle />}</View>
          {option.description ? (
            <View style={styles.texts}>
              <TextBold style={{ marginBottom: Spacing.S8 }}>{translateText(option.label)}</TextBold>
              <Paragraph style={{ marginBottom: 0 }}>{translateText(option.description)}</Paragraph>
            </View>
          ) : (
            <TextMedium style={[styles.texts, { lineHeight: 22 }]}>{translateText(option.label)}</TextMedium>
          )}
        </Box>
      </BoxCheckTouchable>
    </View>
  );
}

/**
 * The role comes before the spread, so a caller can give another, such as a checkbox. The checked
 * state is not set here; whoever uses this has to pass `aria-checked`.
 */
export const BoxCheckTouchable = (props: TouchableOpacityProps) => (
  <UiTouchable accessibilityRole="radio" {...props} />
);

/**
 * The margin of `container` lies outside the touchable, so the gap of 12 between two boxes does
 * not react to a press. `selected` gives up 1 of padding on each side, from 14 to 13 at the left
 * and right, which fits a border that grows from 1 to 2. `icon` has a fixed size, so both marks
 * leave the text where it is.
 */
const styles = StyleSheet.create({
  container: { marginVertical: 6 },
  box: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    paddingVertical: Spacing.S16,
    paddingHorizontal: 14,
    borderRadius: BorderRadius.small,
  },
  // The thicker border takes its width from the padding, so that nothing moves.
  selected: { borderWidth: 2, borderColor: Colors.primary, paddingVertical: 15, paddingHorizontal: 13 },
  icon: { width: 24, height: 24, marginRight: Spacing.S8, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
});
