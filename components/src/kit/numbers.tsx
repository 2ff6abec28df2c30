/*
 * Writes numbers with a unit, and in most cases a sign and a colour for the direction of the
 * change. The percentage and currency forms only fix the unit of `ColorFormattedNumber`, while
 * `FormattedCurrency` leaves the colour out.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { formatNumber, formatNumberWithPrefix } from '@core/helpers/formatNumbers';
import { TextBold, TextMedium } from './text';

/** Unlike the palette's function of this name, it shows even the smallest change. */
export function getChangeColor(value?: number | null, inverted = false): string {
  // Only an exact zero is neutral. Null and undefined go on to the comparison below, where they
  // count as not above zero.
  if (value === 0) return Colors.text;
  // `inverted` swaps the sides, for values where less is better: with -2 the comparison gives
  // false, which differs from true, so the change is good.
  const isGood = Number(value) > 0 !== inverted;
  return isGood ? Colors.textPrimary : Colors.error;
}

interface NumberProps {
  value?: number | null;
  style?: StyleProp<TextStyle>;
}

interface SignedNumberProps extends NumberProps {
  /** No plus sign. */
  hidePrefix?: boolean;
  /** In the regular face in place of the bold one. */
  medium?: boolean;
}

interface ColorFormattedNumberProps extends SignedNumberProps {
  postFix: string;
}

export function ColorFormattedNumber({
  value,
  postFix,
  hidePrefix,
  medium,
  style,
}: ColorFormattedNumberProps) {
  const Text = medium ? TextMedium : TextBold;
  const format = hidePrefix ? formatNumber : formatNumberWithPrefix;
  // The caller's style comes last and may replace the colour.
  return <Text style={[{ color: getChangeColor(value) }, style]}>{`${format(value)} ${postFix}`}</Text>;
}

/**
 * `postFix` follows the spread, so the unit cannot be changed from outside.
 */
export const ColorFormattedPercentage = (props: SignedNumberProps) => (
  <ColorFormattedNumber {...props} postFix="%" />
);

export const ColorFormattedCurrency = (props: SignedNumberProps) => (
  <ColorFormattedNumber {...props} postFix="€" />
);

export const FormattedCurrency = ({ value, style }: NumberProps) => (
  <TextBold style={style}>{`${formatNumberWithPrefix(value)} €`}</TextBold>
);
