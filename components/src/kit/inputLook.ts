import { StyleSheet } from 'react-native';
import { Colors } from '@core/constants/Colors';
import type { UiTextInputProps } from './inputProps';
import { BorderRadius, FontFamily, FontSize } from './tokens';

const INFO_BUTTON_WIDTH = 30;

/** The colours and the field's style, as they follow from the properties and the focus. */
export function inputLook(props: UiTextInputProps, isFocused: boolean) {
  const { error, touched, forcedErrorMessage, forceFocused, editable, grayBackground } = props;
  const { height = 56, multiline, disableFloatingLabel, infoLabel } = props;

  const shownError = touched || forcedErrorMessage ? error || forcedErrorMessage : undefined;
  const isLit = isFocused || forceFocused === true;
  const litColor = shownError ? Colors.error : isLit ? Colors.primary : undefined;
  const color = editable === false ? Colors.textDisabled : Colors.text;
  const backgroundColor = grayBackground ? Colors.background : Colors.white;

  // The text stays in its place when the border grows.
  const borderWidth = litColor ? 2 : 1;
  const inset = 17 - borderWidth;

  const field = [
    styles.field,
    disableFloatingLabel && styles.large,
    props.style,
    { height, color, backgroundColor, borderWidth, paddingHorizontal: inset },
    litColor && { borderColor: litColor },
    multiline && [styles.multiline, { paddingVertical: inset }],
    infoLabel && { paddingLeft: inset + INFO_BUTTON_WIDTH },
  ];
  return { shownError, isLit, litColor, color, backgroundColor, field };
}

const styles = StyleSheet.create({
  field: {
    borderColor: Colors.gray20,
    borderRadius: BorderRadius.small,
    fontFamily: FontFamily.avenirNextBold,
    fontSize: FontSize.S16,
    // The border shows the focus; a browser's own frame needs both to go.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  large: { fontSize: FontSize.S20, textAlign: 'center' },
  multiline: { fontFamily: FontFamily.avenirNextMedium, lineHeight: 22, textAlignVertical: 'top' },
});
