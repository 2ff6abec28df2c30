import { useRef } from 'react';
import { useController } from 'react-hook-form';
import { type TextInputProps, View } from 'react-native';
import { useFocusChain } from './focusChain';
import type { InputHandle, UiTextInputProps } from './inputProps';
import { UiTextInput } from './inputs';

export const UiForm = View;

const entrySettings = {
  email: {
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    autoComplete: 'email',
    textContentType: 'emailAddress',
  },
  password: { secureTextEntry: true, autoCapitalize: 'none', autoComplete: 'current-password' },
  digits: { keyboardType: 'number-pad' },
  name: {},
} satisfies Record<string, TextInputProps>;

interface UiTextInputFormProps extends UiTextInputProps {
  /** The field's path in the form's values: "email", "address.street", "receivers.0.email". */
  name: string;
  type?: keyof typeof entrySettings;
  /** An entry that is refused here leaves the field as it was. */
  accepts?: (text: string) => boolean;
}

/** Takes away what nobody sees, and what would make a right entry wrong. */
function cleaned(text: string, type: keyof typeof entrySettings): string {
  // Keyboards add a blank to a word that they suggest, and so does copying.
  if (type === 'email') return text.replace(/\s/g, '');
  // A phone's contacts put marks of the writing direction around a number, and blanks that don't break into it.
  if (type === 'digits') return text.replace(/[\u202a-\u202e]/g, '').replace(/\s/g, ' ');
  return text;
}

/** An input bound to a field of the surrounding form. What the caller gives wins over what the form gives. */
export function UiTextInputForm({ name, type = 'name', accepts, ...props }: UiTextInputFormProps) {
  const { field, fieldState } = useController({ name });
  return (
    <UiTextInput
      {...entrySettings[type]}
      value={field.value?.toString()}
      error={fieldState.error?.message}
      touched={fieldState.isTouched}
      {...props}
      onChangeText={(entered) => {
        const text = cleaned(entered, type);
        if (accepts?.(text) === false) return;
        field.onChange(text);
        props.onChangeText?.(text);
      }}
      onBlur={(event) => {
        field.onBlur();
        props.onBlur?.(event);
      }}
    />
  );
}

/** Also hands the focus on to the next such input, at the keyboard's submit key. */
export function UiTextInputFormAutoFocus(props: UiTextInputFormProps) {
  const input = useRef<InputHandle>(null);
  const focusNext = useFocusChain(input);
  return (
    <UiTextInputForm
      // The keyboard stays up while the focus moves on.
      blurOnSubmit={props.returnKeyType !== 'next'}
      {...props}
      ref={input}
      onSubmitEditing={(event) => {
        focusNext();
        props.onSubmitEditing?.(event);
      }}
    />
  );
}
