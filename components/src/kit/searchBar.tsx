/*
 * Draws a search field in a full-width bar and passes what is typed on to its owner. The field is
 * controlled by the bar's own state, so the owner hears of changes without having to hand the text
 * back. Focus is kept as state as well, because the border is drawn by the box around the input.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInputProps, View } from 'react-native';
import { IconSearch } from '@components/icons/IconSearch';
import { Colors } from '@core/constants/Colors';
import { isNarrowDevice } from './layout';
import { PlainTextInput } from './scrollViews';
import { BorderRadius, FontFamily, FontSize, Spacing } from './tokens';

interface SearchBarProps extends TextInputProps {
  /**
   * Optional for a plain input, required here.
   */
  onChangeText: (text: string) => void;
}

/** Holds its own text and tells of every change. */
export function SearchBar({ onChangeText, style, ...props }: SearchBarProps) {
  const { t } = useTranslation();
  // Starts empty with every mount, so a bar that is mounted anew has lost its text.
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  // The order of the input's props matters: those given by the owner follow the defaults and win
  // over them, for instance over `returnKeyType`. `style` and `onChangeText` are taken out
  // beforehand and set last, so they add to the bar's own instead of replacing them.
  return (
    <View style={[styles.bar, { paddingHorizontal: isNarrowDevice() ? Spacing.S16 : Spacing.S24 }]}>
      <View style={[styles.box, isFocused && styles.focused]}>
        <IconSearch style={styles.icon} />
        <PlainTextInput
          aria-label={t('search')}
          placeholder={t('search')}
          placeholderTextColor={Colors.inactiveTint}
          underlineColorAndroid="rgba(0,0,0,0)"
          value={text}
          autoCorrect={false}
          allowFontScaling={false}
          returnKeyType="done"
          clearButtonMode="while-editing"
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          {...props}
          style={[styles.input, style]}
          onChangeText={(next) => {
            // Without this the controlled field would fall back to the former text after each
            // letter.
            setText(next);
            onChangeText(next);
          }}
        />
      </View>
    </View>
  );
}

/**
 * The box is 40 high and its border takes 1 at either end, which leaves the 38 of the input.
 */
const styles = StyleSheet.create({
  bar: { width: '100%', paddingVertical: Spacing.S16, backgroundColor: Colors.white },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: 40,
    borderWidth: 1,
    borderColor: Colors.gray20,
    borderRadius: BorderRadius.small,
  },
  focused: { borderColor: Colors.primary },
  icon: { marginHorizontal: Spacing.S10 },
  input: {
    flex: 1,
    height: 38,
    paddingVertical: 0,
    backgroundColor: Colors.white,
    borderRadius: BorderRadius.small,
    color: Colors.text,
    fontFamily: FontFamily.avenirNextMedium,
    fontSize: FontSize.S14,
    // The border shows the focus; a browser's own frame needs both to go.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
