/*
 * Holds the colours and heights of buttons as plain data. The record's type asks for an entry per
 * ButtonType, so a type added there doesn't compile until it has a look.
 */
import type { ViewStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';

export type ButtonType =
  'primary' | 'primaryplain' | 'secondary' | 'secondaryplain' | 'secondarywhite' | 'disabled';

interface ButtonLook {
  body: ViewStyle;
  label: string;
  spinner: string;
}

/**
 * The zero width is stated so that it beats a border set earlier: UiButton lays the look over
 * buttonStyle, where a borderWidth of 3 thus ends as 0.
 */
const filled = (backgroundColor: string): ViewStyle => ({ backgroundColor, borderWidth: 0 });

export const outlined = (borderColor: string): ViewStyle => ({
  backgroundColor: 'transparent',
  borderWidth: 1,
  borderColor,
});

export const buttonLooks: Readonly<Record<ButtonType, ButtonLook>> = {
  primary: { body: filled(Colors.primary), label: Colors.white, spinner: Colors.white },
  primaryplain: { body: filled('transparent'), label: Colors.primary, spinner: Colors.white },
  secondary: { body: outlined(Colors.text), label: Colors.text, spinner: Colors.text },
  secondaryplain: { body: filled('transparent'), label: Colors.text, spinner: Colors.text },
  secondarywhite: { body: outlined(Colors.white), label: Colors.white, spinner: Colors.text },
  disabled: { body: filled(Colors.gray20), label: Colors.white, spinner: Colors.white },
};

/**
 * ButtonCover uses the default height too, to cover just the place of a pinned button.
 */
export const buttonHeights = { default: 56, small: 46 };
