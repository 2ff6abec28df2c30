/*
 * Turns the edge settings of a table row into a style, used by ownership and cash rows alike.
 */
import type { ViewStyle } from 'react-native';
import { BorderRadius, SharedStyles } from '@components/kit/tokens';

export interface RowEdges {
  /** Drawn along the left edge. */
  color?: string;
  borderBottom?: boolean;
  topBorderRadius?: boolean;
  bottomBorderRadius?: boolean;
}

/**
 * The left border is 4 wide even without a colour, so rows stay aligned with the headings'
 * padding.
 */
export const rowEdges = ({
  color,
  borderBottom,
  topBorderRadius,
  bottomBorderRadius,
}: RowEdges): ViewStyle => ({
  ...(borderBottom && SharedStyles.bottomBorder),
  borderLeftWidth: 4,
  borderLeftColor: color,
  borderTopLeftRadius: topBorderRadius ? BorderRadius.default : 0,
  borderBottomLeftRadius: bottomBorderRadius ? BorderRadius.default : 0,
});
