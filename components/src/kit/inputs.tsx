/*
 * Builds the kit's text field from a plain input, a floating label, marks and an error text.
 * `inputLook` turns the properties and the focus into colours and the field's style; the flags
 * computed after it decide which pieces are drawn and how much room the text leaves them at its
 * end. The text itself belongs to the caller, while focus, password visibility and the measured
 * width of a side text are kept here. `RaisedLabelRoom` stands above the field so that a raised
 * label of several lines has space.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type LayoutChangeEvent, type ReturnKeyTypeOptions, StyleSheet, TextInput, View } from 'react-native';
import { Colors } from '@core/constants/Colors';
import type { TextKey } from '@core/language/translation';
import { useAnnouncement } from './announcement';
import { InputLabel, RaisedLabelRoom } from './inputLabel';
import { inputLook } from './inputLook';
import { FilledMark, InputAction, InputInfo, InputUnit, MissingMark, PasswordEye } from './inputMarks';
import type { UiTextInputProps } from './inputProps';
import { PlainTextInput } from './scrollViews';
import { TextDefault } from './text';
import { Spacing } from './tokens';

/**
 * Padding at the field's end for a mark or the eye, used when no unit or action stands there.
 */
const END_MARK_ROOM = 48;
/** Between the text of the field, a unit or an action, and the border. */
const END_ROOM = 24;

/** Number pads have no submit key. iOS draws a button above them, in English unless it is given the word. */
const submitWords: Partial<Record<ReturnKeyTypeOptions, TextKey>> = {
  next: 'button.next',
  done: 'steps.finalize',
};

/**
 * The caller's properties are spread into the field midway. Those set before the spread, such as
 * the placeholder's colour, are defaults a caller may replace; those after it, such as `style` and
 * `autoCorrect`, win over the caller's. `props.style` is not lost, as `inputLook` merges it into
 * `field`.
 */
export function UiTextInput(props: UiTextInputProps) {
  const { t } = useTranslation();
  const { ref, label, value, error, touched, forcedErrorMessage, focus, containerStyle } = props;
  const { editable, disableFloatingLabel = false, useEyeOnOff, hideCheckCircle, requiredNotFilled } = props;
  const { infoLabel, unitLabel, actionLabel, onActionPress } = props;

  const submitWord = props.returnKeyType && submitWords[props.returnKeyType];
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Steers only the weight of the label. It starts from `value` and then follows the field's
  // change events; a missing value does not count as empty.
  const [isPlaceholder, setIsPlaceholder] = useState(value === '');
  const [isPasswordVisible, setIsPasswordVisible] = useState(false);
  const [sideTextWidth, setSideTextWidth] = useState(0);

  const takeFocus = () => input.current?.focus();
  // Callers get a handle with `focus` alone, not the `TextInput` behind it.
  useImperativeHandle(ref, () => ({ focus: takeFocus }));
  // Without a dependency list this runs after every render, including the one that a blur causes,
  // so a field with `focus` set takes it back.
  useEffect(() => {
    if (focus) takeFocus();
  });

  const { shownError, isLit, litColor, color, backgroundColor, field } = inputLook(props, isFocused);
  const alert = useAnnouncement(shownError);
  // Tests `error` itself rather than `shownError`: a wrong value in a field not yet touched shows
  // neither the red border nor the check.
  const isGood = !!value && !error && !forcedErrorMessage && (isFocused || touched) && editable !== false;
  const hasAction = !!actionLabel && onActionPress !== undefined;
  const hasSideText = hasAction || !!unitLabel;
  // The check gives way to whatever else uses the field's end: the eye, a unit or an action.
  const hasFilledMark = isGood && !useEyeOnOff && !hideCheckCircle && !hasSideText;
  const hasMissingMark = requiredNotFilled && !value;
  const hasEndMark = useEyeOnOff || hasFilledMark || hasMissingMark;
  const measureSideText = ({ nativeEvent }: LayoutChangeEvent) => setSideTextWidth(nativeEvent.layout.width);
  // A side text takes precedence over a mark. With a measured width of 80 the room is 104; before
  // the first layout the width is 0 and the room 24. A result of 0 leaves the field's own padding
  // alone.
  const endRoom = hasSideText ? sideTextWidth + END_ROOM : hasEndMark ? END_MARK_ROOM : 0;

  return (
    <View style={[styles.container, containerStyle]}>
      {!!label && !disableFloatingLabel && <RaisedLabelRoom text={label} />}
      <View>
        <PlainTextInput
          aria-label={label}
          accessibilityHint={shownError}
          inputAccessoryViewButtonLabel={submitWord && t(submitWord)}
          // In dark mode Android's own would be white on white.
          placeholderTextColor={Colors.textSecondary}
          {...props}
          ref={input}
          // A large text stays in the middle.
          style={[field, endRoom > 0 && !disableFloatingLabel && { paddingRight: endRoom }]}
          autoCorrect={false}
          allowFontScaling={false}
          underlineColorAndroid="transparent"
          secureTextEntry={useEyeOnOff ? !isPasswordVisible : props.secureTextEntry}
          onFocus={(event) => {
            // This handler replaces the one spread in with `props`, so the caller's must be called
            // by hand or it would never hear of the focus. The same holds for blur and change.
            props.onFocus?.(event);
            setIsFocused(true);
          }}
          onBlur={(event) => {
            props.onBlur?.(event);
            setIsFocused(false);
          }}
          onChange={(event) => {
            setIsPlaceholder(event.nativeEvent.text === '');
            props.onChange?.(event);
          }}
        />
        {!!label && (
          <InputLabel
            text={label}
            isRaised={isFocused || value !== '' || disableFloatingLabel}
            isCaption={disableFloatingLabel}
            isBold={isPlaceholder && !isLit && !disableFloatingLabel}
            isIndented={Boolean(infoLabel)}
            raisedColor={litColor ?? Colors.textSecondary}
            backgroundColor={backgroundColor}
          />
        )}
        {infoLabel && <InputInfo title={label} styledParagraphs={infoLabel} />}
        {!!unitLabel && <InputUnit text={unitLabel} onLayout={measureSideText} />}
        {hasAction && <InputAction text={actionLabel} onLayout={measureSideText} onPress={onActionPress} />}
        {useEyeOnOff && (
          <PasswordEye
            isOpen={isPasswordVisible}
            color={color}
            disabled={editable !== true}
            onPress={() => setIsPasswordVisible(!isPasswordVisible)}
          />
        )}
        {hasFilledMark && <FilledMark />}
        {hasMissingMark && <MissingMark color={shownError ? Colors.error : Colors.primary} />}
      </View>
      {!!shownError && (
        <TextDefault
          {...alert}
          // Fields with a caption are narrow.
          type={disableFloatingLabel ? 't3' : 't1'}
          color={Colors.error}
          style={[styles.error, !disableFloatingLabel && { marginLeft: Spacing.S16 }]}
        >
          {shownError}
        </TextDefault>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginBottom: Spacing.S24 },
  error: { marginTop: 6 },
});
