import { type ReactNode, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ClipPath, Defs, G, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export interface ColorProps {
  color?: string;
}

export interface BoxProps {
  /** Margins and alignment of the box around the drawing. */
  style?: StyleProp<ViewStyle>;
}

export interface SizeProps {
  width?: number;
  height?: number;
}

export interface SquareProps {
  /** Both the width and the height. */
  size?: number;
}

export interface IconProps extends ColorProps, BoxProps {}

interface CanvasProps extends BoxProps {
  width: number;
  height: number;
  /** What the canvas shows; by default one unit for each point of its width and height. */
  viewBox?: string;
  /** Enlarges the drawing, not the canvas. */
  scale?: number;
  children: ReactNode;
}

/** In a browser, a long text would squeeze the icon beside it. */
const keepsSize = { flexShrink: 0 } as const;

/** The surface of an icon. A shape without a paint of its own stays invisible. */
export function Canvas({
  width,
  height,
  viewBox = `0 0 ${width} ${height}`,
  scale,
  style,
  children,
}: CanvasProps) {
  const drawing = (
    <Svg width={width} height={height} viewBox={viewBox} fill="none" style={keepsSize}>
      {scale ? <G transform={`scale(${scale})`}>{children}</G> : children}
    </Svg>
  );
  return style ? <View style={style}>{drawing}</View> : drawing;
}

interface OutlineProps extends ColorProps {
  width: number;
  children: ReactNode;
}

/** Draws its shapes as lines with round ends and corners. */
export function Outline({ color, width, children }: OutlineProps) {
  return (
    <G stroke={color} strokeWidth={width} strokeLinecap="round" strokeLinejoin="round">
      {children}
    </G>
  );
}

interface ClippedProps {
  x?: number;
  y?: number;
  width: number;
  height: number;
  children: ReactNode;
}

// In a browser all drawings of a page share their ids, so each drawn icon needs ids of its own.

/** Cuts its shapes off at a rectangle. */
export function Clipped({ children, ...rectangle }: ClippedProps) {
  const id = useId();
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Rect {...rectangle} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>{children}</G>
    </>
  );
}

/** Fills each of its shapes with the brand's run from blue at the bottom to teal at the top. */
export function BrandGradient({ children }: { children: ReactNode }) {
  const id = useId();
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="50%" y1="100%" x2="50%" y2="0%">
          <Stop offset="0%" stopColor="#00AADA" />
          <Stop offset="100%" stopColor="#2BC9AF" />
        </LinearGradient>
      </Defs>
      <G fill={`url(#${id})`}>{children}</G>
    </>
  );
}
