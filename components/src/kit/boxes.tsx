/*
 * Builds the boxes that content stands in, and some small pieces that go with them. Box picks a
 * frame by type, adds background and title row, and is a touchable only when it has a handler. The
 * padded variants wrap it and put their spacing ahead of the caller's style, so the caller's wins
 * through every layer. Legend, gradient, subtitle and loader don't build on Box.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren, ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@core/constants/Colors';
import { BoxTouchable } from './boxTouchable';
import { SlideDown } from './entrances';
import { FlexRow, webNonSmall } from './layout';
import { TextDefault } from './text';
import { BorderRadius, SharedStyles, Spacing } from './tokens';

export const boxPadding = Spacing.PADDING;

export interface BoxProps {
  type?: 'shadow' | 'border' | 'verticalBorders' | 'plain';
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * An empty text still draws the title row with its bottom border; only undefined leaves it out.
   */
  title?: string;
  titleStyle?: StyleProp<ViewStyle>;
  /**
   * Stands in the title row, so it doesn't show without a title.
   */
  titleRightComponent?: ReactNode;
  /** Makes the whole box a touchable. */
  onPress?: () => void;
  children?: ReactNode;
}

/**
 * Where webNonSmall holds, verticalBorders draws no frame at all, the same as plain.
 */
const frames: Readonly<Record<NonNullable<BoxProps['type']>, ViewStyle>> = {
  shadow: SharedStyles.shadow,
  border: { borderWidth: 1, borderColor: Colors.border, borderRadius: BorderRadius.default },
  verticalBorders: webNonSmall ? {} : { ...SharedStyles.topBorder, ...SharedStyles.bottomBorder },
  plain: {},
};

export function Box({
  type = 'shadow',
  backgroundColor,
  style,
  title,
  titleStyle,
  titleRightComponent,
  onPress,
  children,
}: BoxProps) {
  // Not a free choice of colour: 'background' picks Colors.background, and anything else gives
  // white. Another colour has to come through the style, which is applied last.
  const background = backgroundColor === 'background' ? Colors.background : Colors.white;
  const boxStyle = [frames[type], { backgroundColor: background }, style];
  const content = (
    <>
      {title !== undefined && (
        <FlexRow style={[styles.titleRow, titleStyle]}>
          <TextDefault type="h5" accessibilityRole="header" style={styles.title}>
            {title}
          </TextDefault>
          {titleRightComponent}
        </FlexRow>
      )}
      {children}
    </>
  );
  // Without a handler the box is a plain view, so it isn't offered as something to press.
  if (!onPress) return <View style={boxStyle}>{content}</View>;
  return (
    <BoxTouchable onPress={onPress} style={boxStyle}>
      {content}
    </BoxTouchable>
  );
}

export const BoxWithPadding = ({ style, ...props }: BoxProps) => (
  <Box {...props} style={[{ padding: boxPadding }, style]} />
);

export const BoxWithPaddingMargin = ({ style, ...props }: BoxProps) => (
  <BoxWithPadding {...props} style={[{ marginBottom: Spacing.S32 }, style]} />
);

export const BoxWithPaddingM = ({ style, ...props }: BoxProps) => (
  <Box {...props} style={[{ padding: Spacing.S16 }, style]} />
);

/**
 * The type comes after the props, so a caller can't bring back a frame. The bottom padding is set
 * by its own name, which outranks a general `padding` in the caller's style; only `paddingBottom`
 * changes it.
 */
export const BoxWithPaddingInside = ({ style, ...props }: BoxProps) => (
  <SlideDown>
    <BoxWithPadding {...props} type="plain" style={[{ borderTopWidth: 0, paddingBottom: 0 }, style]} />
  </SlideDown>
);

type Styled = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

interface ChartLegendProps {
  /**
   * The title is also the key of its entry, so titles have to differ within one legend.
   */
  items: readonly { title: string; color: string }[];
  containerStyle?: StyleProp<ViewStyle>;
}

export const ChartLegend = ({ items, containerStyle }: ChartLegendProps) => (
  <FlexRow style={[styles.legend, containerStyle]}>
    {items.map(({ title, color }) => (
      <FlexRow key={title} style={styles.legendItem}>
        <View style={[styles.swatch, { backgroundColor: color }]} />
        <TextDefault type="t5">{title}</TextDefault>
      </FlexRow>
    ))}
  </FlexRow>
);

export const AppGradient = ({ style, children }: Styled) => (
  <LinearGradient colors={['rgba(174, 205, 200, 0.3)', Colors.background]} style={style}>
    {children}
  </LinearGradient>
);

interface SubtitleProps {
  style?: StyleProp<TextStyle>;
  /**
   * Only a single string is shown. An element, a number or a text that JSX puts together from
   * several parts counts as no text and gives the blank line.
   */
  children?: ReactNode;
}

/** Without a text the line keeps its height. */
export const Subtitle = ({ style, children }: SubtitleProps) => (
  <TextDefault type="h5" style={[{ marginBottom: Spacing.S8 }, style]}>
    {typeof children === 'string' && children ? children : ' '}
  </TextDefault>
);

export const ContentLoader = (_props: { variant?: 'facebook' | 'custom' | 'flex' }) => (
  <ActivityIndicator size="large" color={Colors.gray30} />
);

/**
 * The title may shrink, so a long one wraps and leaves room for what stands to its right.
 */
const styles = StyleSheet.create({
  titleRow: {
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingBottom: Spacing.S16,
    ...SharedStyles.bottomBorder,
  },
  title: { flexShrink: 1 },
  legend: { flexWrap: 'wrap' },
  legendItem: { alignItems: 'center', marginBottom: Spacing.S4, marginRight: Spacing.S16 },
  swatch: { width: 10, height: 10, borderRadius: 10, marginRight: Spacing.S8 },
});
