import { Colors } from '@core/constants/Colors';

/** The spacing scale: every margin, padding and gap. */
export const Spacing = {
  S2: 2,
  S4: 4,
  S8: 8,
  S10: 10,
  S16: 16,
  S20: 20,
  S24: 24,
  S32: 32,
  S40: 40,
  S48: 48,
  S56: 56,
  S64: 64,
  S128: 128,
  /** Of pages at the sides, and of boxes. */
  PADDING: 20,
} as const;

/** Each size is two more than its name says. */
export const FontSize = {
  S8: 10,
  S10: 12,
  S12: 14,
  S14: 16,
  S16: 18,
  BASE: 18,
  S18: 20,
  S20: 22,
  S24: 26,
  S32: 34,
  S34: 36,
  S48: 50,
} as const;

/** The names and the faces do not follow each other: "Medium" is the regular face, "DemiBold" the medium one. */
export const FontFamily = {
  avenirNextMedium: 'calibre-regular',
  avenirNextDemiBold: 'calibre-medium',
  avenirNextBold: 'calibre-semibold',
} as const;

export const { avenirNextBold } = FontFamily;

export const BorderRadius = { small: 4, default: 6 } as const;

export const SharedStyles = {
  topBorder: { borderTopWidth: 1, borderTopColor: Colors.border },
  bottomBorder: { borderBottomWidth: 1, borderBottomColor: Colors.border },
  smallText: { fontSize: FontSize.S10, letterSpacing: 1 },
  shadow: {
    borderRadius: BorderRadius.default,
    shadowColor: Colors.shadow,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 6,
    shadowOpacity: 0.12,
    elevation: 2,
  },
} as const;

export const BreakPoint = { S: 600, L: 1000, NAV: 1100, XL: 1400 } as const;
