import type { Ref } from 'react';
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import type { StyledParagraph } from './infoButton';

export interface InputHandle {
  focus: () => void;
}

/** What an input takes besides the properties of the toolkit's own. */
export interface KitInputProps {
  ref?: Ref<InputHandle>;
  label?: string;
  /** Shows once the field is `touched`. */
  error?: string;
  touched?: boolean;
  /** Shows at once. */
  forcedErrorMessage?: string;
  /** Looks focused without being so. */
  forceFocused?: boolean;
  /** Takes the focus at every redraw. */
  focus?: boolean;
  /** The field stands on the app's background, not on white. */
  grayBackground?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  height?: number;
  /** Keeps the label above the field, over a large centred text. */
  disableFloatingLabel?: boolean;
  /** Hides the characters until the eye is tapped, which works only while `editable` is given as true. */
  useEyeOnOff?: boolean;
  hideCheckCircle?: boolean;
  /** Marks the field while it is empty. */
  requiredNotFilled?: boolean;
  /** What the info button inside the field explains. */
  infoLabel?: readonly StyledParagraph[];
  unitLabel?: string;
  /** Shows only together with `onActionPress`. */
  actionLabel?: string;
  onActionPress?: () => void;
  disableAutoComplete?: boolean;
}

export type UiTextInputProps = KitInputProps & TextInputProps;
