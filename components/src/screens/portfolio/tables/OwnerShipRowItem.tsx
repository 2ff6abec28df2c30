/*
 * Prints a number in a table cell, with the caller's format and an optional sign and colour.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { TextDefault, type TextType } from '@components/kit/text';
import { Colors, getChangeColor } from '@core/constants/Colors';
import { isAlmostZero, isNullOrUndefined } from '../positionMath';

interface OwnerShipRowItemProps {
  value?: number | null;
  format: (value: number) => string;
  style?: StyleProp<TextStyle>;
  /** With a plus before gains, and in the colour of its sign. */
  colorFormatted?: boolean;
  hidden?: boolean;
  type?: TextType;
}

function toText({ value, format, colorFormatted }: OwnerShipRowItemProps) {
  // A missing figure leaves the cell empty, so it cannot be mistaken for a zero.
  if (isNullOrUndefined(value)) return '';
  // Returns before the sign is added, so a tiny gain that would print as zero gets no plus.
  if (isAlmostZero(value)) return format(0);
  return colorFormatted && value > 0 ? `+${format(value)}` : format(value);
}

/** One figure of a table. */
export const OwnerShipRowItem = ({ type = 't3', style, hidden, ...figure }: OwnerShipRowItemProps) =>
  hidden ? null : (
    <TextDefault
      type={type}
      color={figure.colorFormatted ? getChangeColor(figure.value) : Colors.text}
      style={style}
    >
      {toText(figure)}
    </TextDefault>
  );
