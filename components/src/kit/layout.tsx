import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import {
  Animated,
  Dimensions,
  type LayoutChangeEvent,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { isWeb } from '@core/platform/platformFlags';
import { BreakPoint, FontSize } from './tokens';

const NARROW_WIDTH = 360;
const SMALLEST_CHANGE = 30;

/** Read once: rotating a phone does not change its layout. */
const startWidth = Dimensions.get('window').width;

export const isNarrowDevice = () => Dimensions.get('window').width < NARROW_WIDTH;

export const webNonSmall = isWeb && startWidth >= BreakPoint.S;

/** The feedback prompt's distance from the bottom while no keyboard is up. */
export const BOTTOM_WITHOUT_KEYBOARD = 0;
/** Above this distance a keyboard must be up, which covers the safe area. */
export const IOS_BOTTOM_HEIGHT = 50;

/** The size of large figures. */
export const SizeLargeResponsive = () => (isNarrowDevice() ? 18 : FontSize.S20);

const WidthContext = createContext(startWidth);
export const WidthProvider = WidthContext.Provider;

/** Gives its own width, in place of the window's, to every layout inside it. */
export function LayoutProvider({ children }: PropsWithChildren) {
  const [width, setWidth] = useState(Dimensions.get('screen').width);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const next = nativeEvent.layout.width;
    if (Math.abs(next - width) > SMALLEST_CHANGE) setWidth(next);
  };
  return (
    <View style={styles.fill} onLayout={onLayout}>
      <WidthProvider value={width}>{children}</WidthProvider>
    </View>
  );
}

export type ScreenWidth = 'small' | 'medium' | 'wide';

export function widthClass(width: number): ScreenWidth {
  if (width > BreakPoint.L) return 'wide';
  return width < BreakPoint.S ? 'small' : 'medium';
}

/** The width class by which screens choose between a phone's layout and a wider one. */
export function useLayout() {
  const width = useContext(WidthContext);
  const screenWidth = widthClass(width);
  return {
    width,
    screenWidth,
    isSmall: screenWidth === 'small',
    isMedium: screenWidth === 'medium',
    isWide: screenWidth === 'wide',
    isNonSmall: screenWidth !== 'small',
    isExtraWide: width > BreakPoint.XL,
    isMediumPlus: screenWidth === 'wide',
  };
}

const scaleSteps = [
  [1408, 24],
  [1216, 22],
  [1024, 20],
  [768, 18],
] as const;

export function scaledSize(windowWidth: number, factor: number, base = 16): number {
  const step = scaleSteps.find(([width]) => windowWidth >= width);
  return factor * (step ? step[1] : base);
}

export const useScaledSize = (factor: number, base?: number) =>
  scaledSize(useWindowDimensions().width, factor, base);

/** The row on which the kit builds its own. */
export const FlexRow = ({ style, ...props }: Animated.AnimatedProps<ViewProps>) => (
  <Animated.View style={[styles.row, style]} {...props} />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row' },
});
