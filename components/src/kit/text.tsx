/*
 * Draws the kit's texts in layers. The text components all end in `UiText`, which fills in size
 * and colour, puts line breaks into plain strings and hands over to `Animated.Text`. The layers
 * above fix a face, a text type or margins and pass the rest down: a `TitleLarge` goes through
 * `Title` and `TextBold` to `UiText`. Order decides who wins: a prop written before the spread is
 * a default, one after it is fixed, and a later entry in a style array overrides an earlier one.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextProps,
  type TextStyle,
  View,
} from 'react-native';
import { Colors } from '@core/constants/Colors';
import { isWeb } from '@core/platform/platformFlags';
import { isNarrowDevice, useLayout, useScaledSize } from './layout';
import { withLineBreaks } from './lineBreaks';
import { textTypes } from './textTypes';
import { FontFamily, FontSize, SharedStyles, Spacing } from './tokens';

/**
 * Follows the keys of the table, so a look added there can be used as a `type` at once.
 */
export type TextType = keyof typeof textTypes;

/**
 * `style` is typed anew because the base is an animated text and may be given animated values,
 * which the plain `TextProps` do not accept.
 */
export interface UiTextProps extends Omit<TextProps, 'style'> {
  /**
   * Only a single string gets line breaks. JSX that mixes text and values, such as `Sum: {x}`,
   * arrives as an array and is passed on as it is.
   */
  children?: ReactNode;
  /**
   * Gives way to a `fontSize` in `style`. On a `TextDefault` it therefore changes nothing, as
   * every text type brings its own size.
   */
  size?: number;
  color?: string;
  fontFamily?: string;
  style?: StyleProp<TextStyle> | Animated.WithAnimatedObject<TextStyle>;
}

/** What can be selected is there to be copied, as it stands. A single line has no next one to go on in. */
const mayBreak = ({ selectable, numberOfLines }: TextProps) => !selectable && numberOfLines !== 1;

/** The text with its line breaks, and what goes with them. */
function broken(text: string): TextProps {
  const children = withLineBreaks(text);
  // A text without breaks needs neither the label nor the hyphenation setting. Whatever is
  // returned here is spread before the caller's props, so a label of the caller's own wins.
  if (children === text) return { children };
  return {
    children,
    // Screen readers on phones read the plain words. In a browser a text takes no label.
    accessibilityLabel: Platform.OS === 'web' ? undefined : text,
    // Otherwise Android passes over soft hyphens.
    android_hyphenationFrequency: 'normal',
  };
}

/** The base of every text. Texts do not follow the phone's font-size setting. */
const UiText = ({
  size = FontSize.BASE,
  color = Colors.text,
  fontFamily,
  style,
  children,
  ...props
}: UiTextProps) => (
  <Animated.Text
    allowFontScaling={false}
    {...(typeof children === 'string' && mayBreak(props) ? broken(children) : { children })}
    {...props}
    style={[{ fontFamily, fontSize: size, color }, style as StyleProp<TextStyle>]}
  />
);

export interface TextDefaultProps extends UiTextProps {
  type?: TextType;
}

export const TextDefault = ({ type = 't1', style, ...props }: TextDefaultProps) => (
  <UiText {...props} style={[textTypes[type], style as StyleProp<TextStyle>]} />
);

/**
 * The face stands after the spread, here and in the two components below, so a `fontFamily` prop
 * has no effect on them. One in `style` still does.
 */
export const TextMedium = (props: UiTextProps) => (
  <UiText {...props} fontFamily={FontFamily.avenirNextMedium} />
);
export const TextDemiBold = (props: UiTextProps) => (
  <UiText {...props} fontFamily={FontFamily.avenirNextDemiBold} />
);
export const TextBold = (props: UiTextProps) => <UiText {...props} fontFamily={FontFamily.avenirNextBold} />;

/**
 * These hover names are the same components under a second name and look no different under a
 * pointer.
 */
export const TextMediumHover = TextMedium;
export const TextMediumHoverPrimary = TextMedium;
export const TextBoldHover = TextBold;

export const TextSmall = ({ style, ...props }: UiTextProps) => (
  <TextMedium {...props} style={[SharedStyles.smallText, style as StyleProp<TextStyle>]} />
);

export const TextError = ({ style, ...props }: UiTextProps) => (
  <TextMedium {...props} style={[styles.error, style as StyleProp<TextStyle>]} />
);

interface TextWithBorderProps extends TextDefaultProps {
  variant?: 'centeredDesktop';
}

/** A section heading with a short rule under it. */
export function TextWithBorder({ variant, ...props }: TextWithBorderProps) {
  const { isWide } = useLayout();
  // Both must hold: on a layout that is not wide, the heading and its rule keep their usual
  // alignment even with the variant.
  const isCentred = isWide && variant === 'centeredDesktop';
  return (
    <>
      <TextDefault
        accessibilityRole="header"
        style={[styles.borderedText, isCentred && styles.centred]}
        {...props}
      />
      <View style={[styles.rule, isCentred && styles.centredRule]} />
    </>
  );
}

interface TitleProps extends UiTextProps {
  hover?: boolean;
}

export function Title({ size = FontSize.S20, hover: _, style, ...props }: TitleProps) {
  // Called on phones too, where the result goes unused, since hooks have to run in the same order
  // on every render.
  const scaledSize = useScaledSize(1, size);
  return (
    <TextBold
      accessibilityRole="header"
      {...props}
      size={isWeb ? scaledSize : size}
      style={[styles.title, style as StyleProp<TextStyle>]}
    />
  );
}

/**
 * The title style overrides part of "h5": the line height becomes 26 instead of 24. `title3` then
 * replaces just the margins, with 0 above and 16 below.
 */
export const Title3 = ({ style, ...props }: UiTextProps) => (
  <TextDefault
    accessibilityRole="header"
    {...props}
    type="h5"
    style={[styles.title, styles.title3, style as StyleProp<TextStyle>]}
  />
);

export const TitleLarge = ({ style, ...props }: TitleProps) => (
  <Title {...props} size={FontSize.S24} style={[styles.titleLarge, style as StyleProp<TextStyle>]} />
);

/** For screens without a header above them. */
export const TitleWithoutNav = ({ style, ...props }: TitleProps) => (
  <Title {...props} style={[styles.titleWithoutNav, style as StyleProp<TextStyle>]} />
);

export const Paragraph = ({ style, ...props }: TextDefaultProps) => (
  <TextDefault {...props} style={[styles.paragraph, style as StyleProp<TextStyle>]} />
);

export function ParagraphBoldFirst({ children, ...props }: TextDefaultProps) {
  // "Risk is low" gives "Risk" and ["is", "low"]. Children that are not a string give no first
  // word, and a single word leaves no rest; both are drawn whole as "t2".
  const [first, ...rest] = typeof children === 'string' ? children.split(' ') : [];
  if (first === undefined || rest.length === 0) {
    return (
      <TextDefault {...props} type="t2">
        {children}
      </TextDefault>
    );
  }
  // The outer text lets both parts flow as one paragraph. The space is added to the first word
  // because `split` has removed it. "h6" and "t2" share size and line height, so the lines stay
  // even.
  return (
    <TextDefault {...props}>
      <TextDefault {...props} type="h6">{`${first} `}</TextDefault>
      <TextDefault {...props} type="t2">
        {rest.join(' ')}
      </TextDefault>
    </TextDefault>
  );
}

/**
 * Worked out once, when the module loads, so titles keep this margin even if the window changes
 * its size later.
 */
const titleMargin = isNarrowDevice() ? Spacing.S16 : Spacing.S24;

const styles = StyleSheet.create({
  error: { color: Colors.error, fontSize: FontSize.S14 },
  borderedText: {
    fontFamily: FontFamily.avenirNextBold,
    color: Colors.textPrimary,
    letterSpacing: 0.4,
    marginBottom: 12,
  },
  centred: { textAlign: 'center' },
  rule: { width: 32, height: 1, backgroundColor: Colors.textPrimary, marginBottom: Spacing.S24 },
  centredRule: { alignSelf: 'center' },
  title: { marginTop: titleMargin, marginBottom: titleMargin, letterSpacing: -0.2, lineHeight: 26 },
  title3: { marginTop: 0, marginBottom: Spacing.S16 },
  titleLarge: { textAlign: 'center', marginTop: 0, marginBottom: Spacing.S40, lineHeight: 32 },
  titleWithoutNav: { marginTop: 88, marginBottom: Spacing.S32 },
  paragraph: { marginBottom: 22 },
});
