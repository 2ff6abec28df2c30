/*
 * A table of text looks, from which `TextDefault` picks one by its `type`. Each entry sets face,
 * size and line height together, and some add letter spacing, a colour or capitals. The line
 * height is a fixed number: "t1" sets a size of 18 on lines of 26, so whoever changes one should
 * look at the other.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@core/constants/Colors';
import { FontFamily, FontSize } from './tokens';

/**
 * Weight comes from the face alone; no entry sets a `fontWeight`.
 */
const bold = { fontFamily: FontFamily.avenirNextBold };
const regular = { fontFamily: FontFamily.avenirNextMedium };

/** The looks of headings and body text. */
export const textTypes = StyleSheet.create({
  h1: { ...bold, fontSize: FontSize.S32, lineHeight: 40, letterSpacing: -0.2 },
  h1white: { ...bold, fontSize: FontSize.S34, lineHeight: 42, letterSpacing: -0.2, color: Colors.white },
  h2: { ...bold, fontSize: FontSize.S24, lineHeight: 32, letterSpacing: -0.3 },
  h3: { ...bold, fontSize: FontSize.S20, lineHeight: 28, letterSpacing: -0.1 },
  h4: { ...bold, fontSize: FontSize.S18, lineHeight: 26, letterSpacing: -0.1 },
  h5: { ...bold, fontSize: FontSize.S16, lineHeight: 24 },
  h6: { ...bold, fontSize: FontSize.S14, lineHeight: 22, letterSpacing: -0.1 },
  h7: { ...bold, fontSize: FontSize.S12, lineHeight: 18, letterSpacing: -0.1 },
  ingress: { ...regular, fontSize: FontSize.S24, lineHeight: 36, letterSpacing: 0.2 },
  t1: { ...regular, fontSize: FontSize.S16, lineHeight: 26 },
  t2: { ...regular, fontSize: FontSize.S14, lineHeight: 22 },
  t3: { ...regular, fontSize: FontSize.S12, lineHeight: 18 },
  t4: { ...regular, fontSize: FontSize.S10, lineHeight: 14 },
  t5: {
    ...regular,
    fontSize: FontSize.S10,
    lineHeight: 14,
    letterSpacing: 0.6,
    color: Colors.textSecondary,
    textTransform: 'uppercase',
  },
});
