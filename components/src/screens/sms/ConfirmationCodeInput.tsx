/*
 * Draws a confirmation code as a row of cells while an invisible text field over them takes the
 * typing. The code itself lives with the caller: each edit goes out through onTextChange and comes
 * back as value, which fills both the field and the cells. Only the focus is kept here, to mark
 * the cell that the next digit goes into. Pressing the row focuses the field again.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { PlainTextInput } from '@components/kit/scrollViews';
import { TextMedium } from '@components/kit/text';
import { BorderRadius, FontSize, Spacing } from '@components/kit/tokens';
import { Colors } from '@core/constants/Colors';
import { CODE_LENGTH } from './useSmsVerification';

const NARROW_WINDOW = 400;

interface Props {
  /** For screen readers. */
  label: string;
  value: string;
  /**
   * Marks all cells at once. Its style comes last in each cell's list, so it wins over the mark of
   * the current cell.
   */
  error: boolean;
  /**
   * Gets the whole text after each edit, not just the new digit.
   */
  onTextChange: (text: string) => void;
  onFulfill?: (text: string) => void;
}

/** Four cells over one hidden text field. */
export function ConfirmationCodeInput({ label, value, error, onTextChange, onFulfill }: Props) {
  const { width } = useWindowDimensions();
  const input = useRef<TextInput>(null);
  // Starts as true to match autoFocus, so the first empty cell is marked from the first render.
  const [isFocused, setFocused] = useState(true);

  const change = (text: string) => {
    onTextChange(text);
    if (text.length === CODE_LENGTH) onFulfill?.(text);
  };

  // The current cell is the one at value.length: with '12' typed that is position 2, the third
  // cell, and with a full code no cell matches. The selection is pinned to the end of the value,
  // so typing goes on there.
  return (
    <View>
      <Pressable
        // The input below has the name and takes the focus.
        accessible={false}
        tabIndex={-1}
        onPress={() => input.current?.focus()}
        style={[styles.row, { justifyContent: width < NARROW_WINDOW ? 'space-between' : 'center' }]}
      >
        {Array.from({ length: CODE_LENGTH }, (_, position) => (
          <View
            key={position}
            style={[
              styles.cell,
              position < CODE_LENGTH - 1 && styles.gap,
              isFocused && position === value.length && styles.current,
              error && styles.wrong,
            ]}
          >
            <TextMedium size={FontSize.S24}>{value[position] ?? ''}</TextMedium>
          </View>
        ))}
      </Pressable>
      <PlainTextInput
        ref={input}
        accessibilityLabel={label}
        value={value}
        onChangeText={change}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        selection={{ start: value.length, end: value.length }}
        autoFocus
        keyboardType="phone-pad"
        textContentType="oneTimeCode"
        autoComplete="one-time-code"
        maxLength={CODE_LENGTH}
        spellCheck={false}
        caretHidden
        style={styles.hidden}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', cursor: 'auto' },
  cell: {
    flex: 1,
    height: 56,
    maxWidth: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: BorderRadius.default,
    backgroundColor: Colors.white,
  },
  gap: { marginRight: Spacing.S8 },
  current: { borderWidth: 2, borderColor: Colors.primary },
  wrong: { borderWidth: 2, borderColor: Colors.error },
  hidden: { ...StyleSheet.absoluteFill, opacity: 0 },
});
