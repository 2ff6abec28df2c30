/*
 * Gathers the app's colours: a palette of literal values, the colour for a rise or a fall, and two
 * tables that give each asset class its colour in hex and in rgba notation. The two tables agree
 * class by class, so a change in one belongs in the other: B is #2BC9AF and therefore rgba(43,
 * 201, 175, 1).
 */
import type { AssetClassId } from './assetClasses';

export const Colors = {
  text: '#473729',
  textHover: 'rgba(61,52,45,0.7)',
  textPrimary: '#00C2A1',
  textPrimaryHover: '#31DCC0',
  textSecondary: 'rgba(61,52,45,0.7)',
  textDisabled: 'rgba(74,62,51,0.5)',
  background: '#F9F9F8',
  backgroundGray: '#F7F7F7',
  backgroundGreen: '#AECDC8',
  backgroundPale: '#F9F9F8',
  backdrop: '#04040F',
  shadow: 'rgba(19,26,45,1)',
  border: 'rgba(51,50,36,0.1)',
  chartLineGrey: '#E3E1DF',
  gray80: 'rgba(46,39,34,0.8)',
  gray70: 'rgba(61,52,45,0.7)',
  gray50: 'rgba(74,62,51,0.5)',
  gray40: 'rgba(82,73,65,0.4)',
  gray30: 'rgba(66,60,48,0.3)',
  gray20: 'rgba(74,59,45,0.2)',
  gray10: 'rgba(51,50,36,0.1)',
  white: '#FFFFFF',
  white80: 'rgba(255, 255, 255, 0.8)',
  white70: 'rgba(255, 255, 255, 0.7)',
  white40: 'rgba(255,255,255,0.4)',
  primary: '#2BC9AF',
  primaryLight: 'rgba(43, 201, 175, 0.35)',
  greenLight: '#E8EFEE',
  error: '#FF4411',
  warning: '#FFAA4D',
  activeTint: '#473729',
  inactiveTint: '#A49E99',
  imageBackground: 'rgba(74,59,45,0.2)',
  backgroundIcon: 'rgba(43, 201, 175, 0.2)',
  backgroundBlue: 'rgba(174, 205, 200, 0.15)',
  kovraGreen: '#00EB64',
  black: 'black',
  backgroundLightBlue: 'rgba(214, 230, 227, 0.2)',
  borderLightBlue: '#DBD8D5',
} as const;

const VISIBLE_CHANGE = 0.01;

/** The colour of a change value; changes too small to show count as none. */
export function getChangeColor(change?: number | null): string {
  // Null, undefined, zero and NaN leave at the first test, and -0.004 at the second. Exactly 0.01
  // already counts as a change and gets the colour of a rise.
  if (!change || Math.abs(change) < VISIBLE_CHANGE) return Colors.text;
  return change < 0 ? Colors.error : Colors.textPrimary;
}

/**
 * Looked up by plain strings, while `satisfies` makes the compiler reject a table that lacks a
 * class.
 */
export const assetClassColors: Readonly<Record<string, string>> = {
  A: '#00AADA',
  B: '#2BC9AF',
  C: '#FF5FA2',
  D: '#FFAA4D',
  E: '#FFE900',
  I: '#5B618F',
} satisfies Record<AssetClassId, string>;

export const assetClassColorsRgb: Readonly<Record<string, string>> = {
  A: 'rgba(0, 170, 218, 1)',
  B: 'rgba(43, 201, 175, 1)',
  C: 'rgba(255, 95, 162, 1)',
  D: 'rgba(255, 170, 77, 1)',
  E: 'rgba(255, 233, 0, 1)',
  I: 'rgba(91, 97, 143, 1)',
} satisfies Record<AssetClassId, string>;
